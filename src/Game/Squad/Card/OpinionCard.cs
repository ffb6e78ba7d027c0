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
        var thoughts = isYouth ? ScriptLocalization.CardYouthThoughts
            : player._squadStatus == SquadStatus.None ? ""
            : Localization.Text($"ManagersThoughts{player._squadStatus}");
        Title = isYouth ? ScriptTerms.ACADEMY_MANAGERS_REPORT : ScriptTerms.Managers_Report;
        _thoughts.Text = thoughts.Length == 0 ? "" : Utils.StringFormat(ScriptLocalization.Quoted, thoughts);
        var speaker = isYouth ? MyClub?.GetStaffMember(StaffType.AcademyManager) : player.ContractClub?.GetStaffMember(StaffType.Manager);
        _speaker.Active = speaker is not null;
        if (speaker is not null)
            _speaker.Show(speaker);
    }
}
