namespace Engine.Tweens;

/// <summary>
/// Tweens, waits and calls, one after the other or side by side. Steps of one moment go in the order in which they were
/// added. Each call is made once a loop, on the way forwards, however the sequence is eased.
/// </summary>
public sealed partial class Sequence : Tween
{
    /// <summary>Where the step that was appended last starts.</summary>
    double joint;

    /// <summary>Adds a tween that starts when everything before has ended; null adds nothing.</summary>
    public Sequence Append(Tween? tween) => AddTween(tween, isJoined: false);

    /// <summary>Adds a tween that starts together with the step that was appended last; null adds nothing.</summary>
    public Sequence Join(Tween? tween) => AddTween(tween, isJoined: true);

    public Sequence Wait(float seconds) => Add(new Step { Pause = Math.Max(seconds, 0) });

    /// <summary>Adds a call that is made when everything before has ended.</summary>
    public Sequence Call(Action call) => Add(new Step { Call = call });

    Sequence AddTween(Tween? tween, bool isJoined)
    {
        if (tween is not { IsActive: true, owner: null })
            return this;

        tween.Join(this);
        return Add(new Step { Tween = tween, IsJoined = isJoined });
    }

    Sequence Add(Step step)
    {
        if (!IsActive || owner is not null && IsComplete)
            Log.Error($"Cannot add to {this}: it has ended, so the step never runs.");

        steps.Add(step);
        Place(step);
        OnLengthened();
        return this;
    }

    void Place(Step step)
    {
        step.Start = step.IsJoined ? joint : length;
        joint = step.Start;
        length = Math.Max(length, step.End);
    }

    /// <summary>An ease starts over for the rest of the way, and the sequence around this one makes room.</summary>
    void OnLengthened()
    {
        if (HasEase && aim.Position > 0)
            easedFrom = aim;
        if (!IsComplete)
            owner?.PlaceAllSteps();
    }

    void PlaceAllSteps()
    {
        length = 0;
        joint = 0;
        foreach (var step in steps)
            Place(step);
        OnLengthened();
    }
}
