/*
 * Holds the vibration presets as an editable list and serves them from a dictionary keyed by kind.
 * The dictionary is built from the list on the first look-up and then kept. QzVibrationManager
 * reads the master switch first and then the preset, whose duration and amplitude it sends to the
 * platform.
 */
using Modules.Singletons;

namespace Quenlith.Services;

/// <summary>The build's master switch for vibration, and the preset of each kind.</summary>
public sealed class QzVibrationSettings : ScriptableSingleton<QzVibrationSettings>
{
    /// <summary>
    /// Works together with the player's own setting: vibration plays only when both are on.
    /// </summary>
    public bool isVibrationOn = true;

    /// <summary>After the first look-up, a change takes effect only through <see cref="SetDefaultAndroidPresets"/>.</summary>
    public List<AndroidVibrationPreset> vibrationSettingsList =
    [
        new(VibrationType.Pop, milliseconds: 15, amplitude: 10, lowAmplitude: true),
        new(VibrationType.Peek, milliseconds: 15, amplitude: 10, lowAmplitude: true),
        new(VibrationType.NotificationError, milliseconds: 15, amplitude: 20, lowAmplitude: true),
        new(VibrationType.NotificationSuccess, milliseconds: 15, amplitude: 20, lowAmplitude: true),
        new(VibrationType.NotificationWarning, milliseconds: 15, amplitude: 20, lowAmplitude: true),
        new(VibrationType.ImpactLight, milliseconds: 10, amplitude: 25, lowAmplitude: true),
        new(VibrationType.ImpactMedium, milliseconds: 15, amplitude: 100, lowAmplitude: false),
        new(VibrationType.ImpactHeavy, milliseconds: 35, amplitude: 200, lowAmplitude: false),
        new(VibrationType.Selection, milliseconds: 15, amplitude: 15, lowAmplitude: true),
        new(VibrationType.Failed, milliseconds: 150, amplitude: 70, lowAmplitude: false),
        new(VibrationType.Cancel, milliseconds: 50, amplitude: 70, lowAmplitude: false),
        new(VibrationType.TryAgain, milliseconds: 150, amplitude: 50, lowAmplitude: false),
        new(VibrationType.Standard, milliseconds: 150, amplitude: 50, lowAmplitude: false),
        new(VibrationType.Alert, milliseconds: 150, amplitude: 50, lowAmplitude: false),
    ];

    Dictionary<VibrationType, AndroidVibrationPreset>? defaultAndroidPresets;

    public IReadOnlyDictionary<VibrationType, AndroidVibrationPreset> DefaultAndroidPresets => defaultAndroidPresets ??= BuildTable();

    public bool IsVibrationOn() => isVibrationOn;

    /// <summary>
    /// Throws KeyNotFoundException for a kind without an entry. The default list has none for
    /// VibrationType.None, which PlayVibration filters out beforehand. To silence a kind, keep its
    /// entry and set disabled, rather than removing it.
    /// </summary>
    public AndroidVibrationPreset GetAndroidVibrationPreset(VibrationType type) => DefaultAndroidPresets[type];

    /// <summary>
    /// Assigned only once the new table is complete, so if building it throws, the previous table
    /// stays in use.
    /// </summary>
    public void SetDefaultAndroidPresets() => defaultAndroidPresets = BuildTable();

    /// <summary>
    /// Each kind may appear once in the list, as ToDictionary throws on a duplicate key. The order
    /// of entries does not matter.
    /// </summary>
    Dictionary<VibrationType, AndroidVibrationPreset> BuildTable() => vibrationSettingsList.ToDictionary(preset => preset.type);
}
