using Engine.Animation;

namespace Engine.Tweens;

/// <summary>
/// Something that runs by itself over time: a value on its way, or a <see cref="Sequence"/> of steps.
/// <para>
/// Making one runs nothing: it first moves in the next tween step, and reads its start value when it begins. Once it has
/// ended it is over for good, unless it is to be kept. When its target dies it is dropped without a call; inside a sequence
/// its time passes all the same.
/// </para>
/// </summary>
public abstract partial class Tween
{
    /// <summary>The number of loops that never ends. Inside a sequence it counts as one.</summary>
    public const int Endless = -1;

    const int MostExtensions = 1000;

    internal AnimationCurve? curve;
    internal Ease ease;
    internal int strokes = Easing.FlashStrokes;
    internal int loops = 1;
    internal LoopKind loopKind;
    internal bool isKept;
    internal bool isUnscaled;
    internal Action? whenUpdated;
    internal Action? whenDone;

    bool isOver;
    bool isReversed;

    protected Tween() => RunningTweens.Add(this);

    /// <summary>Anything that tells whose tween it is, compared with Equals.</summary>
    public object? Id { get; set; }

    /// <summary>What it moves, compared by identity.</summary>
    public object? Target { get; set; }

    /// <summary>Not yet over: it runs, waits or can be played again.</summary>
    public bool IsActive => !isOver && owner is not { IsActive: false };

    /// <summary>On its way, which includes the delay; false once it is complete, paused or rewound.</summary>
    public bool IsPlaying { get; private set; } = true;

    /// <summary>Stands at its end.</summary>
    public bool IsComplete { get; private set; }

    /// <summary>Seconds before it begins. A looping sequence waits before each loop, a single tween once.</summary>
    public float Delay
    {
        get;
        set
        {
            var rest = Math.Max(value, 0);
            if (clock > field)
                clock += rest - field;
            field = rest;
        }
    }

    /// <summary>Goes forwards from where it stands.</summary>
    public void Play()
    {
        isReversed = false;
        IsPlaying = IsActive && !IsComplete;
    }

    /// <summary>Goes back to its start from where it stands, without any calls.</summary>
    public void PlayBackwards()
    {
        if (!IsActive)
            return;

        isReversed = true;
        IsPlaying = clock > 0;
        IsComplete = isReported = false;
    }

    public void Pause() => IsPlaying = false;

    /// <summary>Puts the target back into its start state and waits there, with the whole delay still to come.</summary>
    public void Rewind()
    {
        if (!IsActive)
            return;

        Reset();
        IsPlaying = false;
        if (!HasDeadTarget)
            ShowStart();
    }

    /// <summary>
    /// Jumps to the end state and makes every call that is still to come, in order, before it returns. An endless tween ends
    /// with its present loop.
    /// </summary>
    public void Complete()
    {
        if (!IsActive || HasDeadTarget)
            return;

        if (loops == Endless && !IsComplete)
            lastLoop = PassAt(clock - Lead).Pass + 1;
        if (IsComplete)
            ShowEnd();
        else
            RunToEnd();
    }

    /// <summary>Ends it for good, where it stands or completed.</summary>
    public void Kill(bool complete = false)
    {
        if (complete && !IsComplete)
            Complete();
        if (complete)
            ReportEnd();
        isOver = true;
        IsPlaying = false;
    }

    public override string ToString()
    {
        var kind = this is Sequence ? "a sequence" : "a tween";
        return Target is null ? kind : $"{kind} of {Target}";
    }

    /// <summary>Calls on the way may append steps, which move the end on.</summary>
    void RunToEnd()
    {
        for (var round = 0; round < MostExtensions; round++)
        {
            var end = Total;
            MoveTo(end);
            if (!IsActive || IsComplete || Total <= end)
                return;
        }

        Log.Error($"Cannot complete {this}: its calls keep appending steps.");
    }
}
