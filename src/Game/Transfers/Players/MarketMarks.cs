/*
 * Fills the last cell of a market row with up to three signs and gathers their meanings into one
 * hint. Show sets every sign afresh from the player, the user's club and the TransferMarket, and
 * then builds the hint from the signs that ended up visible, so the hint has to come last.
 */
namespace Pitchwright.Game;

/// <summary>Whether a player would come, whether he could be borrowed, and the face of whoever put him on the shortlist.</summary>
internal sealed class MarketMarks : Row
{
    private readonly Image _wouldCome = new() { Sprite = Icons.Check, Size = new(18), Tint = Theme.Good };
    private readonly Image _loanable = new() { Sprite = Icons.Handshake, Size = new(18), Tint = Theme.Information };
    private readonly Avatar _finder = new() { Size = new(24) };

    public MarketMarks()
    {
        (Gap, Align) = (Space.Tight, Align.Centre);
        Children = [_wouldCome, _loanable, _finder];
    }

    public void Show(Player player)
    {
        _wouldCome.Shown = player.IsPlayerAttractedToClub(MyClub);
        _loanable.Shown = player.IsPlayerLoanableByClub(MyClub, includeUnlistedProspects: true);
        _finder.Active = TransferMarket.Instance.IsShortlisted(player);
        // StaffType.Max says that no member of staff found him. That alone doesn't prove the user
        // did, so the second branch also asks whether he is on the shortlist at all.
        if (TransferMarket.Instance.GetShortlistedBy(player) is not StaffType.Max and var role)
            _finder.SetStaff(MyClub?.GetStaffMember(role));
        else if (_finder.Active)
            _finder.SetFromSeed(User._avatar);

        string?[] meanings =
        [
            _wouldCome.Shown ? ScriptLocalization.WouldCome : null,
            _loanable.Shown ? ScriptLocalization.WillingToLoanToYourClub : null,
            _finder.Active ? Utils.StringFormat(ScriptLocalization.FoundBy, FinderOf(player)) : null,
        ];
        // With no sign visible the hint is null rather than an empty text. Otherwise the meanings
        // that aren't null are joined by dots.
        Hint = meanings.Any(meaning => meaning is not null) ? string.Join(" · ", meanings.OfType<string>()) : null;
    }

    private static string FinderOf(Player player) =>
        TransferMarket.Instance.GetShortlistedBy(player) is not StaffType.Max and var role ? Utils.GetRoleString(role) ?? "" : ScriptLocalization.You;
}
