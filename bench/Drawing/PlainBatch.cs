using System.Runtime.InteropServices;
using Engine.Drawing;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench.Drawing;

/// <summary>Draws the quads of a finished draw list with MonoGame's SpriteBatch, as a baseline.</summary>
sealed class PlainBatch : IDisposable
{
    readonly record struct Quad(Texture2D Texture, Vector2 Position, Rectangle Source, Vector2 Scale, Microsoft.Xna.Framework.Color Color);

    readonly SpriteBatch batch;
    readonly List<Quad> quads = [];

    readonly RenderTarget2D target;

    internal PlainBatch(RenderTarget2D target, DrawList list, Func<Engine.Drawing.Texture?, Texture2D> find)
    {
        this.target = target;
        batch = new SpriteBatch(target.GraphicsDevice);
        var scale = (float)target.Width / Screen.Width;
        var vertices = list.Vertices.AsSpan();
        foreach (var call in list.Calls)
        {
            var texture = find(call.Texture);
            var indices = list.Indices.AsSpan(call.FirstIndex, call.IndexCount);
            for (var i = 0; i < indices.Length; i += 6)
                quads.Add(Read(vertices[indices[i]], vertices[indices[i + 2]], texture, scale));
        }
    }

    internal int Count => quads.Count;

    internal void Draw()
    {
        var device = target.GraphicsDevice;
        device.SetRenderTarget(target);
        device.Clear(Microsoft.Xna.Framework.Color.Black);
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend);
        foreach (ref readonly var quad in CollectionsMarshal.AsSpan(quads))
            batch.Draw(quad.Texture, quad.Position, quad.Source, quad.Color, 0, Vector2.Zero, quad.Scale, SpriteEffects.None, 0);
        batch.End();
        device.SetRenderTarget(null);
    }

    public void Dispose() => batch.Dispose();

    static Quad Read(in Vertex lower, in Vertex upper, Texture2D texture, float scale)
    {
        var source = new Rectangle((int)(lower.texel.X * texture.Width), (int)(upper.texel.Y * texture.Height),
            Math.Max(1, (int)((upper.texel.X - lower.texel.X) * texture.Width)),
            Math.Max(1, (int)((lower.texel.Y - upper.texel.Y) * texture.Height)));
        var size = new Vector2(upper.position.X - lower.position.X, upper.position.Y - lower.position.Y) * scale;
        var position = new Vector2(lower.position.X + Screen.Width / 2, Screen.Height / 2 - upper.position.Y) * scale;
        return new Quad(texture, position, source, size / new Vector2(source.Width, source.Height), Microsoft.Xna.Framework.Color.White);
    }
}
