using System.Numerics;
using Engine.Animation;
using Engine.Drawing;

namespace Engine.Particles;

/// <summary>A soft ribbon along the path that its object has just moved. It runs in scaled time.</summary>
public sealed class Trail : Renderer, IAnimated
{
    readonly record struct Point(Vector3 Place, float Age);

    /// <summary>The lifetime of a point, in seconds.</summary>
    public float time = 0.5f;

    /// <summary>In units, at the object.</summary>
    public float width = 30;

    /// <summary>Multiplies the width from the object, 0, to the end, 1; without it the trail runs to a point.</summary>
    public AnimationCurve? widthOverLength;

    /// <summary>Colours from the object to the end; without them it fades out.</summary>
    public Gradient? colorOverLength;

    /// <summary>The share of the width that fades at the edges.</summary>
    public float softness = 0.5f;

    /// <summary>The minimum distance between two points.</summary>
    public float minimumDistance = 8;

    /// <summary>Oldest first. The last is the object itself, and moves on until it is far enough from the one before.</summary>
    readonly List<Point> points = [];

    /// <summary>Nothing of it is left.</summary>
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

        var place = Transform.Position;
        if (points.Count == 0 || place != points[^1].Place)
            Extend(new Point(place, 0));
        Shorten();
        Rebuild();
    }

    protected internal override Matrix4x4 Placement => Matrix4x4.Identity;

    protected override void Build(Mesh mesh)
    {
        var length = 0f;
        for (var i = 1; i < points.Count; i++)
            length += Vector3.Distance(points[i - 1].Place, points[i].Place);
        if (length <= 0)
            return;

        var way = 0f;
        for (var i = points.Count - 1; i >= 0; i--)
        {
            if (i < points.Count - 1)
                way += Vector3.Distance(points[i].Place, points[i + 1].Place);
            AddAcross(mesh, i, way / length);
        }

        AddHead(mesh);
    }

    void Extend(Point point)
    {
        if (points.Count < 2 || Vector3.Distance(points[^2].Place, points[^1].Place) >= minimumDistance)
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
        points[old - 1] = new Point(Vector3.Lerp(last.Place, next.Place, (last.Age - time) / (last.Age - next.Age)), time);
        points.RemoveRange(0, old - 1);
    }

    /// <summary>Adds the four corners of a cut through the trail, and joins them to the ones before.</summary>
    void AddAcross(Mesh mesh, int index, float way)
    {
        var ahead = points[Math.Min(index + 1, points.Count - 1)].Place - points[Math.Max(index - 1, 0)].Place;
        var direction = new Vector2(ahead.X, ahead.Y);
        var aside = direction == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(new Vector2(-direction.Y, direction.X));
        var half = new Vector3(aside, 0) * (width / 2 * (widthOverLength?.Evaluate(way) ?? 1 - way));
        var color = colorOverLength?.At(way) ?? Color.White.WithAlpha(1 - way);

        var place = points[index].Place;
        var first = mesh.AddVertex(new Vertex(place - half, default, color.WithAlpha(0)));
        mesh.AddVertex(new Vertex(place - half * (1 - softness), default, color));
        mesh.AddVertex(new Vertex(place + half * (1 - softness), default, color));
        mesh.AddVertex(new Vertex(place + half, default, color.WithAlpha(0)));
        for (var i = first; first > 0 && i < first + 3; i++)
        {
            mesh.AddTriangle(i - 4, i - 3, i);
            mesh.AddTriangle(i - 3, i + 1, i);
        }
    }

    /// <summary>Rounds off the beginning, from one side of the first cut to the other.</summary>
    void AddHead(Mesh mesh)
    {
        const int Pieces = 8;
        var place = points[^1].Place;
        var color = mesh.Vertices[1].color;
        var half = mesh.Vertices[0].position - place;
        var center = mesh.AddVertex(new Vertex(place, default, color));
        for (var i = 0; i <= Pieces; i++)
        {
            var aside = Vector3.Transform(half, Matrix4x4.CreateRotationZ(i * MathF.PI / Pieces));
            var inner = mesh.AddVertex(new Vertex(place + aside * (1 - softness), default, color));
            mesh.AddVertex(new Vertex(place + aside, default, color.WithAlpha(0)));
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
