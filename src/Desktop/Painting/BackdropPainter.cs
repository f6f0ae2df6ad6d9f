using System.Numerics;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>Blurs what has been drawn so far, for frosted-glass images on top of it.</summary>
sealed class BackdropPainter(RenderTargets targets, RenderTargetPool pool, TextureCache textures, EffectLibrary effects)
{
    const string Blur = "_Blur";

    readonly Material across = Along(Vector2.UnitX);
    readonly Material down = Along(Vector2.UnitY);

    /// <summary>The current render target, blurred by a radius in units.</summary>
    internal Texture2D Paint(float radius)
    {
        // Downsample first: a blurred picture needs few pixels, and each halving blurs a little by itself.
        var source = targets.Current!;
        var picture = source;
        for (var i = 0; i < (radius < 24 ? 2 : 3); i++)
        {
            var half = pool.Get(Math.Max(1, picture.Width / 2), Math.Max(1, picture.Height / 2));
            targets.Fill(half, effects.Plain, new EffectInputs(textures, picture));
            picture = half;
        }

        var size = new Vector2(source.Width, source.Height) / Screen.Density;
        var other = pool.Get(picture.Width, picture.Height, 1);
        Pass(picture, other, across, radius, size);
        Pass(other, picture, down, radius, size);
        return picture;
    }

    void Pass(Texture2D from, RenderTarget2D to, Material direction, float radius, Vector2 size)
    {
        direction.Values.Set(Blur, radius);
        targets.Fill(to, effects.Get(direction), new EffectInputs(textures, from) { Material = direction, PictureSize = size });
    }

    static Material Along(Vector2 direction)
    {
        var material = new Material("Blur");
        material.Values.Set("_BlurDirection", direction);
        return material;
    }
}
