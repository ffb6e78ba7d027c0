/*
 * Shows a staff role and whoever fills it, in a size that is fixed at construction. Show does all
 * the filling: it sets face, texts and border, then leaves the contract line to ShowTerms and the
 * background to ShowColours or a plain wall. Renamed should be set before Show, because that is
 * where the pencil's visibility is decided.
 */
namespace Pitchwright.Game;

/// <summary>One role with its holder: face, rating, mood and the end of his contract. A vacancy is a dark shape in a golden edge.</summary>
public sealed partial class StaffDataCard : ClickArea
{
    private readonly bool _isLarge;

    private StaffDataCard(StaffType role, bool isLarge)
    {
        (_staffType, _isLarge) = (role, isLarge);
        Children = [isLarge ? BuildPortrait() : BuildTile(), _rename];
        (Corners, Clips, Background) = (Corner.Card, true, Card.Surface);
    }

    public StaffType _staffType { get; }

    /// <summary>With this, a pencil stands in the corner of a real member's card.</summary>
    public Action? Renamed { get => _rename.Clicked; set => _rename.Clicked = value; }

    public static StaffDataCard Tile(StaffType role) => new(role, isLarge: false);

    /// <summary>Under the floodlights, in the club's colours.</summary>
    public static StaffDataCard Portrait(StaffType role) => new(role, isLarge: true);

    public static string RoleOf(Staff member)
    {
        // Only a manager who is not the user and has a club goes on to the special titles.
        // Everyone else gets the plain name of his role, or empty text if it has none.
        if (member is not { Position: StaffType.Manager, IsUser: false, _currentClub: { } club })
            return Utils.GetRoleString(member.Position) ?? "";
        // The user holds the post himself, so this other manager is labelled as waiting. The club
        // must have a manager here, as the result is used without a null test.
        if (club.GetStaffMember(StaffType.Manager)!.IsUser)
            return ScriptLocalization.StaffManagerWaits;
        return club._staffController.HasActingManager ? ScriptLocalization.StaffActingManager : ScriptLocalization.Manager;
    }

    public void Show(Club club, Staff? member)
    {
        // A caretaker counts as a vacancy for the face, border, pencil and contract line, yet his
        // name, role and rating are still shown from member.
        var holder = member is { IsCaretaker: false } ? member : null;
        _avatar.SetStaff(holder);
        _role.Text = Localization.Capitals(member is null ? Utils.GetRoleString(_staffType) ?? "" : RoleOf(member));
        _name.Text = member?.Name ?? ScriptLocalization.StaffVacant;
        _name.Colour = holder is null ? Theme.Middling : Theme.Text;
        _rating.Active = member is not null;
        _rating.Rating = member?.Rating ?? 0;
        _rename.Active = Renamed is not null && holder is not null;
        Border = holder is null ? Theme.Middling.WithAlpha(0.55f) : Theme.Edge;
        ShowTerms(holder);
        if (_isLarge)
            ShowColours(club);
        else
            _wall.Background = holder is null ? StaffArt.EmptyWall : StaffArt.Wall;
    }

    private void ShowTerms(Staff? holder)
    {
        (_morale.Active, _until.Active) = (holder is { IsUser: false }, holder is not null);
        _terms.Justify = _morale.Active ? Align.Fill : Align.Start;
        if (holder is null)
            return;

        _morale.Show(holder.Morale, holder.MoraleChange);
        _until.Text = holder.IsUser && User.HasOpenEndedContract()
            ? ScriptLocalization.ContractOpenEnded
            : Utils.StringFormat(ScriptLocalization.StaffUntil, DateText.Year(StaffController.GetContractEnd(holder).Year));
        // A contract that ends soon takes the warning shade, whatever the size of the card.
        _until.Colour = StaffController.EndsSoon(holder) ? Theme.Poor : _isLarge ? Theme.Text : Theme.Quiet;
    }

    private void ShowColours(Club club)
    {
        // The club's colour, taken 45 per cent of the way to black, ends the wall's fade and fills
        // the plate, so the two meet without a seam.
        var colour = Colour.Lerp(ClubTheme.Of(club), Colour.Black, 0.45f);
        _floodlights!.SetClub(club);
        _wall.Background = Fill.Down(colour.WithAlpha(0), colour);
        _plate.Background = colour;
    }
}
