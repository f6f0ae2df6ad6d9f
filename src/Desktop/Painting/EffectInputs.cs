using System.Numerics;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>The inputs of one draw call. Values are looked up in the renderer, then its material, then the globals.</summary>
readonly record struct EffectInputs(TextureCache Store, Texture2D Picture)
{
    /// <summary>Size of the picture in units.</summary>
    internal Vector2 PictureSize { get; init; }

    /// <summary>The id of the picture's texture, by which an effect can tell one atlas from another.</summary>
    internal int PictureId { get; init; }

    /// <summary>What was drawn beneath, blurred.</summary>
    internal Texture2D? Backdrop { get; init; }

    internal MaterialValues? OwnValues { get; init; }

    internal Material? Material { get; init; }

    internal Vector4? NumberOf(string name) => HolderOf(name)?.GetVector(name);

    internal Texture2D TextureOf(string name) => Store.Get(HolderOf(name)?.GetTexture(name));

    MaterialValues? HolderOf(string name) =>
        OwnValues?.Has(name) == true ? OwnValues
        : Material?.Values.Has(name) == true ? Material.Values
        : Material.Globals.Has(name) ? Material.Globals : null;
}
