using Modules.Saving;

namespace Quenlith.Services;

/// <summary>Haptic feedback by kind, as far as the player and the settings allow it.</summary>
public abstract class QzVibrationManager : QzAndroidJavaSingletone<QzVibrationManager>
{
    const string METHOD_PLAY_VIBRATION = "QzVibrationManagerPlayVibration";
    const string VIBRATION_KEY = GamePreferences.Vibration;

    /// <summary>The player's setting.</summary>
    public static bool IsVibrationEnabled
    {
        get => CustomPlayerPrefs.GetBool(VIBRATION_KEY, true);
        set => CustomPlayerPrefs.SetBool(VIBRATION_KEY, value, false);
    }

    public static bool IsAnyVibrationAvailable => true;

    /// <summary>Whether the platform has that kind built in. This one has none; presets take their place.</summary>
    public static bool IsVibrationAvailable(VibrationType type) => false;

    /// <summary>This platform needs no preparation.</summary>
    public static void Initialize() { }

    public static void PlayVibration(VibrationType type)
    {
        if (!IsVibrationEnabled || type == VibrationType.None || !QzVibrationSettings.Instance.IsVibrationOn())
            return;

        if (QzVibrationSettings.Instance.GetAndroidVibrationPreset(type) is { disabled: false } preset)
            CallStatic(METHOD_PLAY_VIBRATION, preset.milliseconds, preset.amplitude, preset.lowAmplitude);
    }
}
