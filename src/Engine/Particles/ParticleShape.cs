using System.Numerics;
using Engine.Drawing;

namespace Engine.Particles;

/// <summary>Builds the quad of a particle.</summary>
static class ParticleShape
{
    internal static void Add(Mesh mesh, in Particle particle, float growth, Color tint)
    {
        var quad = Rect.Around(Vector2.Zero, Vector2.One);
        var texels = new Rect(Vector2.Zero, Vector2.One);
        if (particle.sprite is { } sprite)
        {
            var scale = 1 / MathF.Max(sprite.Size.X, sprite.Size.Y);
            var pivot = sprite.Pivot * sprite.Size;
            quad = new Rect((sprite.Drawn.Min - pivot) * scale, (sprite.Drawn.Max - pivot) * scale);
            texels = sprite.Texels;
        }

        mesh.Use(particle.sprite?.Texture);
        mesh.AddQuad(quad, texels, particle.color * tint);

        var (sin, cos) = MathF.SinCos(particle.angle * MathF.PI / 180);
        var size = particle.size * growth;
        var width = size * (particle.flutterRate == 0 ? 1 : MathF.Cos(particle.flutter * MathF.Tau));
        foreach (ref var vertex in mesh.Vertices[^4..])
        {
            var x = vertex.position.X * width;
            var y = vertex.position.Y * size;
            vertex.position = particle.position + new Vector3(x * cos - y * sin, x * sin + y * cos, 0);
        }
    }
}
