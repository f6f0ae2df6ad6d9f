namespace Engine.Tweens;

/// <summary>
/// Tweens, waits and calls, one after the other or side by side. Steps of one moment go in the order in which they were
/// added. Each call is made once a loop, on the way forwards, however the sequence is eased.
/// </summary>
public sealed partial class Sequence : Tween
{
    /// <summary>Where the step that was appended last starts.</summary>
    double joint;

    /// <summary>Adds a tween that starts when everything before has ended; none adds nothing.</summary>
    public Sequence Append(Tween? tween) => Add(tween, length);

    /// <summary>Adds a tween that starts together with the step that was appended last; none adds nothing.</summary>
    public Sequence Join(Tween? tween) => Add(tween, joint);

    public Sequence Wait(float seconds)
    {
        joint = length;
        return Lengthen(length + Math.Max(seconds, 0));
    }

    /// <summary>Adds a call that is made when everything before has ended.</summary>
    public Sequence Call(Action call)
    {
        joint = length;
        steps.Add(new Step(length, null, call));
        return Lengthen(length);
    }

    Sequence Add(Tween? tween, double start)
    {
        if (tween is not { IsActive: true, owner: null })
            return this;

        tween.Join(this);
        joint = start;
        steps.Add(new Step(start, tween, null));
        return Lengthen(start + tween.Total);
    }

    Sequence Lengthen(double end)
    {
        if (!IsActive)
            Log.Error($"{this} is over; what was added to it never runs.");
        if (HasEase && position > 0)
            easedFrom = (PassAt(clock).Position - Delay, position);

        length = Math.Max(length, end);
        return this;
    }
}
