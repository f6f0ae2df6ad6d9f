/*
 * Builds a settings bar in a scene of its own, slides its panel out and back and checks which
 * buttons answer at each stage. Build registers the scene, loads it and gives the bar its camera,
 * and the test then taps the buttons in the order of a player's visit.
 */
using Engine;
using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith.Tests.Popups;

public class SettingsBarTest : StartedGameTest
{
    [Fact]
    public void ItSlidesOutAndBackAndEachButtonAnswersOnce()
    {
        Pass(StartTime);
        var bar = Build();
        var left = 0;
        bar.quitCallback = () => left++;
        // Going off and on again must not attach the handlers twice. If it did, one tap would
        // raise left to 2 and switch the sound off and on again.
        bar.Owner.SetActive(false);
        bar.Owner.SetActive(true);

        // After 0.1 seconds the panel is still sliding, and the open button must be locked
        // already.
        Tap(bar.openButton, 0.1f);
        Assert.False(bar.openButton.IsInteractable);
        Pass(0.5f);
        Tap(bar.soundButton);
        Tap(bar.quitButton);
        Assert.Equal((true, 1), (AudioManager.Instance.MuteSfx, left));
        Assert.Same(bar.soundButton.offSprite, bar.soundButton.buttonIcon!.Sprite);

        Tap(bar.closeButton, 0.1f);
        // While the panel slides away it takes no more touches, and opening it again has to undo
        // that.
        Assert.Equal((false, false), (bar.closeButton.IsInteractable, bar.canvasGroup.BlocksTouches));
        Pass(0.5f);
        Tap(bar.openButton);
        Assert.Equal((true, true), (bar.closeButton.IsInteractable, bar.canvasGroup.BlocksTouches));
    }

    /// <summary>A bar that comes from the right edge.</summary>
    static SettingsBar Build()
    {
        // The scene's factory fills this in, so it is null until the scene has been loaded.
        SettingsBar bar = null!;
        Scenes.Register("level", () =>
        {
            bar = Roots.Add<SettingsBar>("level");
            bar.openButton = bar.AddButton(ButtonColor.Cream, "", 200).At(-400, 800);
            var panel = bar.AddArea("panel", Color.White).Sized(400, 900).At(300, 0);
            bar.canvasGroup = panel.Owner.Add<CanvasGroup>();
            panel.Sliding(bar, 800, 0);
            bar.soundButton = panel.AddSwitch("iconSoundOn", "", 300).At(0, 300);
            bar.musicButton = panel.AddSwitch("iconMusicOn", "", 300).At(0, 150);
            bar.notifyButton = panel.AddSwitch("iconBellOn", "", 300);
            bar.quitButton = panel.AddButton(ButtonColor.Cream, "", 200).At(0, -150);
            bar.closeButton = panel.AddButton(ButtonColor.Cream, "", 200).At(0, -300);
        });
        Scenes.Load("level");
        Pass(0.1f);
        bar.SetUiCamera(Ui.uiCamera, "UI", 10);
        return bar;
    }
}
