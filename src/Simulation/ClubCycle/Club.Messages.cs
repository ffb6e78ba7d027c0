namespace Pitchwright.Simulation;

/// <summary>When the people of the user's club have something to tell him.</summary>
public sealed partial class Club
{
    public void CheckDailyMessage() => new DailyMessages(this).Check();

    /// <summary>Asked every Monday; it acts in odd weeks.</summary>
    public void CheckForBiWeeklyFeedbackMessages(bool inTransferWindow) => new FortnightlyFeedback(this, inTransferWindow).Check();

    public void CheckForMonthlyMessages() => new MonthlyTopic(this).Check();

    public void CheckTrainingFocus(Fixture? nextFixture) => new TrainingFocusProposal(this).Check(nextFixture);

    /// <summary>Reacts to a match that has been counted: <paramref name="result"/> is 1 for a win, 0 for a draw, -1 for a defeat.</summary>
    public void CheckForPostMatchMessages(Fixture fixture, int result, int meddlingCost)
    {
        if (HasUser && fixture.Involves(this) && fixture.GetOpponent(this) is { } opponent)
            new PostMatchMessages(this, fixture, opponent, result).Check(meddlingCost);
    }

    public void CheckForCompetitionMessages(int result, Fixture? fixture, int ourRank, Club? opponent, int opponentRank)
    {
        if (fixture is null || opponent is null)
            return;

        if (fixture._compID is CompetitionId.ChampionsLeague or CompetitionId.EuropaLeague)
            ContinentalHeadlines.Check(this, result, fixture, opponent, wasFavourite: ourRank < opponentRank - 10);
        else
            CompetitionManager.Instance.CheckForCompetitionMessages(result, fixture, ourRank, opponent, opponentRank);
    }

    public void CheckForNextFixtureMessages() => new NextFixtureMessages(this).Check();

    /// <summary>The board sells the first spare player who finds a buyer, unless the squad is small already.</summary>
    public void ForceSellPlayer()
    {
        if (_squadController.GetPlayerCount() < 25)
            return;

        foreach (var player in _squadController.GetSurplusAndReservePlayers().Where(player => !player.IsTransferLocked() && !player.IsOnLoan()))
        {
            if (TransferMarket.Instance.FindImmediateBuyersForPlayer(player, player.GetGenericPlayerValuation(), true))
                return;
        }
    }
}
