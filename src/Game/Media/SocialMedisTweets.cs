using System.Text.RegularExpressions;

namespace Pitchwright.Game;

/// <summary>One post after a match. Its counts creep up while it is looked at, by dice that the career knows nothing of.</summary>
public sealed partial class SocialMedisTweets(SocialPost post) : GrowingCard
{
    private const float SecondsForAThrow = 1 / 60f;

    private readonly Rng _dice = new();
    private readonly int[] _counts = [post.Comments, post.Retweets, post.Likes];
    private readonly Label[] _figures = [Count(post.Comments), Count(post.Retweets), Count(post.Likes)];
    private float _unthrown;

    public static IReadOnlyList<Element> AllFor(Fixture fixture, Club club) =>
        [.. new MatchPosts(fixture, club).Write().Select(post => new SocialMedisTweets(post))];

    /// <summary>Every word from an "@" on is in the colour of handles.</summary>
    public static IReadOnlyList<TextRun> SetTweeTColours(string text) =>
        [.. Handle().Split(text).Where(part => part.Length > 0).Select(part => new TextRun(part, part[0] == '@' ? Theme.Information : null))];

    public override void StartLerp()
    {
        base.StartLerp();
        if (IsLive)
            SoundManager.Get().PlaySoundEffect(SFX.tweet, loop: false, pauseable: false);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!CanAdvance())
            return;
        for (_unthrown += Stage!.Clock.Delta; _unthrown >= SecondsForAThrow; _unthrown -= SecondsForAThrow)
            Creep();
    }

    [GeneratedRegex("(@[^ ]*)")]
    private static partial Regex Handle();

    private void Creep()
    {
        for (var i = 0; i < _counts.Length; i++)
        {
            if (_dice.Range(0, 1000) <= 9)
                _figures[i].Text = NumberText.Whole(_counts[i] += _dice.Range(0, 5));
        }
    }
}
