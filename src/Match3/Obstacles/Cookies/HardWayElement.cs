using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>One cell of a cookie's trail. Its sprite follows from the directions in which the way enters and leaves the cell.</summary>
public sealed class HardWayElement : Component
{
    /// <summary>The local position of every element in its cell.</summary>
    public static readonly Vector3 Position = new(0, 0, -0.8f);

    public SpriteRenderer sprite = null!;

    /// <summary>The straight and crossing shapes, drawn along a row.</summary>
    public Dictionary<WayElementType, Sprite> waySprites = [];

    public List<WaySpriteSettings> cornerSpriteSettings = [];
    public List<WaySpriteSettings> terminationSpriteSettings = [];

    /// <summary>The passes of the way through the cell, the next one first.</summary>
    readonly List<(Vector3 Current, Vector3 Previous)> passes = [];

    public enum WayElementType : byte
    {
        None = 0,
        Begin = 1,
        End = 2,
        Line = 3,
        Corner = 4,
        Cross = 5,
        HalfCross = 6,
    }

    public Cell? Cell { get; private set; }

    /// <summary>The direction in which the next pass leaves the cell; zero at the end of the way.</summary>
    public Vector3 CurrentDirection => passes[0].Current;

    /// <summary>The direction in which the next pass enters the cell; zero at the start of the way.</summary>
    public Vector3 PreviousDirection => passes[0].Previous;

    /// <summary>Whether the way ends in this cell.</summary>
    public bool IsLast => passes[^1].Current == Vector3.Zero;

    /// <summary>Whether the way comes through this cell once more.</summary>
    public bool IsOverlayered => passes.Count > 1;

    /// <summary>The shape of the next pass, or a crossing where a later one runs straight across it.</summary>
    public WayElementType Type => GetElementType(CurrentDirection, PreviousDirection) switch
    {
        WayElementType.Line when IsCrossedLater => WayElementType.Cross,
        WayElementType.Begin when IsCrossedLater => WayElementType.HalfCross,
        var shape => shape,
    };

    bool IsCrossedLater => passes is [var next, var later, ..] && later.Current == later.Previous && Vector3.Dot(next.Current, later.Current) == 0;

    /// <summary>A zero direction stands for the start or the end of the way.</summary>
    public static WayElementType GetElementType(Vector3 current, Vector3 previous) =>
        current == Vector3.Zero ? WayElementType.End
        : previous == Vector3.Zero ? WayElementType.Begin
        : current == previous ? WayElementType.Line
        : WayElementType.Corner;

    /// <summary>Straight and crossing shapes are turned on vertical stretches; the others have a sprite for each direction.</summary>
    public static float GetAngleForType(WayElementType type, Vector3 current) =>
        type is WayElementType.Begin or WayElementType.End or WayElementType.Corner || current.Y == 0 ? 0 : 90;

    /// <summary>Adds a pass of the way through the cell.</summary>
    public void Initialize(Vector3 current, Vector3 previous, Cell cell)
    {
        Cell = cell;
        Transform.LocalPosition = Position;
        passes.Add((current, previous));
        Draw();
    }

    /// <summary>Changes the directions of the next pass.</summary>
    public void UpdateView(Vector3 current, Vector3 previous)
    {
        passes[0] = (current, previous);
        Draw();
    }

    /// <summary>Drops the pass that the cookie has made, and shows the one after it.</summary>
    public void RemoveLayer()
    {
        passes.RemoveAt(0);
        Draw();
    }

    /// <summary>Always succeeds.</summary>
    public bool TryHide()
    {
        Owner.SetActive(false);
        return true;
    }

    /// <summary>Shows the sprite of a shape that is entered and left in these directions; without one the sprite stays.</summary>
    public void ChangeType(WayElementType type, Vector3 firstDirection, Vector3 secondDirection)
    {
        var choices = type == WayElementType.Corner ? cornerSpriteSettings : terminationSpriteSettings;
        if (waySprites.TryGetValue(type, out var straight))
            sprite.Sprite = straight;
        else
            choices.Find(choice => choice.IsSuitable(firstDirection, secondDirection))?.ApplyToImage(sprite);
    }

    void Draw()
    {
        ChangeType(Type, PreviousDirection, CurrentDirection);
        Transform.Angle = GetAngleForType(Type, CurrentDirection);
    }
}
