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
            var place = curve.Target.Length == 0 ? target.Transform : target.Transform.FindChild(curve.Target);
            if (place is not null && ClipProperty.Find(place.Owner, curve.Property) is { } set)
                curves.Add((set, curve.Values));
            else
                Log.Error($"{clip} finds no '{curve.Property}' of '{curve.Target}' on {target}.");
        }
    }

    internal AnimationClip Clip { get; }

    /// <summary>It was stopped or replaced: an event that ends its own clip is the last.</summary>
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
            var isBack = seconds < 0;
            var end = isBack ? 0 : Clip.Duration;
            var isEnd = Math.Abs(seconds) >= Math.Abs(end - time) - GameLoop.Tolerance;
            var goal = isEnd ? end : time + seconds;
            var rest = Math.Max(Math.Abs(seconds) - Math.Abs(goal - time), 0);
            if (isBack)
                Time = goal;
            else if (!MoveTo(goal))
                return null;

            if (!isEnd || !Clip.Loops || Clip.Duration <= GameLoop.Tolerance)
            {
                Sample();
                return isEnd ? rest : null;
            }

            Time = isBack ? Clip.Duration : 0;
            seconds = isBack ? -rest : rest;
        }
    }

    /// <summary>Writes the values of the present moment.</summary>
    internal void Sample()
    {
        foreach (var (set, values) in curves)
            set(values.Evaluate((float)time));
    }

    /// <summary>Goes forwards from event to event; false when one of them has ended or moved the clip.</summary>
    bool MoveTo(double goal)
    {
        while (nextEvent < Clip.events.Count && Clip.events[nextEvent] is var clipEvent && clipEvent.time <= goal + GameLoop.Tolerance)
        {
            time = Math.Max(time, clipEvent.time);
            var present = ++nextEvent;
            Sample();
            Call(clipEvent);
            if (IsOver || nextEvent != present || target.IsMarked())
                return false;
        }

        time = goal;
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
