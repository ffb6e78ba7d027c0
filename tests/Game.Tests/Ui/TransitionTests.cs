namespace Pitchwright.Game.Tests;

public class TransitionTests
{
    [Theory]
    [InlineData(Tweener.Type.None, 1, 1)]
    [InlineData(Tweener.Type.None, 0.25f, 0.25f)]
    [InlineData(Tweener.Type.Exponential_EaseIn, 1, 0.999f)]
    [InlineData(Tweener.Type.Exponential_EaseOut, 1, 1)]
    [InlineData(Tweener.Type.Back_EaseIn, 0.5f, 0.125f)]
    [InlineData(Tweener.Type.Back_EaseOut, 0.5f, 0.875f)]
    [InlineData(Tweener.Type.Quadratic_EaseInOut, 0.25f, 0.125f)]
    [InlineData(Tweener.Type.Quintic_EaseOut, 0.5f, 0.96875f)]
    [InlineData(Tweener.Type.Strong_EaseIn, 0.5f, 0.03125f)]
    [InlineData(Tweener.Type.Sinusoidal_EaseInOut, 0.5f, 0.5f)]
    [InlineData(Tweener.Type.Circ_EaseIn, 0.6f, 0.2f)]
    [InlineData(Tweener.Type.Bounce_EaseOut, 0.5f, 0.765625f)]
    [InlineData(Tweener.Type.Elastic_EaseOut, 0, 0)]
    [InlineData(Tweener.Type.Elastic_EaseInOut, 1, 1)]
    [InlineData((Tweener.Type)34, 0.5f, 0)]
    public void A_curve_goes_its_way(Tweener.Type curve, float time, float value) =>
        Assert.Equal(value, Tweener.Tween(curve, time, 0, 1, 1, 0, 0), 0.0001f);

    /// <summary>Scaled by a start, a change and a duration, every curve is the same curve.</summary>
    [Fact]
    public void Every_curve_begins_and_ends_where_it_is_told()
    {
        foreach (var curve in Enum.GetValues<Tweener.Type>())
        {
            Assert.Equal(10, Tweener.Tween(curve, 0, 10, -4, 2, 0, 0), 0.01f);
            Assert.Equal(6, Tweener.Tween(curve, 2, 10, -4, 2, 0, 0), 0.01f);
        }
    }

    [Fact]
    public void A_placement_ends_with_its_longest_transition()
    {
        var stage = new Stage();
        var transitions = new TransitionManager
        {
            BringIn =
            [
                Transition.Fade(0, 1, 0.5f),
                new Transition { m_type = Transition.TransitionType.Scale, m_startVec2 = new(2), m_endVec2 = Vector2.One, m_time = 0.3f, m_delay = 0.4f },
            ],
        };
        var element = new Element { Children = [transitions] };
        stage.Scenes.Open(new Scene { Children = [element] });
        var ends = 0;

        transitions.PlayTransition(TransitionPlacement.BringIn, () => ends++);
        Assert.Equal(1, element.Opacity);
        stage.Run(3, 0.1f);
        Assert.InRange(element.Opacity, 0.5f, 0.99f);
        Assert.Equal(Vector2.One, element.Scale);
        stage.Run(2, 0.1f);
        Assert.InRange(element.Scale.X, 1.5f, 2);
        Assert.Equal(0, ends);
        stage.Run(3, 0.1f);
        Assert.Equal((1, 1f, Vector2.One, false), (ends, element.Opacity, element.Scale, transitions.IsTransitioning()));

        transitions.PlayTransition(TransitionPlacement.BringIn, () => ends++);
        transitions.ForceEndTransitions();
        Assert.Equal((2, 1f, true), (ends, element.Opacity, transitions.IsTransitioning()));
        stage.Run();
        Assert.Equal((2, false), (ends, transitions.IsTransitioning()));
    }

    [Fact]
    public void A_background_stays_while_anybody_asks_for_it()
    {
        var stage = new Stage();
        var background = new PanelBackground();
        stage.Scenes.Open(new Scene { Children = [background] });

        background.Show();
        background.Show();
        background.Hide();
        stage.Run(30);
        Assert.Equal((true, 1f), (background.Active, background.Opacity));

        background.Hide();
        background.Show();
        Assert.Equal(1, background.Opacity);
        background.Hide();
        stage.Run(30);
        Assert.False(background.Active);
    }
}
