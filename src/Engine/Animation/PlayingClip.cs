using System.Reflection;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>A clip being played on an object.</summary>
sealed class PlayingClip
{
    readonly SceneObject target;
    readonly List<(Action<float> Set, AnimationCurve Values)> curves = [];
    double time;
    int nextEvent;

    internal PlayingClip(SceneObject target, AnimationClip clip)
    {
        this.target = target;
        Clip = clip;
        foreach (var curve in clip.curves)
        {
            var transform = curve.Target.Length == 0 ? target.Transform : target.Transform.FindChild(curve.Target);
            if (transform is not null && ClipProperty.Find(transform.Owner, curve.Property) is { } set)
                curves.Add((set, curve.Values));
            else
                Log.Error($"{clip} animates '{curve.Property}' of '{curve.Target}', which {target} does not have.");
        }
    }

    internal AnimationClip Clip { get; }

    /// <summary>Whether it was stopped or replaced. No further events fire after that.</summary>
    internal bool IsOver { get; set; }

    internal double Time
    {
        get => time;
        set
        {
            time = Math.Clamp(value, 0, Clip.Duration);
            nextEvent = 0;
            while (nextEvent < Clip.events.Count && Clip.events[nextEvent].time < time)
                nextEvent++;
        }
    }

    /// <summary>
    /// Advances and fires the events passed; none fire backwards. Returns the leftover seconds at the end of a clip that doesn't
    /// loop, otherwise null.
    /// </summary>
    internal double? Advance(double seconds)
    {
        while (true)
        {
            var isBackwards = seconds < 0;
            var end = isBackwards ? 0 : Clip.Duration;
            var isEnd = Math.Abs(seconds) >= Math.Abs(end - time) - GameLoop.Tolerance;
            var targetTime = isEnd ? end : time + seconds;
            var rest = Math.Max(Math.Abs(seconds) - Math.Abs(targetTime - time), 0);
            if (isBackwards)
                Time = targetTime;
            else if (!MoveTo(targetTime))
                return null;

            if (!isEnd || !Clip.Loops || Clip.Duration <= GameLoop.Tolerance)
            {
                Sample();
                return isEnd ? rest : null;
            }

            Time = isBackwards ? Clip.Duration : 0;
            seconds = isBackwards ? -rest : rest;
        }
    }

    /// <summary>Applies the curves' values at the current time.</summary>
    internal void Sample()
    {
        foreach (var (set, values) in curves)
            set(values.Evaluate((float)time));
    }

    /// <summary>Advances event by event. Returns false if a handler stopped the clip or changed its time.</summary>
    bool MoveTo(double targetTime)
    {
        while (nextEvent < Clip.events.Count && Clip.events[nextEvent] is var clipEvent && clipEvent.time <= targetTime + GameLoop.Tolerance)
        {
            time = Math.Max(time, clipEvent.time);
            var expectedNext = ++nextEvent;
            Sample();
            Call(clipEvent);
            if (IsOver || nextEvent != expectedNext || target.IsMarked())
                return false;
        }

        time = targetTime;
        return true;
    }

    void Call(ClipEventRecord clipEvent)
    {
        var hasReceiver = false;
        foreach (var component in target.Components.ToArray())
            foreach (var method in component.GetType().GetMethods())
                if (method.Name == clipEvent.method && method.GetParameters().Length <= 1)
                {
                    hasReceiver = true;
                    Invoke(component, method, clipEvent);
                }

        if (!hasReceiver)
            Log.Error($"{Clip} calls '{clipEvent.method}', but no component on {target} has that method.");
    }

    void Invoke(Component component, MethodInfo method, ClipEventRecord clipEvent)
    {
        try
        {
            object?[] values = method.GetParameters() is not [var parameter] ? []
                : parameter.ParameterType == typeof(string) ? [clipEvent.text]
                : [Convert.ChangeType(clipEvent.number, parameter.ParameterType)];
            method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, values, null);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"'{clipEvent.method}' of {component}, called by {Clip}");
        }
    }
}
