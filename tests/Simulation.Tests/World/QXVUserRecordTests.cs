using System.Reflection;

namespace Pitchwright.Simulation.Tests;

public class QXVUserRecordTests
{
    private const string File = "UserBinary.qxv";
    private const string Date = "6/7/2019";
    private const int EmptyBytes = 968;

    private static readonly string[] s_unsaved =
        [nameof(QXVUser._additionalCoins), nameof(QXVUser.paidToApproachPlayerStaff), nameof(QXVUser.firedFromJob)];

    private readonly CareerWorld _world = new();

    [Fact]
    public void Every_number_mark_and_text_survives_a_save()
    {
        var user = new QXVUser();
        var value = 100;
        foreach (var field in SavedFields())
        {
            value++;
            field.SetValue(user, field.FieldType == typeof(int) ? value
                : field.FieldType == typeof(float) ? value + 0.5f
                : field.FieldType == typeof(bool) ? true
                : "text " + value);
        }

        var read = Reload(user);

        Assert.All(SavedFields(), field => Assert.Equal((field.Name, field.GetValue(user)), (field.Name, field.GetValue(read))));
    }

    [Fact]
    public void Lists_records_and_targets_survive_a_save()
    {
        var user = new QXVUser { PreferredPlaystyle = PlayStyle.Direct, GatePrice = 120, _prefCountry = Country.Turkey };
        user.constructionJobs.Add(new ConstructionJob(9, ConstructionType.academy, 300, 4, true) { _daysPassed = 12 });
        for (var club = 1; club <= 3; club++)
            user._playerClubRecords.Add(new QXVUser.ClubRecord { _clubID = club, _played = 10 * club, _startDate = "1/2/2019", _endDate = "3/4/2019" });
        user._allTimeRecords._points = 77;
        user.targets.subTargets[1] = TargetsController.SubTargetType.Revenue;
        user.targets.subTargetValues[1] = 5_000;
        user.SetDomCupWinner("E_1", 110);
        user.SetDomCupWinner("", 4);
        user.achievementAwardGiven[99] = user.upgradesThisSeason[6] = true;
        user.competitionNames[50] = "Liga Łódź";
        user.agentConfidenceInYou[3] = 70;
        user._retrainingTimers.Add(new PlayerRetrainingTimer { pID = 500, countdown = 20, newPos = PlayingPosition.CAM });
        user.trophiesWon.Add(new TrophiesWon("UEFA_1", 2024));

        var read = Reload(user);

        Assert.Equivalent(user.constructionJobs, read.constructionJobs);
        Assert.Equivalent(user._playerClubRecords, read._playerClubRecords);
        Assert.Equivalent(user.targets, read.targets);
        Assert.Equivalent(user._retrainingTimers, read._retrainingTimers);
        Assert.Equivalent(user.trophiesWon, read.trophiesWon);
        Assert.Equal((PlayStyle.Direct, 120, Country.Turkey, 77), (read.PreferredPlaystyle, read.GatePrice, read._prefCountry, read._allTimeRecords._points));
        Assert.Equal([new("E_1", 110)], read.domCupWinners);
        Assert.True(read.achievementAwardGiven[99] && read.upgradesThisSeason[6]);
        Assert.Equal(("Liga Łódź", 70f), (read.competitionNames[50], read.agentConfidenceInYou[3]));
    }

    [Fact]
    public void An_empty_profile_has_a_fixed_size_and_sound_defaults()
    {
        var user = new QXVUser();
        var data = RecordFile.Write([user]);

        var read = Read(data, 6);

        Assert.Equal(EmptyBytes + Date.Length, data.Length);
        Assert.Equal((Date, PlayStyle.Counter, 100), (read._gameDate, read.PreferredPlaystyle, read.GatePrice));
        Assert.Equal(100, BitConverter.ToInt32(data, 8 + Date.Length + 121));
    }

    [Theory]
    [InlineData(0, false, 0, false)]
    [InlineData(2, true, 0, false)]
    [InlineData(4, true, 3, false)]
    [InlineData(5, true, 3, true)]
    public void Older_saves_end_earlier(int saveVersion, bool upgrades, int investments, bool managerRole)
    {
        var user = new QXVUser { GlobalInvestmentsThisSeason = 3, PlayingInManagerRole = true, FirstTeamPlayersApprovedForNextU23Match = true };
        user.upgradesThisSeason[0] = true;

        var read = Read(RecordFile.Write([user]), saveVersion);

        Assert.Equal((upgrades, investments, managerRole, managerRole),
            (read.upgradesThisSeason[0], read.GlobalInvestmentsThisSeason, read.PlayingInManagerRole, read.FirstTeamPlayersApprovedForNextU23Match));
    }

    [Fact]
    public void A_list_too_long_for_its_count_keeps_its_newest_entries()
    {
        var user = new QXVUser();
        for (var year = 1; year <= 300; year++)
            user.trophiesWon.Add(new TrophiesWon("E_1", year));

        var read = Reload(user);

        Assert.Equal((255, 46, 300), (read.trophiesWon.Count, read.trophiesWon[0].year, read.trophiesWon[^1].year));
    }

    [Fact]
    public void A_record_cut_short_is_damage_wherever_the_cut_is()
    {
        var user = new QXVUser();
        user._playerClubRecords.Add(new QXVUser.ClubRecord());
        var data = RecordFile.Write([user]);

        for (var length = 0; length < data.Length; length++)
            Assert.Throws<DamagedRecordException>(() => Read(data[..length], 6));
    }

    private static IEnumerable<FieldInfo> SavedFields() => typeof(QXVUser)
        .GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
        .Where(field => field.FieldType.IsPrimitive || field.FieldType == typeof(string))
        .Where(field => !s_unsaved.Contains(field.Name));

    private static QXVUser Reload(QXVUser user) => Read(RecordFile.Write([user]), DataManager.SAVE_VERSION);

    private static QXVUser Read(byte[] data, int saveVersion)
    {
        var user = new QXVUser();
        user.Deserialize(new RecordReader(data, File), saveVersion);
        return user;
    }
}
