/*
 * Checks which object gets a touch when canvases, images, colliders and cameras overlap. Each test
 * starts with a button of 200 by 100 in the middle of a canvas of order 1 and lays other things
 * over or under it. Most tests tap and read the names noted by whatever was hit, an empty text
 * meaning that the touch was swallowed or hit nothing. Others ask Picking directly, after a Step
 * that brings the scene up to date.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;

namespace Engine.Tests.Touch;

/// <summary>Who gets a touch where several things lie on top of each other.</summary>
public class PickingTest : TouchTest
{
    readonly Button button;

    public PickingTest() => button = AddButton(canvas, "button");

    [Fact]
    public void APanelInFrontStopsTouchesAlsoWhereItIsTransparent()
    {
        var panel = AddImage(canvas, "panel");
        Assert.Equal("", Tap());

        // Being invisible doesn't matter; only catchesTouches decides whether an image lets
        // touches pass.
        panel.Alpha = 0;
        Assert.Equal("", Tap());

        panel.catchesTouches = false;
        Assert.Equal("button", Tap());

        panel.catchesTouches = true;
        // The first sibling is drawn first, so the panel now lies behind the button.
        panel.Transform.SiblingIndex = 0;
        Assert.Equal("button", Tap());
    }

    [Fact]
    public void GroupsAndCanvasesLetTouchesThrough()
    {
        var popup = AddCanvas("popup", 2);
        AddImage(popup, "cover");
        Assert.Equal("", Tap());

        // The group speaks for everything below it, so the cover lets touches pass without being
        // changed itself.
        var group = popup.Add<CanvasGroup>();
        group.BlocksTouches = false;
        Assert.Equal("button", Tap());

        group.BlocksTouches = true;
        popup.Enabled = false;
        Assert.Equal("button", Tap());

        popup.Enabled = true;
        popup.SortingOrder = 0;
        Assert.Equal("button", Tap());
    }

    [Fact]
    public void ACanvasWithAnOrderOfItsOwnIsOpenToTouchesOnlyWithItsRaycaster()
    {
        AddImage(AddCanvas("fade", 5), "fade");
        Assert.Equal("", Tap());

        var lifted = button.Add<Canvas>();
        lifted.HasOwnOrder = true;
        lifted.SortingOrder = 6;
        // The button now lies in front of the fade, but its own canvas takes no touches without a
        // raycaster, so the fade still catches this one.
        Assert.Equal("", Tap());

        button.Add<TouchRaycaster>();
        Assert.Equal("button", Tap());
    }

    [Theory]
    [InlineData("Default", 0, 1f, "board")]
    [InlineData("Default", 0, -1f, "picture")]
    [InlineData("Background", 9, -1f, "board")]
    [InlineData("UI", 0, 1f, "picture")]
    public void ACollidersPlaceIsThatOfAPlainSprite(string layer, int order, float z, string first)
    {
        button.Owner.SetActive(false);
        AddCollider("board");
        canvas.SortingLayerName = layer;
        canvas.SortingOrder = order;
        canvas.Transform.LocalPosition = new Vector3(0, 0, z);
        AddImage(canvas, "picture");

        Step();
        Assert.Equal(first, Picking.At(Point(0, 0))?.Name);
    }

    [Fact]
    public void AHoleInAnOverlayLetsTheTouchReachTheBoardAndTheButton()
    {
        var board = AddCollider("board");
        board.size = new Vector2(600);
        board.Add<PressGesture>().Pressed += _ => notes.Add("board");
        var overlay = AddCanvas("overlay", 9);
        // The catchers cover x from -500 to -100 and from 100 to 500, and y from -400 to 400.
        // Between them a gap of 200 stays open, through which the button and, above it, the board
        // are reached.
        foreach (var side in new[] { -1, 1 })
            AddImage(overlay, "catcher", 300 * side, 0, 400, 800).Add<PressGesture>().Pressed += _ => notes.Add("caught");

        Assert.Equal("button", Tap());
        Assert.Equal("board", Tap(0, 200));
        Assert.Equal("caught", Tap(150, 200));
        // This lies above the board, which ends at 300, and above the catchers too.
        Assert.Equal("", Tap(0, 500));
    }

    [Fact]
    public void ColliderOfNegativeSizeAndThingsOutsideTheScreenAreNeverHit()
    {
        button.Owner.SetActive(false);
        AddCollider("board").size = new Vector2(-400, 400);
        // The image reaches from 540 to 1620 right of the middle, so x 600 lies on it and is still
        // not hit, being off the screen.
        AddImage(canvas, "parked", 1080, 0, 1080, 1920);
        Step();
        Assert.Null(Picking.At(Point(0, 0)));
        Assert.Null(Picking.At(Point(600, 0)));
    }

    [Fact]
    public void TheLastCameraIsAskedFirstAndTheScreensOwnCanvasBeforeAll()
    {
        var late = new SceneObject("late").Add<Camera>();
        late.order = 3;
        // Orders of -50 and -90 would come last within one camera. They show that the camera is
        // compared before the order, and that a canvas without a camera precedes both.
        var behind = AddCanvas("behind", -50);
        behind.Camera = late;
        AddButton(behind, "late");
        Assert.Equal("late", Tap());

        var loader = AddCanvas("loader", -90);
        loader.Camera = null;
        AddButton(loader, "loader");
        Assert.Equal("loader", Tap());
    }

    [Fact]
    public void APerspectiveCameraIsSeenThrough()
    {
        camera.isPerspective = true;
        canvas.IsInWorld = true;
        canvas.Transform.LocalPosition = new Vector3(300, 0, 1000);
        Step();
        var point = Picking.PointOf(button.Owner) - Point(0, 0);
        // The canvas is farther away than the camera's distance to z 0, so the 300 shrinks towards
        // the middle of the screen.
        Assert.InRange(point.X, 200, 299);
        Assert.Equal("button", Tap(point.X, point.Y));
        // Half the button is 100 wide before it shrinks, so 110 to the side is surely a miss.
        Assert.Equal("", Tap(point.X + 110, point.Y));
    }

    static BoxCollider AddCollider(string name) => new SceneObject(name).Add<BoxCollider>();

    /// <summary>The first tap has opened something, and its quick repetition would press what the player hasn't seen.</summary>
    [Fact]
    public void ARepeatedTapDoesNotReachASceneThatHasJustComeUp()
    {
        Scenes.Register("popup", () => AddButton(AddCanvas("popup", 2), "buy"));
        Assert.Equal("button", Tap());
        Scenes.Load("popup");
        Step();
        // Close to the first tap and soon after it, this counts as its repetition. The tap at 80
        // is far enough away to count as a new one.
        Assert.Equal("", Tap(x: 10));
        Assert.Equal("buy", Tap(x: 80));

        Scenes.Unload(Scenes.Find("popup")!);
        Step();
        // Each ignored tap starts the wait again: 0.4 seconds are never enough, though more than a
        // second passes in all. Only with the further 0.1 does the button get its tap.
        for (var taps = 0; taps < 3; taps++)
        {
            Assert.Equal("", Tap(x: 80));
            Pass(0.4f);
        }

        Pass(0.1f);
        Assert.Equal("button", Tap(x: 80));
    }
}
