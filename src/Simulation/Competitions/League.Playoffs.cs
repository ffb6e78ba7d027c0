using static System.DayOfWeek;
using TargetDate = Pitchwright.Simulation.FixtureGenerator.TargetDate;

namespace Pitchwright.Simulation;

/// <summary>The last open places, and who goes up and down at the end of the season.</summary>
public sealed partial class League
{
    private const int FinalRound = 2;

    private static readonly TargetDate[] s_relegationDates = [new(46, Tuesday, 1, 1), new(46, Thursday, 1, 1)];

    /// <summary>The four semi-final legs and the final, by tier; tiers without a row play as the last one does.</summary>
    private static readonly TargetDate[][] s_standardDates =
    [
        [new(45, Friday, 1, 1), new(45, Saturday, 1, 1), new(45, Monday, 1, 1), new(46, Tuesday, 1, 1), new(47, Saturday, 1, FinalRound)],
        [new(45, Saturday, 1, 1), new(45, Sunday, 1, 1), new(46, Thursday, 1, 1), new(46, Friday, 1, 1), new(47, Sunday, 1, FinalRound)],
        [new(45, Thursday, 1, 1), new(45, Saturday, 1, 1), new(45, Sunday, 1, 1), new(46, Wednesday, 1, 1), new(47, Monday, 1, FinalRound)],
        [new(44, Wednesday, 1, 1), new(44, Wednesday, 1, 1), new(44, Sunday, 1, 1), new(44, Sunday, 1, 1), new(45, Sunday, 1, FinalRound)],
    ];

    private League? UpperLeague => CompetitionManager.Instance.GetLeague(_country, _tier - 1);

    private League? LowerLeague => CompetitionManager.Instance.GetLeague(_country, _tier + 1);

    /// <summary>The last club that stays up without a playoff, or that must defend its place in one.</summary>
    private Club StayUpPlace => _teams[_teamCount - _automaticRelegation - 1];

    private Club FirstPlayoffPlace => _teams[_automaticPromotion];

    private bool HasTieWithUpperLeague => _playoffs is PlayoffType.OneUpOneDown or PlayoffType.OneUpAndOneDown;

    public static string GetPlayoffName(int round) => round == FinalRound ? ScriptLocalization.RoundPlayoffFinal : ScriptLocalization.RoundPlayoff;

    /// <summary>Whether a match is one of the league's own or of its playoff.</summary>
    public bool Holds(Fixture fixture) => fixture._compID == _compID || (fixture._fixtureType == FixtureType.Playoffs && fixture._compID == _playoffID);

    /// <summary>The days of the league's playoff, first legs before second legs.</summary>
    public IReadOnlyList<TargetDate> GetPlayoffDates() => _playoffs switch
    {
        PlayoffType.Standard => s_standardDates[_tier is >= 2 and <= 4 ? _tier - 2 : 3],
        PlayoffType.OneDownOneUp or PlayoffType.OneUpAndOneDown => s_relegationDates,
        _ => [],
    };

    public int GetPromotionCount(bool automaticOnly) =>
        _automaticPromotion + (!automaticOnly && (_playoffs == PlayoffType.Standard || HasTieWithUpperLeague) ? 1 : 0);

    public int GetRelegationCount(bool automaticOnly) => _automaticRelegation + (!automaticOnly && HasRelegationPlayoff() ? 1 : 0);

    public bool SendsClubsDown => GetRelegationCount(automaticOnly: false) > 0;

    public bool HasRelegationPlayoff() => _playoffs is PlayoffType.OneDownOneUp or PlayoffType.OneUpAndOneDown;

    /// <summary>The club that the playoffs take up, once they are decided.</summary>
    public Club? PromotionPlayoffWinner()
    {
        if (_playoffs == PlayoffType.Standard)
            return GetPlayoffFinal()?.GetWinner();

        var tie = HasTieWithUpperLeague ? UpperLeague?.GetRelegationTie() : null;
        return tie?.GetWinner() is { } winner && winner.Tier > tie.Value.GetLoser()!.Tier ? winner : null;
    }

    /// <summary>The club that loses its place in the playoffs, once they are decided.</summary>
    public Club? RelegationPlayoffLoser()
    {
        var tie = HasRelegationPlayoff() ? GetRelegationTie() : null;
        return tie?.GetLoser() is { } loser && loser.Tier < tie.Value.GetWinner()!.Tier ? loser : null;
    }

    /// <summary>Whether one of the league's clubs is certain to go down, as the table or the playoff has ended.</summary>
    public bool SendsDown(Club club) => (AllPlayed() && club._leagueRank > _teamCount - _automaticRelegation) || RelegationPlayoffLoser() == club;

    public override bool GoToExtraTime(Fixture fixture)
    {
        if (fixture._compID == _compID)
            return false;
        if (fixture._round == FinalRound)
            return fixture._homeScore == fixture._awayScore;
        return fixture._replay >= 0 && TwoLegTie.EndedBy(fixture).IsLevel;
    }

    /// <summary>Adds the league's moves to those of the season's end; the table stays as it is.</summary>
    internal void PlanMoves(SeasonMoves moves)
    {
        var upperTier = GetUpperTier();
        for (var i = 0; i < _automaticPromotion && upperTier > 0; i++)
            moves.Promote(_teams[i], upperTier);

        var lowerIsSplit = LowerLeague is { _splitLeague: true };
        for (var i = 0; i < _automaticRelegation; i++)
            moves.Relegate(_teams[_teamCount - 1 - i], twoTiers: lowerIsSplit && i % 2 == 1);

        if (_playoffs == PlayoffType.Standard)
            moves.Promote(GetPromotedFinalist(), upperTier);
        else if (HasRelegationPlayoff())
            PlanRelegationPlayoff(moves);

        if (_bottomLeague)
            PlanNewcomers(moves);
    }

    /// <summary>Fills the playoffs of a finished league, if that hasn't happened.</summary>
    internal void MakeOutstandingDraw()
    {
        if (GetPlayoffFixtures(1) is [{ _homeTeam: null }, ..] && AllPlayed())
            FillPlayoffs();
    }

    /// <summary>Writes the clubs into the playoffs as soon as the leagues concerned have played all their matches.</summary>
    private void FillPlayoffs()
    {
        if (_playoffs == PlayoffType.Standard)
            FillSemiFinals();
        if (HasRelegationPlayoff())
            FillRelegationTie();
        if (HasTieWithUpperLeague)
            UpperLeague?.FillRelegationTie();
    }

    private List<Fixture> GetPlayoffFixtures(int round) => FixtureManager.Instance.OfRound(_playoffID, round);

    private Fixture? GetPlayoffFinal() => GetPlayoffFixtures(FinalRound).FirstOrDefault();

    /// <summary>The third against the sixth and the fourth against the fifth, if two go up directly; the better placed are at home last.</summary>
    private void FillSemiFinals()
    {
        var legs = GetPlayoffFixtures(1);
        var first = _automaticPromotion;
        legs[0].SetPairing(_teams[first + 3], _teams[first]);
        legs[1].SetPairing(_teams[first + 2], _teams[first + 1]);
        legs[2].SetSecondLegOf(legs[0]);
        legs[3].SetSecondLegOf(legs[1]);
    }

    private void FillPlayoffFinal(Fixture fixture)
    {
        if (_playoffs != PlayoffType.Standard || fixture._round == FinalRound || GetPlayoffFinal() is not { } final)
            return;

        var legs = GetPlayoffFixtures(1);
        if (legs.Exists(f => !f._played))
            return;

        var ties = legs.FindAll(f => f._replay >= 0).ConvertAll(TwoLegTie.EndedBy);
        final.SetPairing(GetFinalist(legs[0]), GetFinalist(legs[1]));

        Club? GetFinalist(Fixture firstLeg)
        {
            var tie = ties.Find(t => t.First == firstLeg);
            return tie.GetWinner() ?? tie.Guest;
        }
    }

    /// <summary>The league's own two matches about its last place: a club from below is at home first.</summary>
    private void FillRelegationTie()
    {
        if (!AllPlayed() || LowerLeague is { } lower && !lower.AllPlayed())
            return;

        var legs = GetPlayoffFixtures(1);
        legs[0].SetPairing(LowerLeague?.FirstPlayoffPlace ?? DrawChallenger(), StayUpPlace);
        legs[1].SetSecondLegOf(legs[0]);
    }

    private Club DrawChallenger()
    {
        var candidates = GetClubsBelowLeagues();
        return candidates.Count > 0
            ? Dice.Pick(candidates)
            : throw new InvalidDataException($"No dummy teams found for promotion into bottom league {_country} {_tier}");
    }

    /// <summary>The two matches about the league's last place, once both are played.</summary>
    private TwoLegTie? GetRelegationTie() =>
        GetPlayoffFixtures(1) is [{ _played: true } first, { _played: true } second] ? new TwoLegTie(first, second) : null;

    /// <summary>The tier that the league's clubs go up to: parallel leagues share the one above them.</summary>
    private int GetUpperTier()
    {
        var tier = _tier - 1;
        while (tier > 0 && CompetitionManager.Instance.GetLeague(_country, tier) is { _splitLeague: true })
            tier--;
        return tier;
    }

    private Club GetPromotedFinalist()
    {
        var final = GetPlayoffFinal() ?? throw new InvalidDataException($"Playoff final fixture not found for {_displayName}");
        return final.GetWinner() ?? throw new InvalidDataException($"Playoff final has no winner {_displayName}");
    }

    private void PlanRelegationPlayoff(SeasonMoves moves)
    {
        if (GetRelegationTie() is not { } tie || tie.GetWinner() is not { } winner || tie.GetLoser() is not { } loser || winner.Tier <= loser.Tier)
            return;

        moves.Promote(winner, _tier);
        moves.Relegate(loser, twoTiers: false);
    }

    /// <summary>As many clubs as the country's last league loses come up from below it.</summary>
    private void PlanNewcomers(SeasonMoves moves)
    {
        var tie = HasRelegationPlayoff() ? GetRelegationTie() : null;
        var candidates = GetClubsBelowLeagues().FindAll(c => !moves.Includes(c) && c != tie?.Host && c != tie?.Guest);
        if (candidates.Count < _automaticRelegation)
            throw new InvalidDataException($"Not enough dummy clubs to promote: {_country} {_tier}");

        Dice.Shuffle(candidates);
        foreach (var club in candidates.Take(_automaticRelegation))
            moves.Promote(club, _tier);
    }

    /// <summary>The clubs that wait right below the country's last league.</summary>
    private List<Club> GetClubsBelowLeagues()
    {
        var tier = CompetitionManager.Instance.GetLeagueCountForCountry(_country) + 1;
        return [.. DataManager.Instance.Clubs.Where(c => c.Country == _country && c.Tier == tier && c._currentLeague is null)];
    }
}
