namespace Engine.Drawing;

/// <summary>Draws a custom mesh in a canvas, at the object's position.</summary>
public sealed class MeshGraphic : Graphic
{
    /// <summary>May be changed in place at any time.</summary>
    [field: Stored]
    public Mesh? Mesh { get; set; }

    internal override Mesh Shape => Mesh ?? base.Shape;

    protected override void Build(Mesh mesh) { }
}
