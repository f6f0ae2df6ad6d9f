using Engine;
using Engine.Drawing;
using Engine.Text;

namespace Modules.TextRendering;

/// <summary>Gives a label's renderer its material: the shared one of its font while it is plain and opaque, else one of its own.</summary>
sealed class TextLabelMaterials(MeshRenderer renderer)
{
    /// <summary>Lets the effect find a quad's character from its slot.</summary>
    const string SlotsPerLayer = "_SlotsPerLayer";

    static readonly Static<Dictionary<Font, Material>> cachedMaterials = new(() => []);

    Material? own;
    ShaderVariant ownVariant;

    internal void Update(Font font, ShaderVariant variant, float alpha, int characterCount)
    {
        if (variant == ShaderVariant.Alpha && alpha == 1)
        {
            Release();
            renderer.Material = SharedFor(font);
            return;
        }

        if (own is null || ownVariant != variant)
            own = CreateOwn(variant);
        own.Values.Set(TextLabel.AlphaColor, alpha);
        own.Values.Set(SlotsPerLayer, characterCount);
        renderer.Material = own;
    }

    /// <summary>Destroys the label's own material; a shared one is left alone.</summary>
    internal void Release()
    {
        if (renderer.Material == own)
            renderer.Material = null;
        own.Destroy();
        own = null;
    }

    static Material SharedFor(Font font)
    {
        if (!cachedMaterials.Value.TryGetValue(font, out var shared) || shared.IsMarked())
            cachedMaterials.Value[font] = shared = new Material(TextLabel.Shader) { Name = font.Name };
        return shared;
    }

    Material CreateOwn(ShaderVariant variant)
    {
        Release();
        ownVariant = variant;
        var material = new Material(TextLabel.Shader);
        if (variant != ShaderVariant.Alpha)
            material.Values.Set(variant.ToString().ToUpperInvariant(), 1);
        return material;
    }
}
