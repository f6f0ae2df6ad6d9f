namespace Geometry;

/// <summary>Which triangles a <see cref="MeshBuilder"/> makes by itself of the vertices that are added.</summary>
public enum MeshBuilderAutoshape
{
    None = 0,
    TriangleStrip = 1,
}
