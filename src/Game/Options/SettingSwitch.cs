using Modules.Saving;
using Quenlith.Services;

namespace Quenlith;

/// <summary>One of the player's settings with the button that shows and turns it.</summary>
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

    internal void Read() => button.SetState(isOn = read());

    internal void Listen() => button.ButtonEvent += Turn;

    internal void StopListening() => button.ButtonEvent -= Turn;

    /// <summary>Its sound comes last: sounds that were just switched on are heard, others not.</summary>
    void Turn()
    {
        isOn = !isOn;
        button.SetState(isOn);
        write(isOn);
        AudioManager.PlayIfNamed(sfxPath);
    }
}
