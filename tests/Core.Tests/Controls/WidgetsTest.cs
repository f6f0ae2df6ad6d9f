/*
 * Builds small scenes of interface widgets and checks where their rectangles, colours and alphas
 * stand after a counted number of frames. A test places its parts with Make, sets the fields of
 * the widget, starts it and lets Step run the game loop; PlaceOf then reads position and width
 * back as one pair. Times and frames are tied together: the numbers fit sixty steps to one second,
 * so a changed step length would shift the expected values.
 */
using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Quenlith;

namespace Core.Tests.Controls;

public class WidgetsTest : GameTest
{
    /// <summary>
    /// The rectangle is fetched with GetOrAdd because the component may already have brought one
    /// along. The single width fills both axes, so parts are square.
    /// </summary>
    static T Make<T>(string name, Transform? parent, float x, float width) where T : Component, new()
    {
        var part = new SceneObject(name, parent).Add<T>();
        var rect = part.Owner.GetOrAdd<RectTransform>();
        rect.AnchoredPosition = new Vector2(x, 0);
        rect.Size = new Vector2(width);
        return part;
    }

    static (float X, float Width) PlaceOf(Component part) => (part.Get<RectTransform>().AnchoredPosition.X, part.Get<RectTransform>().Size.X);

    [Fact]
    public void ACoverFliesFromItsCellIntoThePopupAndBack()
    {
        var cell = Make<Image>("cell", null, -300, 100);
        var popup = Make<Image>("popup", null, 200, 400);
        var cover = new SceneObject("cover", cell.Transform);
        // The cover stays inactive while it is put together, so it comes alive with its animation
        // and its animated objects already assigned.
        cover.SetActive(false);
        var rect = cover.Add<RectTransform>();
        rect.Size = new Vector2(200);
        rect.AnchoredPosition = Vector2.Zero;
        var title = Make<Image>("title", cover.Transform, 40, 100);
        var flight = cover.Add<UiCover>();
        flight.coverAnimation = cover.Add<ClipPlayer>();
        flight.animatedObjects = [title.Owner];
        cover.SetActive(true);

        // Shrinking the cover from 200 to 100 halves what lies on it: the title goes from x 40 to
        // 20 and from width 100 to 50.
        flight.UpdateScaleDynamic(new Vector2(100));
        Assert.Equal((20, 50), PlaceOf(title));
        // The cell's place is now given relative to the popup: -300 - 200 = -500.
        flight.UpdatePositionDynamic(popup.RectTransform);
        Assert.Equal((-500, 100), PlaceOf(flight));

        flight.Show();
        Assert.False(flight.IsShown);
        Step(6);
        Assert.InRange(PlaceOf(flight).X, -300, -200);
        Step(10);
        Assert.Equal(((0, 400), (0, 100), true), (PlaceOf(flight), PlaceOf(title), flight.IsShown));

        flight.Hide();
        Step(16);
        Assert.Equal(((-500, 100), (20, 50)), (PlaceOf(flight), PlaceOf(title)));
        flight.ResetAnimation();
        Assert.Equal(0, flight.AnimationClip.Duration);
    }

    [Fact]
    public void DotsStartOneAfterTheOtherAndGoRound()
    {
        var waiter = new SceneObject("waiter").Add<ButtonWaiter>(waiter =>
        {
            waiter.delay = 1;
            waiter.animationTime = 2;
            waiter.width = 100;
            waiter.dots = [Make<Image>("first", waiter.Transform, 0, 10), Make<Image>("second", waiter.Transform, 0, 10)];
        });
        float[] Seen() => [.. waiter.dots.Select(dot => MathF.Round(dot.Alpha, 1))];

        Step();
        Assert.Equal([0, 0], Seen());
        // With 60 steps in all, one second has passed and the first dot is halfway through its two
        // seconds. The second dot starts one second later, so it peaks at 120 steps, and the first
        // peaks again at 180.
        Step(59);
        Assert.Equal([1, 0], Seen());
        Step(60);
        Assert.Equal([0, 1], Seen());
        Step(60);
        Assert.Equal([1, 0], Seen());
        Assert.Equal(0, waiter.dots[0].Transform.LocalPosition.X, 1f);
    }

    [Fact]
    public void AnElementTurnsRoundWhereItStands()
    {
        var element = Make<UiStretchElement>("element", Make<Image>("room", null, 0, 400).Transform, 0, 0);
        element.contentCanvas = Make<Canvas>("content", element.Transform, 0, 10);
        element.stretchDuration = 1;

        element.PlayStretching();
        Step(30);
        Assert.Equal(200, PlaceOf(element).Width, 10f);
        element.HideStretching();
        Assert.False(element.contentCanvas.Enabled);
        // Half a second of growing reached 200 of 400, and a quarter of a second back leaves 100.
        // The next start goes on from there instead of from zero.
        Step(15);
        Assert.Equal(100, PlaceOf(element).Width, 10f);
        element.PlayStretching();
        Step(60);
        Assert.Equal(400, PlaceOf(element).Width, 0.1f);
    }

    [Fact]
    public void SelectableButtonReportsItsValueAndShowsTheSelection()
    {
        var owner = new SceneObject("choice");
        var choice = owner.Add<SelectableButton<string>>(added =>
        {
            added.selector = owner.Add<Image>();
            added.button = owner.Add<Button>();
            added.Value = "red";
        });
        var reported = new List<string?>();
        choice.Selected += reported.Add;

        choice.Select();
        Assert.Equal(choice.selectedColor, choice.selector.Color);
        choice.SetSelected(false);
        Assert.Equal(choice.unselectedColor, choice.selector.Color);
        Assert.Equal(["red"], reported);
    }
}
