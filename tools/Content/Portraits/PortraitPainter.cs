using System.Collections.Concurrent;
using System.Numerics;
using Content.People;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Story;
using SkiaSharp;

namespace Content.Portraits;

/// <summary>Paints people straight from their sources, posed and skinned by the engine, without a window.</summary>
sealed class PortraitPainter(string root)
{
    /// <summary>Pieces are painted this much larger than they are shown, since the mesh resamples them.</summary>
    const float Oversampling = 1.3f;

    readonly Recoloring recoloring = new(root);
    readonly ConcurrentDictionary<CharacterGender, Lazy<FigureSource>> figures = [];
    readonly ConcurrentDictionary<(Piece, float Density), Lazy<SKImage>> images = [];

    public FigureSource Figure(CharacterGender gender) => figures.GetOrAdd(gender, _ => new(() => new FigureSource(root, gender))).Value;

    /// <summary>Paints a view, which is given in the figure's units from the floor beneath the feet, y down.</summary>
    /// <exception cref="FormatException">A skin or the animation is unknown.</exception>
    public SKImage Portray(Sitter sitter, SKRect view, SKSizeI size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Scale(size.Width / view.Width);
        surface.Canvas.Translate(-view.Left, -view.Top);
        Paint(surface.Canvas, sitter);
        return surface.Snapshot();
    }

    void Paint(SKCanvas canvas, Sitter sitter)
    {
        var figure = Figure(sitter.Look.gender);
        var skeleton = Pose(figure, sitter);
        var density = MathF.Abs(canvas.TotalMatrix.ScaleY) * Oversampling;
        foreach (var slot in skeleton.VisibleSlots(new int[skeleton.pose.attachments.Length]))
            foreach (var attachment in skeleton.AttachmentsOf(slot))
                if (attachment.Mesh is { } mesh)
                {
                    var piece = figure.Pieces.First(piece => piece.Path == attachment.Record.sprite);
                    var image = images.GetOrAdd((piece, density), _ => new(() => SKImage.FromBitmap(piece.Paint(density)))).Value;
                    using var colors = recoloring.FilterFor(sitter.Look, attachment.Record.zone);
                    PaintMesh(canvas, mesh, skeleton, image, colors, skeleton.pose.colors[slot]);
                }
    }

    static Skeleton Pose(FigureSource figure, Sitter sitter)
    {
        var data = new SkeletonData(figure.ToRecord(sitter.Skins.Contains));
        var skeleton = new Skeleton(data) { Skin = new Skin("portrait") };
        foreach (var name in sitter.Skins)
            skeleton.Skin.Add(data.FindSkin(name) ?? throw new FormatException($"a skin of {figure.Path} instead of '{name}'"));

        var animation = data.FindAnimation(sitter.Animation) ?? throw new FormatException($"an animation instead of '{sitter.Animation}'");
        animation.AddTo(skeleton.pose, sitter.Time, 1);
        skeleton.UpdateBones();
        return skeleton;
    }

    static void PaintMesh(SKCanvas canvas, WeightedMesh weighted, Skeleton skeleton, SKImage image, SKColorFilter colors, Color32 tint)
    {
        var mesh = new Mesh();
        weighted.AddTo(mesh, skeleton, new Rect(Vector2.Zero, new Vector2(image.Width, image.Height)));
        var meshVertices = mesh.Vertices.ToArray();
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles,
            [.. meshVertices.Select(vertex => new SKPoint(vertex.position.X, -vertex.position.Y))],
            [.. meshVertices.Select(vertex => (SKPoint)vertex.texel)],
            [.. meshVertices.Select(_ => new SKColor(tint.r, tint.g, tint.b))],
            [.. mesh.Indices.ToArray().Select(index => (ushort)index)]);
        using var texture = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
        using var colored = texture.WithColorFilter(colors);
        using var paint = new SKPaint { Shader = colored };
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
    }
}
