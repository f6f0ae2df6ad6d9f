/*
 * Works a slider and a group of toggles by touch and from code. Changed callbacks write into the
 * shared notes, so the texts show which changes were told, in which order, and which were not.
 */
using Engine.Interface;
using Engine.Tests.Touch;

namespace Engine.Tests.Interface;

public class ControlTest : TouchTest
{
    [Fact]
    public void ASliderFollowsTheFingerInSteps()
    {
        var slider = AddImage(canvas, "slider", 0, 0, 400, 50).Owner.Add<Slider>();
        slider.knob = AddImage(slider, "knob", 0, 0, 60, 60).RectTransform;
        slider.fill = AddImage(slider, "fill", 0, 0, 0, 0).RectTransform;
        slider.fill.Stretch();
        slider.SetRange(0, 4);
        slider.IsWhole = true;
        slider.Changed += value => notes.Add($"{value}");

        // The 400 units from -200 to 200 stand for 0 to 4. So -149 gives 0.51, rounded to 1; -60
        // gives 1.4, still 1 and not told again; 20 gives 2.2, so 2, although the finger is far
        // above; 900 is held at 4.
        Press(-149, 0);
        MoveTo(-60, 0);
        MoveTo(20, 300);
        MoveTo(900, 0);
        Lift();
        Assert.Equal("1 2 4", Notes());
        slider.Value = 3.2f;
        slider.Value = 3.4f;
        Assert.Equal("3", Notes());
        // Value 3 of 4 is 300 units from the left end, which is 100 from the middle.
        Assert.Equal((100, 300), (slider.knob.Transform.LocalPosition.X, slider.fill.Size.X));

        // The value 3 no longer fits, so it is cut to 2 and told.
        slider.SetRange(0, 2);
        Assert.Equal("2", Notes());
        slider.IsInteractable = false;
        Press(0, 0);
        MoveTo(-200, 0);
        Assert.Equal(2, slider.Value);
    }

    [Fact]
    public void OfTheTogglesInAGroupOnlyOneIsOn()
    {
        var group = canvas.Add<ToggleGroup>();
        var toggles = new Toggle[3];
        for (var i = 0; i < 3; i++)
        {
            // A copy for each round; the callback would otherwise see the final i.
            var name = $"{i}";
            toggles[i] = AddImage(canvas, name, 0, i * 200).Owner.Add<Toggle>();
            toggles[i].mark = AddImage(toggles[i], "mark", 0, 0, 10, 10);
            toggles[i].Changed += isOn => notes.Add(name + (isOn ? "+" : "-"));
            if (i < 2)
                toggles[i].Group = group;
        }

        Assert.Equal("0+", Tap());
        // The old one goes off before the new one comes on. Tapping the chosen one again changes
        // nothing, whereas the third toggle, outside the group, can be switched off.
        Assert.Equal("0- 1+", Tap(0, 200));
        Assert.Equal("", Tap(0, 200));
        Assert.Equal(toggles[1], group.Chosen);
        Assert.Equal("2+", Tap(0, 400));
        Assert.Equal("2-", Tap(0, 400));
        Assert.True(toggles[1].mark!.Enabled && !toggles[0].mark!.Enabled);

        group.SwitchAllOff();
        Assert.Equal("1-", Notes());
        toggles[0].IsOn = true;
        toggles[0].Owner.Destroy();
        Step();
        // The group has forgotten the destroyed toggle, so no "0-" appears. The "0+" is left over
        // from switching it on by code.
        Assert.Equal("0+ 1+", Tap(0, 200));
    }
}
