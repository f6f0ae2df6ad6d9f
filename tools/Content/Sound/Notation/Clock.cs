namespace Content.Sound.Notation;

/// <summary>Converts beats to seconds. Sound files set the public fields by name.</summary>
public sealed class Clock
{
    /// <summary>Beats per minute, and beats per bar.</summary>
    public double tempo = 100;
    public double beats = 4;

    /// <summary>Where in a beat its second half begins: 0.5 even, 0.66 a shuffle.</summary>
    public double swing = 0.5;

    readonly List<(double from, double to, double pace)> slowings = [];

    /// <summary>Adds a ritardando: eases the tempo down to a fraction between two beats, after which it is restored.</summary>
    public void Slow(double from, double to, double pace) => slowings.Add((from, to, pace));

    public double Seconds(double beat)
    {
        var whole = Math.Floor(beat + 1e-6);
        var part = beat - whole;
        var swung = part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing);
        return (whole + swung + slowings.Sum(slowing => Lost(slowing, whole + swung))) * 60 / tempo;
    }

    /// <summary>1 on the first beat of a bar, less on the others, 0 between them.</summary>
    public double Weight(double beat)
    {
        var inBar = beat % beats;
        if (Math.Abs(inBar - Math.Round(inBar)) > 1e-6)
            return 0;
        return Math.Round(inBar) == 0 ? 1 : Math.Round(inBar * 2) == beats ? 0.7 : 0.4;
    }

    /// <summary>The delay, in beats, that a ritardando has accumulated at a beat.</summary>
    static double Lost((double from, double to, double pace) slowing, double beat)
    {
        var length = slowing.to - slowing.from;
        var progress = Math.Clamp((beat - slowing.from) / length, 0, 1);
        var slower = 1 - slowing.pace;
        return length * (-Math.Log(1 - slower * progress) / slower - progress);
    }
}
