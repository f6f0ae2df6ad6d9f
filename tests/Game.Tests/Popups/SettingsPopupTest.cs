/*
 * Opens the settings popup from the menu's bar or directly and checks the pause, the quit callback
 * and the stored switches. Prepare lets the game start first, since popups need its screens. Popup
 * takes the first active popup at each use, so it can be read only while one is open.
 */
using Modules.Saving;

namespace Quenlith.Tests.Popups;

public class SettingsPopupTest : StartedGameTest
{
    static SettingsPopup Popup => (SettingsPopup)Ui.ActivePopups[0];

    protected override void Prepare()
    {
        base.Prepare();
        Pass(StartTime);
    }

    [Fact]
    public void TheBarOfTheMenuPausesTheGameForThemAndOffersNoWayOut()
    {
        var menu = (MenuScreen)Ui.ActiveScreens[0];
        Tap(menu.bottomBar.settingsButton!);
        Assert.Equal("time runs at 0", Unrest("MenuScreenScene", "SettingsPopupScene"));
        Assert.False(Popup.quitButton!.Owner.IsActiveSelf);

        Tap(Popup.closeButton!);
        Assert.Equal("", Unrest("MenuScreenScene"));
    }

    [Fact]
    public void WhoLeavesHearsOfItWhenThePopupHasGone()
    {
        var rest = "never left";
        // The callback counts the popups when it is called and not here, so the text tells whether
        // the popup had gone by then.
        Ui.ShowPopup("SettingsPopupScene", uiControlCallbacksInfo: new UiControlCallbacksInfo
        {
            afterShowCallback = popup => ((SettingsPopup)popup).quitCallback = () => rest = $"{Ui.ActivePopups.Count} popups left",
        });
        Pass(1);

        // After 0.1 seconds the popup is still on its way out, so the callback must not have run.
        Tap(Popup.quitButton!, 0.1f);
        Assert.Equal("never left", rest);
        Pass(1);
        Assert.Equal("0 popups left", rest);
    }

    [Fact]
    public void EachSwitchIsStoredAtOnce()
    {
        Ui.ShowPopup("SettingsPopupScene");
        Pass(1);
        (string Key, UiOnOffButon Switch)[] switches =
        [
            ("music_status", Popup.musicButton), ("sound_status", Popup.soundButton), ("is_enable_notification", Popup.notifyButton),
        ];

        // Each round is one tap, and the switches begin as on, so the states run off, on, off.
        foreach (var (key, toggle) in switches)
            foreach (var isOn in new[] { false, true, false })
            {
                Tap(toggle, 0.1f);
                // The default is the opposite of what is expected, so a key that was never stored
                // fails the test.
                Assert.Equal(isOn, CustomPlayerPrefs.GetBool(key, !isOn));
                Assert.Same(isOn ? toggle.onSprite : toggle.offSprite, toggle.buttonIcon!.Sprite);
            }
    }
}
