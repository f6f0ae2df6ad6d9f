using Engine.Drawing;

namespace Modules.Match3;

/// <summary>A sheet of quarter tiles, counted from the lower left; parts that it lacks are null.</summary>
public sealed class Sprites8x8
{
    public const int Size = 8;

    readonly Sprite?[] data = new Sprite?[Size * Size];

    /// <summary>Row by row from the lower left.</summary>
    public Sprite? this[int index]
    {
        get => data[index];
        set => data[index] = value;
    }

    public Sprite? this[int x, int y]
    {
        get => data[x + Size * y];
        set => data[x + Size * y] = value;
    }
}
