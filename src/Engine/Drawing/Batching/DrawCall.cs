namespace Engine.Drawing;

/// <summary>A run of triangles that is drawn at once. No material draws the plain picture, no texture is white.</summary>
public readonly record struct DrawCall(Material? Material, MaterialValues? OwnValues, Texture? Texture, int FirstIndex, int IndexCount)
{
    /// <summary>Whether both have the same texture and material values, so that they can be batched.</summary>
    internal bool CanBatch(Material? material, MaterialValues? ownValues, Texture? texture) =>
        Texture == texture
        && (Material == material
            || Material?.Effect == material?.Effect && MaterialValues.AreSame(Material?.Values, material?.Values))
        && MaterialValues.AreEquivalent(OwnValues, ownValues, material);
}
