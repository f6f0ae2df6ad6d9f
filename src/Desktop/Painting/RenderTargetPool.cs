using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>Temporary render targets, which are freed after a second without use.</summary>
sealed class RenderTargetPool(RenderTargets targets)
{
    const int MaxIdleFrames = 60;

    readonly Dictionary<(int Width, int Height, int Number), (RenderTarget2D Target, int LastUsed)> spares = [];
    int frame;

    /// <summary>A render target of that size; different numbers return different targets.</summary>
    internal RenderTarget2D Get(int width, int height, int number = 0)
    {
        var key = (width, height, number);
        var target = spares.TryGetValue(key, out var spare) ? spare.Target : targets.New(width, height);
        spares[key] = (target, frame);
        return target;
    }

    /// <summary>Begins a frame, and frees the targets that have been idle.</summary>
    internal void Sweep()
    {
        frame++;
        foreach (var (key, spare) in spares)
            if (frame - spare.LastUsed > MaxIdleFrames && spares.Remove(key))
                spare.Target.Dispose();
    }

    internal void Clear()
    {
        foreach (var spare in spares.Values)
            spare.Target.Dispose();
        spares.Clear();
    }
}
