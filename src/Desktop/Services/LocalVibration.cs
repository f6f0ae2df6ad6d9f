using Engine;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The platform's side of <see cref="QzVibrationManager"/>. The window passes its strength on to a gamepad, if there is one.</summary>
sealed class LocalVibration : IPlatformClass
{
    const float FullAmplitude = 255;

    /// <summary>A shorter vibration could begin and end between two polls by the window.</summary>
    const double ShortestSeconds = 2 * GameLoop.StepSeconds;

    static readonly Static<(float Strength, double End)> latest = new(() => default);

    /// <summary>From 0 to 1.</summary>
    internal static float Strength => Time.RealNow <= latest.Value.End ? latest.Value.Strength : 0;

    public object? Call(string methodName, object?[] args)
    {
        if ((methodName, args) is not ("QzVibrationManagerPlayVibration", [long milliseconds, int amplitude, bool]))
            throw new MissingMethodException(nameof(QzVibrationManager), methodName);

        var seconds = TimeSpan.FromMilliseconds(milliseconds).TotalSeconds;
        latest.Value = (Math.Clamp(amplitude / FullAmplitude, 0, 1), Time.RealNow + Math.Max(seconds, ShortestSeconds));
        return null;
    }
}
