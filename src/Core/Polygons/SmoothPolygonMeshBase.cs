using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Modules.Polygons;

/// <summary>
/// Turns a polygon with holes into a mesh with rounded corners, at most once a frame and only after a change.
/// Only the first polygon is drawn. Outlines are held by reference, and their z is ignored.
/// </summary>
public abstract class SmoothPolygonMeshBase : Component
{
    public const bool DefaultReshaperEnabled = false;
    public const float DefaultReshaperThreshold = 20;
    public const float DefaultPadding = 3;
    public const int DefaultSmoothSegmentsLimit = 20;
    public const float DefaultSmoothSegmentLength = 1;

    const int MinPoints = 3;
    const int MaxSegments = 100;
    const float ShortestSegment = 0.1f;

    public MeshGraphic renderer = null!;

    [Stored] List<Vector3[]> polygons = [];
    [Stored] List<Vector3[]> holes = [];
    [Stored] bool dirty;

    /// <summary>Whether edges shorter than <see cref="ReshaperThreshold"/> are collapsed before the corners are rounded.</summary>
    [field: Stored]
    public bool ReshaperEnabled { get; set => Change(ref field, value); } = DefaultReshaperEnabled;

    [field: Stored]
    public float ReshaperThreshold { get; set => Change(ref field, value); } = DefaultReshaperThreshold;

    /// <summary>Moves the edges: a clockwise hole grows by it, and a clockwise polygon shrinks.</summary>
    [field: Stored]
    public float Padding { get; set => Change(ref field, value); } = DefaultPadding;

    /// <summary>The maximum number of segments per corner.</summary>
    [field: Stored]
    public int SmoothSegmentsLimit { get; set => Change(ref field, Math.Clamp(value, 1, MaxSegments)); } = DefaultSmoothSegmentsLimit;

    [field: Stored]
    public float SmoothSegmentLength { get; set => Change(ref field, Math.Max(value, ShortestSegment)); } = DefaultSmoothSegmentLength;

    protected Mesh Mesh => field ??= new Mesh();

    /// <summary>The reshaped outlines to draw: the first polygon, then its holes.</summary>
    protected IEnumerable<(Vector3[] Points, bool IsHole)> Outlines => polygons.Count == 0
        ? []
        : holes.Select(hole => (Reshape(hole), true)).Prepend((Reshape(polygons[0]), false));

    public void AddPolygon(Vector3[]? polygonVertices) => AddOutline(polygons, polygonVertices, "Failed to add polygon");

    public void AddHole(Vector3[]? polygonVertices) => AddOutline(holes, polygonVertices, "Failed to add hole polygon");

    public void RemoveAllPolygons()
    {
        polygons.Clear();
        dirty = true;
    }

    public void RemoveAllHoles()
    {
        holes.Clear();
        dirty = true;
    }

    public void Clear()
    {
        RemoveAllPolygons();
        RemoveAllHoles();
    }

    /// <summary>Rebuilds now instead of in the next frame. After a failure nothing is shown, and the next frame tries again.</summary>
    public void UpdateView(bool force)
    {
        if (!dirty && !force)
            return;

        renderer.Mesh = null;
        RebuildMesh();
        renderer.Mesh = Mesh;
        dirty = false;
        onAfaterRebuildMesh();
    }

    /// <summary>Restores the settings of the rounding and switches the reshaper off.</summary>
    public virtual void RefreshSmoothToDefault()
    {
        Padding = DefaultPadding;
        SmoothSegmentsLimit = DefaultSmoothSegmentsLimit;
        SmoothSegmentLength = DefaultSmoothSegmentLength;
        ReshaperEnabled = DefaultReshaperEnabled;
    }

    /// <summary>Refills <see cref="Mesh"/> from the <see cref="Outlines"/>.</summary>
    protected abstract void RebuildMesh();

    protected virtual void onAfaterRebuildMesh() { }

    // After the frame, so that what a frame's routines and tweens change is drawn in that frame.
    protected override void OnAfterFrame(float deltaTime) => UpdateView(force: false);

    protected override void OnDestroyed()
    {
        renderer.Mesh = null;
        Mesh.Destroy();
    }

    protected float PaddingOf(bool isHole) => isHole ? -Padding : Padding;

    protected int SegmentsOf(Corner corner, float radius) =>
        Math.Clamp((int)MathF.Ceiling(2 * corner.HalfAngle * radius / SmoothSegmentLength), 1, SmoothSegmentsLimit);

    protected Vector2[] PointsOf(Corner corner, Arc arc) => arc.Points(SegmentsOf(corner, arc.Radius));

    /// <summary>The tangent arc of a corner; margin and padding widen it where the drawn area bulges.</summary>
    protected Arc MarginArcOf(Corner corner, bool isHole, float reach, float margin)
    {
        var isOutward = corner.Turn == (isHole ? -1 : 1);
        return corner.TangentArc(PaddingOf(isHole), reach, isOutward ? margin + Padding : 0);
    }

    /// <summary>Writes a setting that the mesh depends on.</summary>
    protected void Change<T>(ref T setting, T value)
    {
        dirty |= !EqualityComparer<T>.Default.Equals(setting, value);
        setting = value;
    }

    Vector3[] Reshape(Vector3[] outline) => ReshaperEnabled ? Reshaper.ReshapePolygon(outline, ReshaperThreshold) : outline;

    void AddOutline(List<Vector3[]> outlines, Vector3[]? points, string error)
    {
        if (points is not { Length: >= MinPoints })
        {
            Log.Error(error);
            return;
        }

        outlines.Add(points);
        dirty = true;
    }
}
