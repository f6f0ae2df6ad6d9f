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

    /// <summary>Multiplies the whole. Parts beyond 1 are kept; alpha is held between 0 and 1 only while drawing.</summary>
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

    /// <summary>From 0, where it covers what lies behind, to 1, where it only adds its light.</summary>
    public float Glow
    {
        get => glow;
        set => glow = value;
    }

    /// <summary>The material, shared with others; null draws the plain picture.</summary>
    public Material? Material
    {
        get => material;
        set => material = value;
    }

    /// <summary>Per-renderer values, which override those of the material.</summary>
    public MaterialValues Values => values ??= new MaterialValues();

    /// <summary>The mesh as it is drawn, built anew if it is out of date.</summary>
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

    /// <summary>What the finished mesh is multiplied by.</summary>
    internal virtual Color Tint => color;

    /// <summary>Whether a clip rectangle hides what it draws at a point of the world.</summary>
    public bool IsClippedAt(Vector3 point)
    {
        for (var clip = ClipRectangles.Around(this); clip is not null; clip = clip.outer)
            if (clip.Hides(point))
                return true;

        return false;
    }

    /// <summary>From the mesh to the world. Particles that stay behind build theirs in the world itself.</summary>
    protected internal virtual Matrix4x4 Placement => Transform.World;

    /// <summary>Marks the mesh to be rebuilt before it is next drawn.</summary>
    protected void Rebuild() => isStale = true;

    /// <summary>Fills the mesh, which is empty, with the present shape.</summary>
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
