using System.Numerics;

namespace Engine.Drawing;

/// <summary>
/// Base of everything drawn, in the world or in a canvas. It builds its mesh on demand and caches it, so that moving and tinting
/// need no rebuild.
/// </summary>
public abstract class Visual : Component
{
    internal ClipRectangle? clip;
    internal (int, int) clipStamp;

    Mesh? mesh;
    bool isStale = true;

    [Stored] Color color = Color.White;
    [Stored] Material? material;
    [Stored] MaterialValues? values;
    [Stored] float glow;

    /// <summary>The tint. Channels may exceed 1; alpha is clamped only for drawing.</summary>
    public Color Color
    {
        get => color;
        set => color = value;
    }

    public float Alpha
    {
        get => color.a;
        set => color.a = value;
    }

    /// <summary>Blends between normal (0) and additive (1) drawing.</summary>
    public float Glow
    {
        get => glow;
        set => glow = value;
    }

    /// <summary>The shared material; null draws with the plain effect.</summary>
    public Material? Material
    {
        get => material;
        set => material = value;
    }

    /// <summary>Per-renderer values, which override those of the material.</summary>
    public MaterialValues Values => values ??= new MaterialValues();

    /// <summary>The mesh, rebuilt if it is stale.</summary>
    internal virtual Mesh Shape
    {
        get
        {
            mesh ??= new Mesh();
            if (isStale)
            {
                isStale = false;
                mesh.Clear();
                BuildSafely(mesh);
            }

            return mesh;
        }
    }

    internal MaterialValues? OwnValues => values;

    /// <summary>The colour that the mesh is multiplied by.</summary>
    internal virtual Color Tint => color;

    /// <summary>Whether a clip rectangle hides what it draws at a point of the world.</summary>
    public bool IsClippedAt(Vector3 point)
    {
        for (var clip = ClipRectangles.Around(this); clip is not null; clip = clip.outer)
            if (clip.Hides(point))
                return true;

        return false;
    }

    /// <summary>The matrix from mesh space to world space; the identity for meshes built in world space.</summary>
    protected internal virtual Matrix4x4 Placement => Transform.World;

    /// <summary>Marks the mesh to be rebuilt before it is next drawn.</summary>
    protected void Rebuild() => isStale = true;

    /// <summary>Fills the empty mesh with the current shape.</summary>
    protected abstract void Build(Mesh mesh);

    /// <summary>An exception is logged and leaves the mesh empty, so that everything else is still drawn.</summary>
    void BuildSafely(Mesh mesh)
    {
        try
        {
            Build(mesh);
        }
        catch (Exception exception)
        {
            mesh.Clear();
            Log.Exception(exception, $"Building the shape of {this}", this);
        }
    }

    /// <summary>Sets a field that the shape depends on.</summary>
    protected void Reshape<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;

        field = value;
        Rebuild();
    }
}
