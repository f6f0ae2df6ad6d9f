using System.Numerics;
using Engine.Animation;
using Engine.Drawing;

namespace Engine.Particles;

/// <summary>A soft ribbon along the path that its object has just moved. It runs in scaled time.</summary>
public sealed class Trail : Renderer, IAnimated
{
    readonly record struct Point(Vector3 Position, float Age);

    /// <summary>The lifetime of a point, in seconds.</summary>
    public float time = 0.5f;

    /// <summary>The width at the head, in units.</summary>
    public float width = 30;

    /// <summary>Multiplies the width from the head (0) to the tail (1); null tapers to a point.</summary>
    public AnimationCurve? widthOverLength;

    /// <summary>The colours from head to tail; null fades out.</summary>
    public Gradient? colorOverLength;

    /// <summary>The fraction of the width that fades at the edges.</summary>
    public float softness = 0.5f;

    /// <summary>The minimum distance between two points.</summary>
    public float minimumDistance = 8;

    /// <summary>The points, oldest first. The last one follows the object until it is far enough from the one before.</summary>
    readonly List<Point> points = [];

    /// <summary>Whether there is nothing to draw.</summary>
    public bool IsEmpty => points.Count < 2;

    AnimationStage IAnimated.Stage => AnimationStage.Particles;

    /// <summary>Removes all points.</summary>
    public void Clear()
    {
        points.Clear();
        Rebuild();
    }

    void IAnimated.Animate(float deltaTime)
    {
        for (var i = 0; i < points.Count; i++)
            points[i] = points[i] with { Age = points[i].Age + deltaTime };

        var position = Transform.Position;
        if (points.Count == 0 || position != points[^1].Position)
            Extend(new Point(position, 0));
        Shorten();
        Rebuild();
    }

    protected internal override Matrix4x4 Placement => Matrix4x4.Identity;

    protected override void Build(Mesh mesh)
    {
        var length = 0f;
        for (var i = 1; i < points.Count; i++)
            length += Vector3.Distance(points[i - 1].Position, points[i].Position);
        if (length <= 0)
            return;

        var along = 0f;
        for (var i = points.Count - 1; i >= 0; i--)
        {
            if (i < points.Count - 1)
                along += Vector3.Distance(points[i].Position, points[i + 1].Position);
            AddCrossSection(mesh, i, along / length);
        }

        AddHead(mesh);
    }

    void Extend(Point point)
    {
        if (points.Count < 2 || Vector3.Distance(points[^2].Position, points[^1].Position) >= minimumDistance)
            points.Add(point);
        else
            points[^1] = point;
    }

    /// <summary>Drops expired points and interpolates the tail.</summary>
    void Shorten()
    {
        var old = 0;
        while (old < points.Count && points[old].Age >= time)
            old++;
        if (old == points.Count)
        {
            points.Clear();
            return;
        }

        if (old == 0)
            return;
        var last = points[old - 1];
        var next = points[old];
        points[old - 1] = new Point(Vector3.Lerp(last.Position, next.Position, (last.Age - time) / (last.Age - next.Age)), time);
        points.RemoveRange(0, old - 1);
    }

    /// <summary>Adds the four vertices of a cross-section and connects them to the previous one.</summary>
    void AddCrossSection(Mesh mesh, int index, float along)
    {
        var ahead = points[Math.Min(index + 1, points.Count - 1)].Position - points[Math.Max(index - 1, 0)].Position;
        var direction = new Vector2(ahead.X, ahead.Y);
        var aside = direction == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(new Vector2(-direction.Y, direction.X));
        var half = new Vector3(aside, 0) * (width / 2 * (widthOverLength?.Evaluate(along) ?? 1 - along));
        var color = colorOverLength?.At(along) ?? Color.White.WithAlpha(1 - along);

        var position = points[index].Position;
        var first = mesh.AddVertex(new Vertex(position - half, default, color.WithAlpha(0)));
        mesh.AddVertex(new Vertex(position - half * (1 - softness), default, color));
        mesh.AddVertex(new Vertex(position + half * (1 - softness), default, color));
        mesh.AddVertex(new Vertex(position + half, default, color.WithAlpha(0)));
        for (var i = first; first > 0 && i < first + 3; i++)
        {
            mesh.AddTriangle(i - 4, i - 3, i);
            mesh.AddTriangle(i - 3, i + 1, i);
        }
    }

    /// <summary>Adds the round cap at the head.</summary>
    void AddHead(Mesh mesh)
    {
        const int Pieces = 8;
        var position = points[^1].Position;
        var color = mesh.Vertices[1].color;
        var half = mesh.Vertices[0].position - position;
        var center = mesh.AddVertex(new Vertex(position, default, color));
        for (var i = 0; i <= Pieces; i++)
        {
            var aside = Vector3.Transform(half, Matrix4x4.CreateRotationZ(i * MathF.PI / Pieces));
            var inner = mesh.AddVertex(new Vertex(position + aside * (1 - softness), default, color));
            mesh.AddVertex(new Vertex(position + aside, default, color.WithAlpha(0)));
            if (i == 0)
                continue;

            mesh.AddTriangle(center, inner - 2, inner);
            mesh.AddTriangle(inner - 2, inner - 1, inner);
            mesh.AddTriangle(inner - 1, inner + 1, inner);
        }
    }

    private protected override void OnSwitched()
    {
        base.OnSwitched();
        Clear();
    }
}
