/*
 * Reads and writes the user's profile through one shared description of its fields. Serialize and
 * Deserialize wrap a writer or a reader in RecordFields and both run Layout, so the two directions
 * can't drift apart. Values carry no names, which makes their order and type the format: a line
 * moved, added or removed in the middle makes existing saves unreadable from there on. The save
 * version decides how far Layout goes, and new values belong at its end behind a further version
 * check.
 */
namespace Pitchwright.Simulation;

/// <summary>The profile as it is kept in a save.</summary>
public sealed partial class QXVUser : IRecord
{
    public void Serialize(RecordWriter writer)
    {
        // Layout writes the stored field and not Today, so the field has to be brought up to date
        // first.
        _gameDate = StoredDate.Write(Today);
        Layout(new RecordFields(writer), DataManager.SAVE_VERSION);
    }

    /// <summary>
    /// The version must be the one the save was written with, since it decides where reading stops.
    /// Fields are filled as they come, so an exception halfway leaves the user partly loaded.
    /// </summary>
    public void Deserialize(RecordReader reader, int saveVersion) => Layout(new RecordFields(reader), saveVersion);

    private void Layout(RecordFields fields, int saveVersion)
    {
        fields.Take(ref _firstName);
        fields.Take(ref _lastName);
        fields.Take(ref _nationality);
        fields.Take(ref _gameDate);
        // The split into methods leaves no trace in the save; what counts is the order in which
        // the fields are reached through these calls.
        PersonAndCareer(fields);
        ConfidenceAndMessages(fields);
        SeasonMarks(fields);
        fields.TakeList(constructionJobs, "Construction jobs", ConstructionJob.RecordBytes, static (f, job) => job.Layout(f));
        Records(fields);
        MarksAndNames(fields);
        ManagerAndPay(fields);
        TimersAndTrophies(fields);

        // Each check ends the reading of an older save where that save ends. Version 3, for
        // example, brings upgradesThisSeason and stops at the next check, so the two investment
        // counts and the values after them keep what the object held before.
        if (saveVersion < 2)
            return;
        // Passed without ref: the elements are filled in place and the array object stays the
        // same.
        fields.Take(upgradesThisSeason);
        if (saveVersion < 4)
            return;
        fields.Take(ref GlobalInvestmentsThisSeason);
        fields.Take(ref MillionaireInvestmentsThisSeason);
        if (saveVersion < 5)
            return;
        fields.Take(ref PlayingInManagerRole);
        fields.Take(ref FirstTeamPlayersApprovedForNextU23Match);
    }

    private void PersonAndCareer(RecordFields fields)
    {
        fields.TakeByte(ref _prefCountry, Country.Argentina, Country.Wales);
        fields.Take(ref _avatar);
        fields.Take(ref _coins);
        // The value passes through a local in both directions. When writing, the assignment puts
        // the same club back; when reading, it is what brings the loaded club into the user.
        var club = _club;
        fields.Take(ref club);
        _club = club;
        fields.Take(ref _clubBadge);
        fields.Take(ref _wage);
        fields.Take(ref contractExpiry);
        fields.Take(ref coachingLevel);
        fields.Take(ref experience);
        fields.Take(ref managerialRating);
        fields.Take(ref _leagueTitles);
        fields.Take(ref _cupWins);
        fields.Take(ref _promotions);
        fields.Take(ref _relegations);
        fields.Take(ref playerSales);
        fields.Take(ref playerPurchases);
        fields.Take(ref reputation);
        fields.Take(ref repBoosts);
    }

    private void ConfidenceAndMessages(RecordFields fields)
    {
        fields.Take(ref FansConfidenceInYou);
        fields.Take(ref FansConfidenceInManager);
        fields.Take(ref BoardConfidenceInYou);
        fields.Take(ref BoardConfidenceInFinances);
        fields.Take(ref BoardConfidenceInManager);
        // A whole number between floats: its place and its type both have to stay, or the bytes
        // would be taken for another value.
        fields.Take(ref BoardConfidenceInStaff);
        fields.Take(ref BoardMorale);
        fields.Take(ref BoardMoraleChange);
        fields.Take(ref ManagerConfidenceInYou);
        fields.Take(ref ManagerConfidenceInSquad);
        fields.Take(ref ManagerConfidenceInStaff);
        fields.Take(ref ManagerConfidenceInTransfers);
        fields.Take(ref ManagerConfidenceInTrainingFacilities);
        // A property can't be passed by ref, hence the local. The getter also turns a price that
        // isn't set into Medium, so Medium is what gets written, and a 0 read from a save becomes
        // Medium at the next get.
        var gatePrice = GatePrice;
        fields.Take(ref gatePrice);
        GatePrice = gatePrice;
        fields.Take(ref ConfidenceInManagerQuestioned);
        fields.Take(ref LastBoardActionOnManager);
        fields.Take(ref ManagerHiredMidSeason);
        fields.Take(ref ManagerRequestedSupport);
        fields.Take(ref LastSquadMoraleMessage);
        fields.Take(ref LastManagerMoraleMessage);
        fields.Take(ref BudgetChangedRequested);
        fields.Take(ref BudgetChangedPreviously);
        fields.Take(ref NumberWageBudgetRequests);
        fields.Take(ref FacilitiesMessageShown);
        fields.Take(ref PlayerStyleMessageShown);
        fields.Take(ref SquadMoraleMessageShown);
        fields.Take(ref CoachDoesntSuitManagerMessageShown);
        fields.Take(ref PlayerLikesManagerMessageShown);
        fields.Take(ref PlayerDoesntLikeCoachMessageShown);
        fields.Take(ref PlayerLikesCoachMessageShown);
        fields.Take(ref PlayerDoesntLikeTrainingGroundMessageShown);
        fields.Take(ref PlayerLikesManagerStyleMessageShown);
        fields.Take(ref PlayerSquadNotGoodEnoughMessageShown);
        fields.Take(ref PlayerSpecialistTrainingMessageShown);
        fields.TakeByte(ref PreferredPlaystyle, (PlayStyle)0, PlayStyle.Counter);
        // 0 is accepted from a save but isn't kept: the user gets Counter instead. When writing,
        // the value goes out unchanged, so a 0 is replaced at the next load.
        if (fields.Reading && PreferredPlaystyle == 0)
            PreferredPlaystyle = PlayStyle.Counter;
        fields.Take(ref hittingTargetBonus);
        fields.Take(ref DaysOverBudget);
        fields.Take(ref OverBudgetMessageShown);
        fields.Take(ref TrainingCampMessageShown);
        fields.Take(ref NeedToPlayMoreMessageShown);
        fields.Take(ref ManagerFacilitiesMessageShown);
        fields.Take(ref ScoutReportMessageShown);
        fields.Take(ref LastManagerStaffCheck);
        fields.Take(ref ForceManagerToMatchYourPlayStyle);
        fields.Take(ref ForceCoachToMatchYourPlayStyle);
        // The question is stored with its parameter, so a save made while it waits can still ask
        // it after loading.
        fields.Take(ref PendingPreMatchQuestion);
        fields.Take(ref PendingPreMatchParam);
        fields.Take(ref PreMatchGeneral2Asked);
        fields.Take(ref PreMatchGeneral3Asked);
        fields.Take(ref PreMatchLowPlayerMorale1Asked);
        fields.Take(ref PreMatchLowPlayerMorale2Asked);
        fields.Take(ref PreMatchBoardConfInManager2Asked);
        fields.Take(ref PreMatchBoardConfInManager1Asked);
        fields.Take(ref PreMatchFansConfInYouAsked);
        fields.Take(ref PreMatchBoardConfAsked);
        fields.Take(ref PreMatchFansConfInManager1Asked);
        fields.Take(ref PreMatchFansConfInManager2Asked);
        fields.Take(ref PendingNewsPaperHeadline);
        fields.Take(ref PendingNewsIntPaperParam1);
        fields.Take(ref PendingNewsIntPaperParam2);
        fields.Take(ref PendingNewsStringPaperParam1);
    }

    private void SeasonMarks(RecordFields fields)
    {
        // Continues the pending headline whose other parts end ConfidenceAndMessages, so these two
        // methods have to run one after the other.
        fields.Take(ref PendingNewsDayIdx);
        fields.Take(ref UpgradeCoachingBadgeMsgShown);
        fields.Take(ref ManagerBemoansInjuriesHeadline);
        fields.Take(ref FansBooManagerHeadline);
        fields.Take(ref CustomClub);
        fields.Take(ref LowCoinsMessageShown);
        fields.Take(ref HitTargets);
        fields.Take(ref FinanceSuitableForJobOffers);
        fields.Take(ref FanbaseBoostRequestShown);
        fields.Take(ref UpgradeStadiumFacilitiesRequestShown);
        fields.Take(ref DailyBonusStarted);
        fields.Take(ref lastSaveDate);
        fields.Take(ref TrainingFocus);
        fields.Take(ref PreMatchManagerMoraleQuestioned);
        fields.Take(ref RelegationFearsAdmitted);
        fields.Take(ref FansUnhappyWithTicketAvailabilityShown);
        fields.Take(ref GamesTicketWhereDamandExceededAvailability);
        fields.Take(ref BoringFootballHeadline);
        fields.Take(ref PoorStyleNotPassingHeadline);
        fields.Take(ref PoorStyleNotLongBallDirectHeadline);
        fields.Take(ref ManagerPerfomancePraised);
        fields.Take(ref ManagerImprovementDemanded);
        fields.Take(ref BillionaireInvestmentsThisSeason);
        fields.Take(ref RelegatedLastSeason);
        fields.Take(ref ConsecutiveDaysPlayed);
    }

    private void Records(RecordFields fields)
    {
        // The three running records are filled in place by their own Layout. The list of earlier
        // jobs uses that method too, so a change to ClubRecord.Layout alters the format in four
        // places.
        _currentManagerRecords.Layout(fields);
        _currentClubRecords.Layout(fields);
        _allTimeRecords.Layout(fields);
        fields.TakeList(_playerClubRecords, "Records of earlier jobs", 32, static (f, record) => record.Layout(f), longList: true);
        targets.Layout(fields);
        fields.Take(ref champsWinner);
        fields.Take(ref uefaWinner);

        // The dictionary is turned into a list of pairs, because its keys and values can't be
        // passed by ref.
        var winners = domCupWinners.Select(winner => new CupWinner { Cup = winner.Key, Club = winner.Value }).ToList();
        // When reading, the pairs just copied from the user are dropped, so that the list holds
        // those of the save.
        if (fields.Reading)
            winners.Clear();
        fields.TakeList(winners, "Cup winners", 6, static (f, winner) => winner.Layout(f));
        // When writing, the dictionary is the source and needs nothing back.
        if (!fields.Reading)
            return;
        foreach (var winner in winners)
        {
            // Pairs without a cup name are skipped. The indexer replaces instead of adding, so if
            // a cup came twice the later club would stand and no exception would be thrown.
            if (winner.Cup != "")
                domCupWinners[winner.Cup] = winner.Club;
        }
    }

    private void MarksAndNames(RecordFields fields)
    {
        fields.Take(ref currentAgent);
        fields.Take(ref SportsScientistMsgShown);
        fields.Take(ref ScoutReqHireMsgShown);
        fields.Take(ref U23NeedplayersMsgShown);
        fields.Take(ref U23Loanplayers);
        fields.Take(ref LastPromotionYear);
        fields.Take(ref PlayersSigned);
        fields.Take(achievementAwardGiven);
        // The ref loop works on the array elements themselves, so a loaded name lands in the
        // array. No count is taken here: the array's length decides how many names are read, and a
        // changed length would shift whatever follows in existing saves.
        foreach (ref var name in competitionNames.AsSpan())
            fields.Take(ref name);
    }

    private void ManagerAndPay(RecordFields fields)
    {
        fields.Take(ref ManagerUnhappyAtYouMsgShown);
        fields.Take(ref ManagerQuitThreatInterferenceIssued);
        fields.Take(ref TeamMeddlingCostToDate);
        fields.Take(ref SquadRatingAtStartOfTransferWindow);
        fields.Take(ref FansWantYouSackedHeadline);
        fields.Take(ref BoardTakenOver);
        fields.Take(ref agentContractExpireYear);
        fields.Take(ref monthlyWage);
        fields.Take(ref winBonus);
        fields.Take(ref hitTargetBonus);
        fields.Take(ref restPlayersForNextMatch);
        fields.Take(ref playingAnyClubMode);
        fields.Take(ref trainingIntensity);
        // As with the competition names, the length of the array is part of the format.
        foreach (ref var confidence in agentConfidenceInYou.AsSpan())
            fields.Take(ref confidence);
        fields.Take(ref PendingPhoneCall);
        fields.Take(ref PromotedAssistantManagerToManager);
        fields.Take(ref AssistantManagerRestoreRating);
    }

    private void TimersAndTrophies(RecordFields fields)
    {
        // The lambda describes one timer for both directions, with the position as a byte after
        // the two other values. It captures nothing, so what it needs has to come in through its
        // parameters.
        fields.TakeList(_retrainingTimers, "Retraining timers", 5, static (f, timer) =>
        {
            f.Take(ref timer.pID);
            f.Take(ref timer.countdown);
            f.TakeByte(ref timer.newPos, PlayingPosition.GK, PlayingPosition.None);
        });
        fields.Take(ref PlayerMoansAboutTrainingMsgShown);
        fields.Take(ref SportsScientistTrainingAdviceMsgShown);
        fields.Take(ref U23OpponentClubID);
        // A trophy is stored as its competition and its year, in that order.
        fields.TakeList(trophiesWon, "Trophies", 6, static (f, trophy) =>
        {
            f.Take(ref trophy.competitionID);
            f.Take(ref trophy.year);
        });
        fields.Take(ref AnyClubModePurchased);
        fields.Take(ref PlayersAskforChangeMsgShown);
        fields.Take(ref PhysioRequestUpgradeMsgShown);
        fields.Take(ref SportsSrequestsUpgradeMsgShown);
        // The last value that saves of any version hold. A line added after it would push the
        // version-dependent values of Layout out of place, so additions go to the end of Layout
        // instead.
        fields.Take(ref DaysOverTransferBudget);
    }

    /// <summary>
    /// Stands in for a dictionary entry during saving and loading. It is a class with writable
    /// fields because Layout passes them by ref, and its name starts empty, which Records takes as
    /// a pair to skip.
    /// </summary>
    private sealed class CupWinner
    {
        public string Cup = "";
        public int Club;

        public void Layout(RecordFields fields)
        {
            fields.Take(ref Cup);
            fields.Take(ref Club);
        }
    }
}
