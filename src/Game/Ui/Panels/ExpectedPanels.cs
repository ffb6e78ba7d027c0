namespace Pitchwright.Game;

/// <summary>Edits something of one club: its kit, its people, or the club as a whole.</summary>
public interface IClubEditor
{
    void Edit(Club club);
}

/// <summary>Presents the awards of a season.</summary>
public interface IAwardsPanel
{
    void StartAwards();
}
