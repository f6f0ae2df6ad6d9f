namespace Engine.Drawing;

/// <summary>The content of a tile layer's cell. Set the tile again to show a change.</summary>
public interface ITile
{
    Sprite? Sprite { get; }

    Color Color { get; }
}
