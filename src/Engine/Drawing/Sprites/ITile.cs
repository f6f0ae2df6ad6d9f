namespace Engine.Drawing;

/// <summary>What a cell of a tile layer shows. It is asked when it is set; a later change shows once it is set again.</summary>
public interface ITile
{
    Sprite? Sprite { get; }

    Color Color { get; }
}
