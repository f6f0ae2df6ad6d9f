using System.Numerics;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>Blurs what was drawn so far, for glass that lies over it.</summary>
sealed class BackdropPainter(RenderTargets targets, RenderTargetPool spares, TextureCache textures, EffectLibrary effects)
{
    const string Blur = "_Blur";

    readonly Material across = Along(Vector2.UnitX);
    readonly Material down = Along(Vector2.UnitY);

    /// <summary>The present picture, blurred by a radius in units.</summary>
    internal Texture2D Paint(float radius)
    {
        // A blurred picture needs few pixels: each step halves them, which blurs a little by itself.
        var source = targets.Current!;
        var picture = source;
        for (var i = 0; i < (radius < 24 ? 2 : 3); i++)
        {
            var half = spares.Get(Math.Max(1, picture.Width / 2), Math.Max(1, picture.Height / 2));
            targets.Fill(half, effects.Plain, new EffectInputs(textures, picture));
            picture = half;
        }

        var size = new Vector2(source.Width, source.Height) / Screen.Density;
        var other = spares.Get(picture.Width, picture.Height, 1);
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
