using System.Numerics;

namespace Engine.Touch;

/// <summary>
/// Recognises a quick repetition of a tap that no longer finds what the first one has touched. It would otherwise press a button, or use
/// a tool, that has come up under the finger when a popup opened or closed.
/// </summary>
sealed class RepeatedTap
{
    /// <summary>Taps at most so far apart, in seconds and in pixels of the screen, count as one and its repetition.</summary>
    const float MostSeconds = 0.5f;
    const float MostDistance = 40;

    /// <summary>After so many seconds even a player who never pauses is listened to.</summary>
    const float LongestRefusal = 1.5f;

    Vector2 point;
    double time = double.NegativeInfinity;
    double lastTime = double.NegativeInfinity;

    /// <summary>The name only: the scene itself would stay in memory.</summary>
    string? scene;

    /// <summary>Whether the touch repeats the one that counted last, but hits another scene. Otherwise it counts itself.</summary>
    internal bool HasLostItsTarget(Contact contact)
    {
        var hit = contact.Hit?.Scene.Name;
        var now = Time.RealNow;
        var isRepeated = now - lastTime < MostSeconds && now - time < LongestRefusal && Vector2.Distance(point, contact.Start) < MostDistance;
        lastTime = now;
        if (isRepeated && hit != scene)
            return true;

        point = contact.Start;
        time = now;
        scene = hit;
        return false;
    }
}
