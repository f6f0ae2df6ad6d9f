namespace Engine.Drawing;

/// <summary>A batch of triangles. A null material draws with the plain effect, and a null texture is white.</summary>
public readonly record struct DrawCall(Material? Material, MaterialValues? OwnValues, Texture? Texture, int FirstIndex, int IndexCount)
{
    /// <summary>Whether both have the same texture and material values, so that they can be batched.</summary>
    internal bool CanBatch(Material? material, MaterialValues? ownValues, Texture? texture) =>
        Texture == texture
        && (Material == material
            || Material?.Effect == material?.Effect && MaterialValues.AreSame(Material?.Values, material?.Values))
        && MaterialValues.AreEquivalent(OwnValues, ownValues, material);
}
