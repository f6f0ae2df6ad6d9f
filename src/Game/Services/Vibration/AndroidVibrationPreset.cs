namespace Quenlith.Services;

/// <summary>How long and how strongly the device vibrates for one kind of feedback. The amplitude goes up to 255.</summary>
public readonly record struct AndroidVibrationPreset(VibrationType type, long milliseconds, int amplitude, bool lowAmplitude, bool disabled = false);
