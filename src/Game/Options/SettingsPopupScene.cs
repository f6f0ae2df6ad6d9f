using Engine;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the settings popup: four switches above its buttons.</summary>
static class SettingsPopupScene
{
    [SceneBuilder(ScenesNames.UiPopups.SettingsPopupScene)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<SettingsPopup>("ui.settings.title");
        popup.musicButton = panel.AddSwitch("iconMusicOn", "ui.settings.music");
        popup.soundButton = panel.AddSwitch("iconSoundOn", "ui.settings.sound");
        popup.notifyButton = panel.AddSwitch("iconBellOn", "ui.settings.reminders");
        popup.vibrationButton = panel.AddSwitch("iconVibration", "ui.settings.vibration");
        popup.vibrationButtonSfxPath = Sounds.Switch;
        popup.textSizeButton = panel.AddButton(ButtonColor.Cream, "ui.settings.textsize", 480);
        popup.textSizeButtonSfxPath = Sounds.Click;
        popup.aboutButton = panel.AddButton(ButtonColor.Cream, "ui.settings.about", 480);
        popup.quitButton = panel.AddButton(ButtonColor.Raspberry, "ui.settings.quit", 480);
        popup.quitLabel = popup.quitButton.Owner.FindInChildren<LocalizedLabel>(withInactive: true);
        popup.musicButtonSfxPath = Sounds.Switch;
        popup.soundButtonSfxPath = Sounds.Switch;
        popup.notifyButtonSfxPath = Sounds.Switch;
        popup.aboutButtonSfxPath = Sounds.Click;
        popup.quitButtonSfxPath = Sounds.Click;
    }
}
