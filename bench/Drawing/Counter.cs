using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Bench.Drawing;

/// <summary>Three figures with an outline, as quads of distance fields.</summary>
sealed class Counter : Graphic
{
    static readonly Texture fields = new(new Picture(256, 256));

    public Counter() => Material = new Material("Text");

    protected override void Build(Mesh mesh)
    {
        mesh.Use(fields);
        for (var layer = 0; layer < 2; layer++)
            for (var i = 0; i < 3; i++)
                mesh.AddQuad(Rect.FromSize(i * 30, 0, 30, 40), Rect.FromSize(i * 0.1f, 0, 0.1f, 0.2f), Color.White);
    }
}
