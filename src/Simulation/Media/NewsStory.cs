using static Pitchwright.Simulation.Newspaper;
using Pictured = Pitchwright.Simulation.NewsStories.Pictured;

namespace Pitchwright.Simulation;

/// <summary>One story of the front page: its three texts and its face. A text that lacks a name is empty.</summary>
public sealed record NewsStory(NewsPaperHeadline Kind, int Param1 = -1, string StringParam = "", int Param2 = -1)
{
    public bool IsAScore => Kind is NewsPaperHeadline.NewsHeadlineScoreWin or NewsPaperHeadline.NewsHeadlineScoreLose;

    internal Player? SecondPlayer => FindPlayer(Param2);

    private NewsStories.Row? Row =>
        Kind is NewsPaperHeadline.YouAppointed or NewsPaperHeadline.YouAppointedNeg && MyClub?.IsCustomClub() == true
            ? NewsStories.ClubFounded
            : NewsStories.Find(Kind);

    private NewsStories.Wording? SubHeading => Kind switch
    {
        NewsPaperHeadline.CupFinalLoss when CompetitionManager.Instance.FindLeagueOrCup(StringParam) is League => NewsStories.PlayOffLost,
        NewsPaperHeadline.TopTierManagerSacked when NewsWords.RumouredManager(this) is null => NewsStories.NobodyInLine,
        _ => Row?.SubHeading,
    };

    public string GetHeadlineText() => Row?.Headline.Write(this) ?? "";

    public string GetSubHeadingText() => SubHeading?.Write(this) ?? "";

    /// <summary>What was said, and by whom. The sentence is parted before the names go in, which may hold quotation marks of their own.</summary>
    public (string Words, string Source) GetQuoteText()
    {
        if ((IsAScore ? NewsStories.FindQuoteOnMatch(Kind) : Row?.Quote) is not { } quote)
            return ("", "");
        return quote.Sentence.Split('"') is ["", var words, var source]
            ? (quote.Write(this, words), quote.Write(this, source.Trim()))
            : (quote.Write(this), "");
    }

    public Portrait? GetFace() => Row?.Face switch
    {
        Pictured.User => new Portrait(User._avatar),
        Pictured.Player => Portrait.Of(GetPlayerFromIntParam()),
        Pictured.SecondPlayer => Portrait.Of(SecondPlayer),
        Pictured.Staff => Portrait.Of(GetStaffFromIntParam()),
        Pictured.Board when MyClub is { } club => new Portrait(AvatarSeed.GetSeedForBoard(club)),
        Pictured.Manager => Portrait.Of(MyClub?.GetStaffMember(StaffType.Manager)),
        Pictured.CommercialManager => Portrait.Of(MyClub?.GetStaffMember(StaffType.CommercialManager)),
        Pictured.NamedClubsManager => Portrait.Of(GetClubFromIntParam()?.GetStaffMember(StaffType.Manager)),
        _ => null,
    };

    internal Player? GetPlayerFromIntParam() => FindPlayer(Param1);

    internal Staff? GetStaffFromIntParam() => DataManager.Instance.GetStaff(Param1) ?? CaretakerMeant();

    internal Club? GetClubFromIntParam() => DataManager.Instance.GetClub(Param1);

    internal string GetCompetitionFromStringParam() => CompetitionManager.Instance.GetCompetitionName(StringParam);

    private static Player? FindPlayer(int id) => DataManager.Instance.GetPlayer(id) is { } player && !ClubIds.IsSpare(player.ClubID) ? player : null;

    /// <summary>Who steps in may be a caretaker, and those have no id to be found by.</summary>
    private Staff? CaretakerMeant() =>
        Kind == NewsPaperHeadline.InterimManager && MyClub?.GetStaffMember(StaffType.Manager) is { } manager && manager.StaffID == Param1 ? manager : null;
}
