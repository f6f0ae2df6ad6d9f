using Engine;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The tile on one quarter of a cell.</summary>
public sealed class TilemapItem : ITile
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; }
}
