using static Pitchwright.Simulation.PlayingPosition;

namespace Pitchwright.World;

/// <summary>Makes one footballer as if he had grown up in the game: his rating, his promise and his strengths fit his age and his position.</summary>
public sealed class FootballerMaker(People people, Rng rng)
{
    private const float BestAttribute = 99;

    /// <summary>How much of the best attribute each of the others has.</summary>
    private static readonly Dictionary<PlayingPosition, Shape> s_shapes = new()
    {
        [CB] = new((1, 1), (0.45f, 0.75f), (0.35f, 0.6f), (0.3f, 0.55f)),
        [FB] = new((1, 1), (0.6f, 0.9f), (0.5f, 0.8f), (0.4f, 0.65f)),
        [CDM] = new((0.85f, 0.98f), (1, 1), (0.5f, 0.75f), (0.4f, 0.7f)),
        [CM] = new((0.6f, 0.85f), (1, 1), (0.6f, 0.85f), (0.5f, 0.8f)),
        [WM] = new((0.5f, 0.75f), (1, 1), (0.7f, 0.92f), (0.6f, 0.85f)),
        [CAM] = new((0.35f, 0.6f), (1, 1), (0.8f, 0.98f), (0.7f, 0.95f)),
        [WF] = new((0.35f, 0.55f), (0.75f, 0.95f), (1, 1), (0.86f, 0.98f)),
        [CF] = new((0.3f, 0.5f), (0.45f, 0.75f), (0.88f, 1), (1, 1)),
    };

    /// <summary>A squad whose best players come to the wanted rating on average.</summary>
    public List<Player> MakeAll(List<Draft> drafts, float rating, int mostPotential, int ratedPlayers)
    {
        var players = drafts.ConvertAll(draft => new Player { Position = draft.Position, DateOfBirth = DrawBirthDate(draft.Age) });
        var curves = players.ConvertAll(DrawCurve);
        var lift = 0f;
        for (var pass = 0; pass < 4; pass++)
        {
            for (var i = 0; i < players.Count; i++)
                Rate(players[i], curves[i], drafts[i], rating + lift, mostPotential);
            lift += rating + 0.5f - players.Select(player => player.Overall).OrderDescending().Take(ratedPlayers).Average();
        }

        players.ForEach(SetAttributes);
        return players;
    }

    public Player Make(Draft draft, float overall)
    {
        var player = new Player { Position = draft.Position, DateOfBirth = DrawBirthDate(draft.Age) };
        Rate(player, DrawCurve(player), draft, overall, mostPotential: 90);
        SetAttributes(player);
        return player;
    }

    public void GiveIdentity(Player player, string nationality)
    {
        (player.PlayerName, player.Nationality) = people.DrawIdentity(nationality);
        player._avatarID = people.DrawFace(nationality, older: false, atWork: false);
        player.Fitness = 100;
        player.Morale = rng.Range(55, 81);
        player.Aggression = rng.Range(20, 100);
        player.PreferredPlaystyle = (PlayStyle)rng.Range(1, 5);
    }

    /// <summary>A prospect has the promise of the club's men, everybody else the ability. With more promise, every league would outgrow its rating.</summary>
    private static void Rate(Player player, Curve curve, Draft draft, float rating, int mostPotential)
    {
        var potential = draft.IsProspect ? rating + draft.Above + 1 : 2 + (rating + draft.Above - 2) / curve.Share;
        player.Potential = Math.Clamp(potential, 45, mostPotential);
        player._cumulativeGrowth = curve.Growth;
        player.Overall = curve.Growth >= 1 ? player.Potential : 2 + (player.Potential - 2) * curve.Share;
    }

    /// <summary>Where he began, and how far the months since his sixteenth birthday have brought him.</summary>
    private Curve DrawCurve(Player player)
    {
        var growth = 0f;
        for (int month = Player.FirstGrowthMonth, now = player.GetGrowthMonth(); month < now && growth < 1; month++)
            growth = MathF.Min(growth + Player.GetGrowthPercent(month), 1);
        var start = rng.Range(0.55f, 0.85f);
        return new Curve(growth, start + (1 - start) * growth);
    }

    private string DrawBirthDate(int age)
    {
        var today = DateManager.Instance.gameDate;
        return StoredDate.Write(today.AddYears(-age).AddDays(-rng.Range(2, 363)));
    }

    private void SetAttributes(Player player)
    {
        player.Goalkeeping = rng.Range(15f, 35f);
        if (player.Position == GK)
        {
            player.Goalkeeping = player.Overall - 2;
            (player.Defending, player.Midfielding, player.Attacking, player.Finishing) =
                (rng.Range(15f, 35f), rng.Range(15f, 35f), rng.Range(15f, 35f), rng.Range(15f, 35f));
            return;
        }

        do
            DrawStrengths(player, s_shapes[player.Position]);
        while (Math.Max(Math.Max(player.Defending, player.Midfielding), Math.Max(player.Attacking, player.Finishing)) > BestAttribute);
    }

    /// <summary>Draws how his attributes compare, and lifts them together until they make his rating.</summary>
    private void DrawStrengths(Player player, Shape shape)
    {
        (player.Defending, player.Midfielding) = (Draw(shape.Defending), Draw(shape.Midfielding));
        (player.Attacking, player.Finishing) = (Draw(shape.Attacking), Draw(shape.Finishing));
        var factor = (player.Overall - 2) / (player.GetRatingForPosition(player.Position) - 2);
        player.Defending *= factor;
        player.Midfielding *= factor;
        player.Attacking *= factor;
        player.Finishing *= factor;
    }

    private float Draw((float From, float To) span) => rng.Range(span.From, span.To);

    private readonly record struct Curve(float Growth, float Share);

    private sealed record Shape((float, float) Defending, (float, float) Midfielding, (float, float) Attacking, (float, float) Finishing);
}
