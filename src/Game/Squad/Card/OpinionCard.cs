/*
 * Shows a quoted opinion with the person who gives it. SetPlayer picks the text, the speaker and
 * the title by whether the player is an academy youth.
 */
namespace Pitchwright.Game;

/// <summary>What the manager thinks of a player, or the academy's head of a youth.</summary>
public sealed class OpinionCard : Card
{
    private readonly Label _thoughts = new() { Grow = 1, FontSize = Letter.Title, Wrap = true };
    private readonly PersonLine _speaker = new() { Padding = 0 };

    public OpinionCard() => Children = [_thoughts, _speaker];

    public void SetPlayer(Player player)
    {
        var isYouth = player.ClubID == ClubIds.AcademyYouth;
        // The key ends in the name of the status, so renaming a member of SquadStatus also needs
        // its text renamed.
        var thoughts = isYouth ? ScriptLocalization.CardYouthThoughts
            : player._squadStatus == SquadStatus.None ? ""
            : Localization.Text($"ManagersThoughts{player._squadStatus}");
        // An empty opinion stays empty instead of showing a pair of quotation marks.
        _thoughts.Text = thoughts.Length == 0 ? "" : Utils.StringFormat(ScriptLocalization.Quoted, thoughts);
        var speaker = isYouth ? MyClub?.GetStaffMember(StaffType.AcademyManager) : player._currentClub?._staffController.GetManagersVoice();
        Title = isYouth ? ScriptTerms.ACADEMY_MANAGERS_REPORT
            : speaker is { Position: StaffType.AssistantManager } ? ScriptTerms.AssistantsReport : ScriptTerms.Managers_Report;
        // Null without a club to ask, and then the speaker's line is hidden.
        _speaker.Active = speaker is not null;
        if (speaker is not null)
            _speaker.Show(speaker);
    }
}
