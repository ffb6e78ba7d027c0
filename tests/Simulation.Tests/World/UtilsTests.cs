using System.Globalization;

namespace Pitchwright.Simulation.Tests;

public class UtilsTests
{
    private readonly PersonsWorld _world = new();

    [Theory]
    [InlineData(123_456, 120_000)]
    [InlineData(1_049, 1_000)]
    [InlineData(1_050, 1_000)]
    [InlineData(1_150, 1_200)]
    [InlineData(1_000, 1_000)]
    [InlineData(75, 100)]
    [InlineData(25, 0)]
    [InlineData(26, 50)]
    [InlineData(-75, -100)]
    public void Money_is_rounded_to_steps(float amount, float rounded) => Assert.Equal(rounded, Utils.RoundToSignificantFigure(amount));

    [Theory]
    [InlineData(10_000, 1_000, 500)]
    [InlineData(1_000, 100, 50)]
    [InlineData(20, 50, 50)]
    public void Buttons_step_by_size(float amount, float up, float down) =>
        Assert.Equal((up, down), (Utils.GetSignificantFigureInterval(amount, true), Utils.GetSignificantFigureInterval(amount, false)));

    [Theory]
    [InlineData("{0} of {1}", "{0} of {1}")]
    [InlineData("{0", "{0")]
    [InlineData("only {0}", "only 5")]
    public void Texts_that_do_not_fit_stay_as_they_are(string format, string expected) =>
        Assert.Equal(expected, Utils.StringFormat(format, 5));

    [Theory]
    [InlineData("Our {0:small} plays a {1:small} game", "Our coach plays a long ball game")]
    [InlineData("{0}: {2} of {3}", "Coach: 7 of 2.5")]
    [InlineData("A new {4:small}", "A new GK")]
    public void Names_fit_into_a_sentence(string format, string expected) =>
        Assert.Equal(expected, Utils.StringFormat(format, "Coach", "Long ball", 7, 2.5f, "GK"));

    [Theory]
    [InlineData("", false, 127.5f, 127.5f, 127.5f, 255)]
    [InlineData("#FF6A0080", false, 255, 106, 0, 128)]
    [InlineData("0xFFFFFF", true, 0, 0, 0, 255)]
    [InlineData("red", false, 127.5f, 127.5f, 127.5f, 255)]
    public void Colours_are_read_from_text(string text, bool invert, float r, float g, float b, float a)
    {
        var colour = Utils.HexToColor(text, invert);
        Assert.Equal([r, g, b, a], new[] { colour.R, colour.G, colour.B, colour.A }.Select(part => MathF.Round(part * 255, 1)));
    }

    [Fact]
    public void Colours_survive_as_text() => Assert.Equal("0072FF", Utils.ColorToHex(Utils.HexToColor("0072FF")));

    [Theory]
    [InlineData("6/7/1990", 28)]
    [InlineData("6/6/1990", 29)]
    [InlineData("30 Feb", 30)]
    public void A_birthday_does_not_count_yet(string born, int age) => Assert.Equal(age, Utils.GetAge(born));

    [Theory]
    [InlineData("6/7/2019", "2019-06-07")]
    [InlineData("06/30/2021", "2021-06-30")]
    [InlineData("1993-03-30", "1993-03-30")]
    [InlineData("2/29/2019", null)]
    [InlineData("13/1/2019", null)]
    [InlineData("", null)]
    public void Stored_dates_are_month_day_year(string text, string? expected) =>
        Assert.Equal(expected, StoredDate.TryParse(text, out var date) ? date.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture) : null);

    [Fact]
    public void Names_of_things()
    {
        Assert.Equal(("Counter Attack", ""), (Utils.GetPlayingStyleString(0), Utils.GetPlayingStyleString((PlayStyle)0)));
        Assert.Equal(("TopSix", "Qualifyforeurope"), (Utils.GetExpectedFinishAsString(ExpectedFinish.QualifyEuropa, Country.US),
            Utils.GetExpectedFinishAsString(ExpectedFinish.QualifyEuropa, Country.Spain)));
        Assert.Equal(("Irish", "Switzerland"), (Utils.GetNationality(Country.ROI), Utils.GetCountryString(Country.Switzerland)));
        Assert.Equal((Utils.MoraleState.Happy, Utils.MoraleState.Okay), (Utils.GetMoraleState(61.1f), Utils.GetMoraleState(61)));
        Localization.Instance = new Localization();
        Assert.Equal("P 4   W 2   D 1   L 1   1.50 pts a league game",
            Utils.GetRecordAsString(new QXVUser.ClubRecord { _played = 4, _won = 2, _drawn = 1, _lost = 1, _leaguePlayed = 2, _points = 3 }));
    }

    [Fact]
    public void Agents_remember_bids_and_forgive_slowly()
    {
        var staff = new Staff { prefferedPlayStyle = PlayStyle.LongBall };
        Utils.ResetAllAgentsConfidenceInYou();
        Utils.AdjustAgentConfidenceInYou(staff.PreferredPlaystyle, Utils.agentConfidenceDropOnFailedBid);
        Assert.False(Utils.HasAgentLostConfidenceInYou(staff));
        Utils.ResetAllAgentsConfidenceInYou();
        Utils.AdjustAgentConfidenceInYou(staff.PreferredPlaystyle, Utils.agentConfidenceDropOnAwfulBid);
        Assert.True(Utils.HasAgentLostConfidenceInYou(staff));

        Utils.UpdateAllAgentsConfidenceInYou();
        Utils.UpdateAllAgentsConfidenceInYou();
        Utils.UpdateAllAgentsConfidenceInYou();
        Assert.Equal([70, 70, 60, 70], _world.User.agentConfidenceInYou);

        Utils.BoostAgentConfidenceOnBribe(2);
        Assert.Equal(100, Utils.GetAgentConfidenceInYou(PlayStyle.LongBall));
        Assert.Equal(Utils.GetAgentName(staff, dodgy: true), Utils.GetAgentName(-1));
    }

    [Fact]
    public void A_shuffle_keeps_all_and_a_choice_repeats_none()
    {
        var numbers = Enumerable.Range(0, 50).ToList();
        Dice.Shuffle(numbers);
        Assert.NotEqual(Enumerable.Range(0, 50), numbers);
        Assert.Equal(Enumerable.Range(0, 50), numbers.Order());
        Assert.Equal(10, Utils.GetRandomElements(numbers, 10).Distinct().Count());
        Assert.Equal(50, Utils.GetRandomElements(numbers, 99).Count);
    }

    [Fact]
    public void Faces_are_packed_into_one_number()
    {
        for (var i = 0; i < 500; i++)
        {
            var face = AvatarSeed.Random(-1, -1);
            Assert.Equal(face, AvatarSeed.Unpack(face.Pack()));
            Assert.True(face.Age == AvatarSeed.Older || (face.HairColor >= 2 && face.Accessory == AvatarSeed.NoAccessory));
        }
        Assert.Equal(new AvatarSeed(1, 1, 15, 15, 63, 7, 15, 7, 7), AvatarSeed.Unpack(AvatarSeed.GetSeedForBoard(-1)));
    }

    [Fact]
    public void New_owners_bring_a_new_face()
    {
        var before = AvatarSeed.GetSeedForBoard(_world.Mine);
        _world.User.BoardTakenOver = true;
        Assert.Equal(AvatarSeed.GetSeedForBoard(7), before);
        Assert.Equal(AvatarSeed.GetSeedForBoard(8), AvatarSeed.GetSeedForBoard(_world.Mine));
        Assert.Equal(AvatarSeed.GetSeedForBoard(13), AvatarSeed.GetSeedForFinance(_world.Other));
        Assert.Equal(AvatarSeed.GetSeedForBoard(0), AvatarSeed.GetSeedForBoard((Club?)null));
    }
}
