/*
 * Checks how tap, drag and press gestures share one finger. The constructor puts all three on a
 * large board, and each writes its name and place into the notes. The tests move the finger
 * through the helpers of TouchTest, each of which runs a frame, and then compare the notes, which
 * are emptied by reading.
 */
using System.Numerics;
using Engine.Touch;

namespace Engine.Tests.Touch;

/// <summary>A board that is tapped, pressed and dragged upon.</summary>
public class GestureTest : TouchTest
{
    readonly BoxCollider board;
    readonly DragGesture drag;

    public GestureTest()
    {
        board = new SceneObject("board").Add<BoxCollider>();
        board.size = new Vector2(1000);
        // Places are noted relative to the middle of the screen and rounded, to match the
        // coordinates given to the helpers.
        board.Add<TapGesture>().Tapped += point => notes.Add($"tap {point - Point(0, 0):0}");
        drag = board.Add<DragGesture>();
        drag.Dragged += point => notes.Add($"drag {point - Point(0, 0):0}");
        board.Add<PressGesture>().Pressed += point => notes.Add($"press {point - Point(0, 0):0}");
    }

    [Fact]
    public void AShortNearTouchIsATapAndAFarOneADrag()
    {
        Assert.Equal("press <10, 0> tap <10, 0>", Tap(10));

        Press();
        // 55 from the start is still a tap and 65 is a drag, so the limit lies between.
        MoveTo(0, 55);
        Lift();
        Assert.Equal("press <0, 0> tap <0, 55>", Notes());

        Press();
        MoveTo(0, 65);
        // Coming back near the start doesn't turn a drag into a tap again.
        MoveTo(0, 20);
        Lift();
        Assert.Equal("press <0, 0> drag <0, 65> drag <0, 20>", Notes());

        Press();
        // The finger hasn't moved, but after more than 32 frames, over half a second, lifting it
        // is no longer a tap.
        Step(32);
        Lift();
        Assert.Equal("press <0, 0>", Notes());
    }

    [Fact]
    public void ATouchWithinOneFrameCounts()
    {
        Input.Press(Point(0, 0));
        Input.Lift();
        // Both events are handled in this one frame, so the finger counts as down although it has
        // already been lifted.
        Step();
        Assert.Equal("press <0, 0> tap <0, 0>", Notes());
        Assert.True(Finger.WentDown && Finger.WentUp && Finger.IsDown);
    }

    [Fact]
    public void ADragCancelledAtThePressLeavesTheTap()
    {
        // The press is told before a drag can begin, so cancelling here silences the drag for the
        // rest of this touch. Lifting gives no tap either, since the finger went too far, but the
        // next touch can tap as usual.
        board.Get<PressGesture>().Pressed += _ => drag.Cancel();
        Press();
        MoveTo(100, 0);
        MoveTo(200, 0);
        Lift();
        Assert.Equal("press <0, 0>", Notes());
        Assert.Equal("press <0, 0> tap <0, 0>", Tap());
    }

    [Fact]
    public void TheSwitchEndsGesturesInProgressButTouchesAreStillCaught()
    {
        // This button lies behind the board and would note its name if the board let touches
        // through while gestures are switched off.
        var behind = AddCanvas("behind", -1);
        AddButton(behind, "button");
        var gestures = new SceneObject("manager").Add<GestureSwitch>();
        Press();
        MoveTo(100, 0);
        gestures.Owner.SetActive(false);
        MoveTo(200, 0);
        // Switching on again doesn't resume the drag that was ended; a new touch is needed.
        gestures.Owner.SetActive(true);
        MoveTo(300, 0);
        Lift();
        Assert.Equal("press <0, 0> drag <100, 0>", Notes());

        gestures.Owner.SetActive(false);
        Assert.Equal("", Tap());
        // Once the switch is destroyed, gestures work as they did before there was one.
        gestures.Owner.Destroy();
        Step();
        Assert.Equal("press <0, 0> tap <0, 0>", Tap());
    }

    [Fact]
    public void AButtonKeepsItsTouchFromWhatItLiesOn()
    {
        var background = AddImage(canvas, "background", 0, 0, 1080, 1920);
        background.Add<TapGesture>().Tapped += _ => notes.Add("background");
        AddButton(background, "button");
        // The leaf has no gesture or button of its own, so its touch goes up to the background,
        // whereas the button keeps its touch to itself.
        AddImage(background, "leaf", 0, 300);
        Assert.Equal("button", Tap());
        Assert.Equal("background", Tap(0, 300));
    }

    [Fact]
    public void AFailingListenerStopsNoOther()
    {
        var press = board.Get<PressGesture>();
        press.Pressed += _ => throw new InvalidOperationException("thrown on purpose");
        press.Pressed += _ => notes.Add("second");
        // The listeners are called one by one: the one that throws is logged, and both the next
        // listener and the later tap still get their turn.
        Assert.Equal("press <0, 0> second tap <0, 0>", Tap());
        Assert.Single(log.Entries);
    }
}
