namespace Engine.Drawing;

/// <summary>Draws a mesh of one's own in the world, as it is each time.</summary>
public sealed class MeshRenderer : Renderer
{
    /// <summary>May be changed in place at any time.</summary>
    [field: Stored]
    public Mesh? Mesh { get; set; }

    internal override Mesh Shape => Mesh ?? base.Shape;

    protected override void Build(Mesh mesh) { }
}
