namespace Pitchwright.Simulation;

/// <summary>What stands below the text of a mail.</summary>
public enum MailLayout
{
    Standard,
    Player,
    Staff,

    /// <summary>The player, and the club's own players of his position.</summary>
    Comparison,
    Sponsor,
    StaffList,
    PlayerAndClub,

    /// <summary>The player or the member of staff, whichever the mail names. Only the table says this; a letter has made up its mind.</summary>
    Person,
}
