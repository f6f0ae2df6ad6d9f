using Engine;
using Engine.Interface;
using Modules.Story;
using Quenlith.Kit;
using Quenlith.Story;

namespace Quenlith;

/// <summary>Builds the text size popup: a sample line above a slider.</summary>
static class TextSettingsPopupScene
{
    [SceneBuilder(ScenesNames.UiPopups.TextSettingsPopupScene)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<TextSettingsPopup>("ui.settings.textsize", width: 900);
        popup.minScale = 0.75f;
        popup.numberOfSteps = 6;
        panel.AddFrame("Interface/well", 760, 340).AddText("ui.textsize.sample", StoryLayout.BubbleFontSize).Stretched(30).FollowingTextScale();

        var line = panel.AddGroup("scale").Sized(760, 130);
        line.AddText("ui.textsize.letter", TextSize.Small).Sized(80, 100).At(-350, 0);
        line.AddText("ui.textsize.letter", TextSize.Display).Sized(100, 130).At(340, 0);
        popup.slider = line.AddGroup("slider").Sized(500, 130).At(-20, 0).Add<TouchArea>().Add<Slider>();
        popup.slider.IsWhole = true;
        var track = popup.slider.AddFrame("Interface/sliderTrack", 500, 36);
        popup.slider.fill = track.AddFrame("Interface/sliderFill", 0, 0).Stretched().Rect();
        popup.slider.knob = track.AddPicture("Interface/sliderKnob").Sized(120, 120).CatchingTouches().Rect();
    }
}
