using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;

namespace Quenlith;

/// <summary>A busy indicator of sliding dots. It runs in real time, since the popups that show it pause the game.</summary>
public class ButtonWaiter : Component
{
    public List<Image> dots = [];

    /// <summary>Maps the elapsed fraction of a pass to the fraction of the distance.</summary>
    public AnimationCurve curve = AnimationCurve.Linear();

    /// <summary>Seconds from the start of one dot to that of the next.</summary>
    public float delay = 1;

    /// <summary>The distance that a dot travels.</summary>
    public float width = 10;

    /// <summary>Seconds of one pass.</summary>
    public float animationTime = 3;

    /// <summary>Degrees that a dot rotates in one pass.</summary>
    public float rotation;

    float[] timers = [];
    int index;
    float delayAcc;

    protected override void OnStarted()
    {
        index = 0;
        delayAcc = 0;
        timers = new float[dots.Count];
        foreach (var dot in dots)
        {
            dot.Transform.LocalPosition = new Vector3(-width / 2, 0, 0);
            dot.Transform.LocalRotation = Quaternion.Identity;
            dot.Alpha = 0;
        }
    }

    protected override void OnFrame(float deltaTime)
    {
        StartNext(Time.RealDelta);
        for (var i = 0; i < index; i++)
        {
            timers[i] += Time.RealDelta;
            Place(dots[i], curve.Evaluate(timers[i] / animationTime));
            while (timers[i] >= animationTime)
                timers[i] -= animationTime;
        }
    }

    void StartNext(float deltaTime)
    {
        if (index >= dots.Count)
            return;

        delayAcc -= deltaTime;
        if (delayAcc > 0)
            return;

        delayAcc += delay;
        index++;
    }

    /// <summary>A dot fades in over the first half of its pass and out over the second.</summary>
    void Place(Image dot, float progress)
    {
        var fraction = Math.Clamp(progress, 0, 1);
        dot.Transform.LocalPosition = new Vector3((fraction - 0.5f) * width, 0, 0);
        dot.Alpha = 1 - MathF.Abs(2 * fraction - 1);
        if (!Floats.AreNearlyEqual(rotation, 0))
            dot.Transform.LocalAngle = rotation * fraction;
    }
}
