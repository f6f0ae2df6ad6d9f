using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3.Data;
using Modules.SceneObjects;

namespace Modules.Match3;

/// <summary>A toy that lies under the tiles of a rectangle of cells.</summary>
public sealed class UnderTileObject : Component, ITarget
{
    /// <summary>On a child object, which is scaled to fit the toy's cells.</summary>
    public SpriteRenderer sprite = null!;

    /// <summary>A sliced plate over all the toy's cells, by which the player finds it behind the pieces. It does not fly along.</summary>
    public SpriteRenderer bed = null!;

    readonly List<Cell> containedCells = [];

    SceneObject? flyParticle;

    public CurvePlacement FlyToUiCurve { get; private set; } = CurvePlacement.UndertileFlyToUi;

    /// <summary>The size in cells.</summary>
    public Vector2Int Size { get; private set; } = new(1, 1);

    public IReadOnlyList<Cell> ContainedCells => containedCells;

    /// <summary>Whether it has been uncovered.</summary>
    public bool IsUnlocked { get; set; }

    static UnderTileObjectVisualSettings Look => Visuals.Library.UnderTileObjectVisualSettings;

    /// <summary>Lays the toy with its lower left corner on a cell. What reaches beyond the board covers nothing.</summary>
    public void Init(Vector2Int size, Board board, int x, int y)
    {
        Size = size;
        FlyToUiCurve = Look.GetToyFlyToUiCurve(size);
        for (var column = x; column < Math.Min(x + size.x, board.Width); column++)
            for (var row = y; row < Math.Min(y + size.y, board.Height); row++)
                containedCells.Add(board[column, row]);
        foreach (var cell in containedCells)
            cell.UnderTileObject = this;

        Transform.LocalPosition = board.CoordsToLocalPosition(x, y) + new Vector3(size.x - 1, size.y - 1, 0) * (Cell.Size / 2);
        Transform.LocalScale = Vector3.One;
        ShowPicture();
    }

    public bool IsTarget(TargetData? baseTargetData) => baseTargetData is UnderTileTargetData;

    public ITargetCollectible? GetTargetCollectible() => Look.TargetCollectible;

    public void CreateTargetFlyEffect()
    {
        bed.Enabled = false;
        flyParticle.Destroy();
        flyParticle = Visuals.Library[FxType.ToySparkles, Transform, Transform.Position];
    }

    public void ChangeSortingLayerToUpper()
    {
        if (Look.VisualSorter is { } sorter)
            Visuals.Library.Sort(sprite, sorter.GetUpperSortingLayerName(), null);
    }

    internal void ReleaseCells()
    {
        foreach (var cell in containedCells)
            if (cell.UnderTileObject == this)
                cell.UnderTileObject = null;
        containedCells.Clear();
    }

    /// <summary>The sparkles stay behind and end on their own.</summary>
    protected override void OnDisabled()
    {
        if (!flyParticle.IsAlive())
            return;

        flyParticle.Transform.SetParent(null, keepWorldPlacement: true);
        flyParticle.StopFX(cleanup: false);
        flyParticle = null;
    }

    void ShowPicture()
    {
        bed.SortingLayer = Look.SortingLayerId;
        bed.Size = new Vector2(Size.x, Size.y) * Cell.Size;
        sprite.SortingLayer = Look.SortingLayerId;

        var picture = Look.GetToySprite(Size);
        sprite.Sprite = picture;
        var share = bed.Size / (picture.Size / picture.PixelsPerUnit);
        sprite.Transform.LocalScale = new Vector3(MathF.Min(share.X, share.Y));
    }
}
