using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Bench.Drawing;

/// <summary>200 particles that fly in circles.</summary>
sealed class Sparks : Renderer
{
    protected override void OnFrame(float deltaTime) => Rebuild();

    protected override void Build(Mesh mesh)
    {
        var texture = Sprite.Named("Particles/dot").Texture;
        mesh.Use(texture);
        for (var i = 0; i < 200; i++)
        {
            var (sin, cos) = MathF.SinCos((float)Time.Now + i);
            mesh.AddQuad(Rect.Around(new Vector2(cos, sin) * (100 + 2 * i), new Vector2(32)), Rect.FromSize(0, 0, 0.2f, 0.2f), Color.White);
        }
    }
}
