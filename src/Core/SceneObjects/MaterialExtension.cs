using Engine.Drawing;

namespace Modules.SceneObjects;

/// <summary>Accesses a material's lightmap, which is stored under one of two names.</summary>
public static class MaterialExtension
{
    const string LIGHTMAP_KEY = "_Lightmap";
    const string AO_KEY = "_AO";

    public static bool IsAOMaterial(this Material mat) => mat.Values.Has(AO_KEY);

    public static Texture? GetLightmapTexture(this Material mat) => KeyOf(mat) is { } key ? mat.Values.GetTexture(key) : null;

    /// <summary>Does nothing to a material that has no such texture.</summary>
    public static void SetLightmapTexture(this Material mat, Texture? texture)
    {
        if (KeyOf(mat) is { } key)
            mat.Values.Set(key, texture);
    }

    static string? KeyOf(Material mat) => mat.Values.Has(LIGHTMAP_KEY) ? LIGHTMAP_KEY : mat.IsAOMaterial() ? AO_KEY : null;
}
