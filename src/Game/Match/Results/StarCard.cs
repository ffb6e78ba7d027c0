namespace Pitchwright.Game;

/// <summary>A side's best player of the match, and who scored for it.</summary>
public sealed class StarCard : Card
{
    public StarCard(Club club, bool home)
    {
        (Grow, Align, Justify, Gap) = (1, Align.Centre, Align.Centre, Space.Tight);
        Background = Fill.Down(MatchKits.ShadeOf(home).WithAlpha(0.5f), Theme.Card);
        club._squadController.GetLastMatchStarPlayer(out var star);
        if (star is null)
            return;
        var face = new Avatar { Shoulders = true, Size = new(200), Corners = 100, Clips = true, Background = Theme.Ink.WithAlpha(0.35f) };
        face.Show(star, MatchKits.LookOf(star));
        var name = new Label { Text = star.PlayerName, FontSize = 24, Weight = FontWeight.Bold, Fit = true };
        var scorers = MatchFacts.Scorers(club).ConvertAll(Tally);
        Children =
        [
            face,
            new Caption(ScriptTerms.MatchDayStar) { Colour = Theme.Coins, Padding = new(0, Space.Row, 0, 0) },
            new Row { Gap = 10, Align = Align.Centre, Children = [name, new RatingChip { MatchRating = star.Mark(), Size = new(44, 30), FontSize = 18 }] },
            new Caption(ScriptTerms.Goalscorers) { Padding = new(0, Space.Card, 0, 0), Opacity = Math.Sign(scorers.Count) },
            new Label { Text = Prose.List(scorers), MinHeight = 21, FontSize = Letter.Lead, Wrap = true, TextAlign = Align.Centre },
        ];
    }

    private static string Tally(Player scorer) => scorer._lastMatchStats._goals is > 1 and var goals ? $"{scorer.ShirtName()} ({goals})" : scorer.ShirtName();
}
