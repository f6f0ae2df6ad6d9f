namespace Geometry;

/// <summary>How a <see cref="MeshBuilder"/> connects added vertices into triangles automatically.</summary>
public enum MeshBuilderAutoshape
{
    None = 0,
    TriangleStrip = 1,
}
