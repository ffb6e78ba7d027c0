namespace Pitchwright.Game;

/// <summary>Says at the screen's edge that the game is being saved, and goes by itself. If the save fails, a warning says more.</summary>
public sealed class SaveNotice(SaveRequest save) : Element
{
    private const float SecondsShown = 1.5f;

    private readonly TermLabel _text = new(ScriptTerms.SavingGame) { Weight = FontWeight.Medium };

    protected override Element Build()
    {
        (Place, AnchoredPosition) = (Place.TopCentre, new(0, -Space.Page - Space.Tight));
        return new Pill
        {
            Background = Theme.Control,
            CatchesPointer = false,
            Children = [new Image { Sprite = Icons.Save, Size = new(16), Tint = Theme.Good }, _text],
        };
    }

    protected override void OnStarted() => Start(Follow());

    private IEnumerator Follow()
    {
        yield return save.Done;
        _text.Term = ScriptTerms.GameSaved;
        Destroy(save.Problem is null ? SecondsShown : 0);
    }
}
