using Modules.Saving;
using Quenlith.Services;

namespace Quenlith;

/// <summary>Binds one of the player's settings to the button that shows and toggles it.</summary>
sealed class SettingSwitch(UiOnOffButon button, string? sfxPath, Func<bool> read, Action<bool> write)
{
    bool isOn;

    internal static SettingSwitch ForSounds(UiOnOffButon button, string? sfxPath) =>
        new(button, sfxPath, static () => !AudioManager.Instance.MuteSfx, static isOn => AudioManager.Instance.MuteSfx = !isOn);

    internal static SettingSwitch ForMusic(UiOnOffButon button, string? sfxPath) =>
        new(button, sfxPath, static () => !AudioManager.Instance.MuteMusic, static isOn => AudioManager.Instance.MuteMusic = !isOn);

    internal static SettingSwitch ForReminders(UiOnOffButon button, string? sfxPath) => new(button, sfxPath,
        static () => NotificationManager.Instance.IsEnableNotification, static isOn => NotificationManager.Instance.IsEnableNotification = isOn);

    internal static SettingSwitch ForVibration(UiOnOffButon button, string? sfxPath) => new(button, sfxPath,
        static () => QzVibrationManager.IsVibrationEnabled, static isOn => CustomPlayerPrefs.SetBool(GamePreferences.Vibration, isOn, true));

    internal void Read()
    {
        isOn = read();
        button.SetState(isOn);
    }

    internal void Listen() => button.ButtonEvent += Toggle;

    internal void StopListening() => button.ButtonEvent -= Toggle;

    /// <summary>The click is played last, so it is heard when sounds were just switched on, and not when they were switched off.</summary>
    void Toggle()
    {
        isOn = !isOn;
        button.SetState(isOn);
        write(isOn);
        AudioManager.PlayIfNamed(sfxPath);
    }
}
