/*
 * Translates SDL key codes into the game's Key values: a table answers for keys that have a name,
 * and runs of consecutive codes for the rest.
 */
using SDL;

namespace Pitchwright.Engine;

/// <summary>The window system's keys in the game's words.</summary>
internal static class KeyMap
{
    /// <summary>
    /// Several codes may share one Key, so the keypad's Enter and the main one cannot be told apart
    /// afterwards.
    /// </summary>
    private static readonly Dictionary<SDL_Keycode, Key> Named = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape,
        [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_SPACE] = Key.Space,
        [SDL_Keycode.SDLK_TAB] = Key.Tab,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
        [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_UP] = Key.Up,
        [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp,
        [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_PLUS] = Key.Plus,
        [SDL_Keycode.SDLK_KP_PLUS] = Key.Plus,
        [SDL_Keycode.SDLK_MINUS] = Key.Minus,
        [SDL_Keycode.SDLK_KP_MINUS] = Key.Minus,
    };

    public static Key Of(SDL_Keycode code)
    {
        if (Named.TryGetValue(code, out var key))
            return key;
        // The three runs do not overlap; a code outside them all, such as F13, ends as Key.None.
        return From(code, SDL_Keycode.SDLK_A, 26, Key.A)
            ?? From(code, SDL_Keycode.SDLK_0, 10, Key.D0)
            ?? From(code, SDL_Keycode.SDLK_F1, 12, Key.F1)
            ?? Key.None;
    }

    /// <summary>
    /// Relies on Key listing each run in the same order without gaps: SDLK_C lies 2 past SDLK_A and
    /// gives Key.A + 2. The first test keeps the subtraction from wrapping below zero.
    /// </summary>
    private static Key? From(SDL_Keycode code, SDL_Keycode first, int count, Key key) =>
        code >= first && code - first < count ? key + (int)(code - first) : null;
}
