using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>Pictures for steps in between, kept for the next frame.</summary>
sealed class RenderTargetPool(RenderTargets targets)
{
    readonly Dictionary<(int Width, int Height, int Number), RenderTarget2D> spares = [];

    internal long Bytes => spares.Values.Sum(RenderTargets.BytesOf);

    /// <summary>A picture of that size; different numbers give different ones.</summary>
    internal RenderTarget2D Get(int width, int height, int number = 0)
    {
        if (!spares.TryGetValue((width, height, number), out var spare))
            spares.Add((width, height, number), spare = targets.New(width, height));
        return spare;
    }

    internal void Clear()
    {
        foreach (var spare in spares.Values)
            spare.Dispose();
        spares.Clear();
    }
}
