using System.Numerics;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>Interpolates the keyframes of skeleton timelines.</summary>
static class PoseKeys
{
    internal static Vector2 At(List<PoseKeyRecord> keys, float time, Vector2 rest)
    {
        if (keys.Count == 0)
            return rest;

        var index = IndexAt(keys, time);
        var from = keys[index];
        if (index == keys.Count - 1 || time <= from.time)
            return new Vector2(from.x, from.y);

        var to = keys[index + 1];
        var fraction = Share(from.ease, (time - from.time) / (to.time - from.time));
        return Vector2.Lerp(new Vector2(from.x, from.y), new Vector2(to.x, to.y), fraction);
    }

    internal static Color At(List<ColorKeyRecord> keys, float time)
    {
        var index = keys.Count - 1;
        while (index > 0 && keys[index].time > time)
            index--;
        var from = keys[index];
        var color = Attachment.ToColor(from.color);
        if (index == keys.Count - 1 || time <= from.time)
            return color;

        var to = keys[index + 1];
        return Color.Lerp(color, Attachment.ToColor(to.color), Share(from.ease, (time - from.time) / (to.time - from.time)));
    }

    internal static float Share(KeyEase ease, float fraction) => ease switch
    {
        KeyEase.Stepped => 0,
        KeyEase.Smooth => fraction * fraction * (3 - 2 * fraction),
        _ => fraction,
    };

    /// <summary>The last key that is not later than the time, else the first. Sampled motions have hundreds of keys.</summary>
    static int IndexAt(List<PoseKeyRecord> keys, float time)
    {
        var low = 0;
        var high = keys.Count - 1;
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            if (keys[middle].time > time)
                high = middle - 1;
            else
                low = middle;
        }
        return low;
    }
}
