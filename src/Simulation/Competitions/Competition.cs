namespace Pitchwright.Simulation;

/// <summary>What every league, cup and friendly has in common: its names, and what happens around one of its matches.</summary>
public abstract class Competition
{
    public Country _country { get; protected init; }

    public string _compID { get; protected init; } = "";

    public virtual string _displayName { get; protected init; } = "";

    public virtual string _displayNameShort { get; protected init; } = "";

    /// <summary>1 is a country's top league or its main cup.</summary>
    public int _tier { get; protected init; }

    /// <summary>What the user reads: his own name for it, if he gave one.</summary>
    public string Name() => CompetitionManager.Instance.GetUserSetCompetitionName(_compID) is { Length: > 0 } own ? own : _displayName;

    /// <summary>Takes in the final score of one of its matches.</summary>
    public virtual void ReportMatchResult(Fixture fixture)
    {
    }

    /// <summary>Tells the user what a match of his club meant; <paramref name="result"/> is 1 for a win, 0 for a draw, -1 for a loss.</summary>
    public virtual void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank)
    {
    }

    /// <summary>The board tells the user whom his club was drawn against, or has to meet once more.</summary>
    protected void TellOfDraw(Fixture fixture)
    {
        if (MyClub is not { } club || !fixture.Involves(club))
            return;

        var isFinal = fixture._round == CompetitionManager.Instance.GetRoundCount(_compID);
        MailManager.Instance.AddMail(isFinal ? Mail.MailType.CupDrawFinal : Mail.MailType.CupDraw, ScriptLocalization.The_Board, expiry: 7, delay: 1,
            action: MailAction.Information, club: fixture.GetOpponent(club),
            value1: fixture._round, fixedString: _compID, value2: fixture._gameID, value3: 0, value4: 0, value5: 0);
    }

    /// <summary>Whether the match goes on: into extra time after normal time, into a shoot-out after extra time.</summary>
    public virtual bool GoToExtraTime(Fixture fixture) => false;

    /// <summary>Who takes the gate: 0 the home club, 1 both at the home ground, 2 both at a neutral one.</summary>
    public virtual int GetRevenueType(Fixture fixture) => 0;
}
