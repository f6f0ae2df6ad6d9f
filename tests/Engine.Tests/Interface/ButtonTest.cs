/*
 * Presses, moves and lifts a finger over one button and checks its clicks and its look. The button
 * notes its own name when clicked, before the listeners that a test adds, so an empty text means
 * that no click came through. Points are counted from the middle of the canvas, where the button
 * stands.
 */
using Engine.Drawing;
using Engine.Interface;
using Engine.Tests.Touch;
using Engine.Touch;

namespace Engine.Tests.Interface;

public class ButtonTest : TouchTest
{
    readonly Button button;

    public ButtonTest() => button = AddButton(canvas, "button");

    [Fact]
    public void ClicksAreHeardInOrderWhileTheTimeStandsStill()
    {
        Time.Scale = 0;
        button.Clicked += Once;
        button.Clicked += () => notes.Add("last");
        // A click goes to the listeners it found at its beginning: "added" joins during the first
        // tap and is heard from the second on, and the removal of Once does not make "last" be
        // skipped.
        Assert.Equal("button once last", Tap());
        Assert.Equal("button last added", Tap());

        // This also removes the listener that notes the button's name.
        button.RemoveAllListeners();
        Assert.Equal("", Tap());

        void Once()
        {
            notes.Add("once");
            button.Clicked -= Once;
            button.Clicked += () => notes.Add("added");
        }
    }

    [Fact]
    public void OnlyAFingerThatIsLiftedOnItClicks()
    {
        Press();
        MoveTo(0, 300);
        Lift();
        Assert.Equal("", Notes());

        // Leaving the button does not give up the press: a finger that returns before lifting
        // still clicks. One that was put down elsewhere does not.
        Press();
        MoveTo(0, 300);
        MoveTo(20, 0);
        Lift();
        Assert.Equal("button", Notes());

        Press(0, 300);
        MoveTo(0, 0);
        Lift();
        Assert.Equal("", Notes());
    }

    [Fact]
    public void WhatIsSwitchedOffMeanwhileDoesNotClick()
    {
        var input = new SceneObject("events").Add<InterfaceSwitch>();
        // Each pair switches something off between press and lift and on again afterwards. The
        // press must be lost, and the next tap must work. Input.Clear needs no way back.
        var group = canvas.Add<CanvasGroup>();
        (Action Off, Action On)[] ways =
        [
            (() => input.Enabled = false, () => input.Enabled = true),
            (() => button.IsInteractable = false, () => button.IsInteractable = true),
            (() => group.IsInteractable = false, () => group.IsInteractable = true),
            (() => button.Enabled = false, () => button.Enabled = true),
            (() => canvas.Owner.SetActive(false), () => canvas.Owner.SetActive(true)),
            (Input.Clear, () => { }),
        ];
        foreach (var (off, on) in ways)
        {
            Press();
            off();
            Lift();
            on();
            Assert.Equal("", Notes());
            Assert.Equal("button", Tap());
        }

        Press();
        // Switching on again before the lift does not bring the press back.
        input.Enabled = false;
        input.Enabled = true;
        Lift();
        Assert.Equal("", Notes());
    }

    [Fact]
    public void ItsLookFollowsTheFinger()
    {
        var image = button.Get<Image>();
        Input.MoveTo(Point(0, 0));
        Step();
        Assert.Equal(ControlState.Highlighted, button.State);
        Press();
        Assert.Equal(ControlState.Pressed, button.State);
        Assert.Equal(0.95f, button.Transform.LocalScale.X);
        Assert.Equal(button.Style!.pressedColor, image.tint);

        Input.Lift();
        MoveTo(0, 0);
        Assert.Equal(ControlState.Highlighted, button.State);
        Press();
        MoveTo(0, 200);
        // The way back to normal size and colour takes some frames, so the test lets them pass
        // before it reads.
        Step(10);
        Assert.Equal(ControlState.Normal, button.State);
        Assert.Equal(1, button.Transform.LocalScale.X);
        Assert.Equal(Color.White, image.tint);
        Lift();

        button.IsInteractable = false;
        Step(10);
        Assert.Equal(button.Style.disabledColor, image.tint);
        // Without a style the tint goes back to white at once, with no step in between.
        button.Style = null;
        Assert.Equal(Color.White, image.tint);
    }

    [Fact]
    public void ASizeGivenByOthersWhileItIsPressedStays()
    {
        Press();
        // A size set during the press becomes the new resting size. Lifting must not restore the
        // old 1, and the next press shrinks from it: 2 x 0.95 = 1.9.
        button.Transform.LocalScale = new System.Numerics.Vector3(2);
        Lift();
        Step(10);
        Assert.Equal(2, button.Transform.LocalScale.X);
        Press();
        Assert.Equal(1.9f, button.Transform.LocalScale.X, 4);
        Lift();
        Step(10);
        Assert.Equal(2, button.Transform.LocalScale.X);
    }
}
