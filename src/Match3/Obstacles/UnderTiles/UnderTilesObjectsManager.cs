using Engine;
using Modules.Logging;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Hides the toys of a goal under the board's tiles, and reports each when the last tile over it is gone.</summary>
[Single]
public sealed class UnderTilesObjectsManager : BoardManager
{
    static readonly Static<Action<UnderTileObject>?> preDestroyUnderTileObject = new(() => null);

    readonly List<UnderTileObject> underTiledObjects = [];

    /// <summary>Raised when a toy has been uncovered and is to be collected.</summary>
    public static event Action<UnderTileObject> PreDestroyUnderTileObject
    {
        add => preDestroyUnderTileObject.Value += value;
        remove => preDestroyUnderTileObject.Value -= value;
    }

    /// <summary>The toys that have not reached their goal slot, in the order of their placement.</summary>
    public IReadOnlyList<UnderTileObject> UnderTiledObjects => underTiledObjects;

    public static bool IsCellContainsTile(Cell? cell) => cell?.HasProtection(ProtectionType.Tile) == true;

    public void Init(UnderTileTargetData underTileTargetData) => PlaceTargets(underTileTargetData.PlacementAreas ?? []);

    public void DestroyUnderTileObject(UnderTileObject underTileObject)
    {
        underTiledObjects.Remove(underTileObject);
        underTileObject.ReleaseCells();
        underTileObject.Owner.Destroy();
    }

    /// <summary>The toys whose remaining tiles all have a homing rocket flying at them.</summary>
    public int GetUnderTiledObjectsCountAreGoingToDestroy() =>
        underTiledObjects.Count(toy => toy.ContainedCells.All(cell => cell.IsRocketLocked() || !IsCellContainsTile(cell)));

    protected override void OnEnabled() => ProtectableObject.ProtectionRemoved += OnProtectionRemoved;

    protected override void OnDisabled() => ProtectableObject.ProtectionRemoved -= OnProtectionRemoved;

    /// <summary>The lower left cell of a toy. In an area with room to spare it is never in the last column or row.</summary>
    static Vector2Int ChoosePlace(UnderTileObjectPlacementArea area)
    {
        var corner = new Vector2Int(area.leftBorder, area.bottomBorder);
        var room = new Vector2Int(area.rightBorder + 1, area.topBorder + 1) - corner;
        var size = area.objectSize;
        if (room.x * room.y == size.x * size.y)
            return corner;
        if (room.x < size.x || room.y < size.y)
        {
            CustomDebug.LogError($"A hidden toy of {size.x}x{size.y} cells does not fit its area of {room.x}x{room.y} at {corner.x},{corner.y}.");
            return corner;
        }

        while (true)
        {
            var x = Match3LevelsManager.Instance.RandomRange(area.leftBorder, area.rightBorder);
            var y = Match3LevelsManager.Instance.RandomRange(area.bottomBorder, area.topBorder);
            if (x + size.x <= corner.x + room.x && y + size.y <= corner.y + room.y)
                return new Vector2Int(x, y);
        }
    }

    void PlaceTargets(List<UnderTileObjectPlacementArea> areas)
    {
        foreach (var area in areas)
            CreateUnderTileObject(area.objectSize, ChoosePlace(ClampToBoard(area)));
    }

    UnderTileObjectPlacementArea ClampToBoard(UnderTileObjectPlacementArea area) => area with
    {
        leftBorder = Math.Clamp(area.leftBorder, 0, board.Width - 1),
        rightBorder = Math.Clamp(area.rightBorder, 0, board.Width - 1),
        bottomBorder = Math.Clamp(area.bottomBorder, 0, board.Height - 1),
        topBorder = Math.Clamp(area.topBorder, 0, board.Height - 1),
    };

    void CreateUnderTileObject(Vector2Int size, Vector2Int corner)
    {
        if (Settings.Match3.Instantiate<UnderTileObject>(TemplateKind.UnderTileObject, board.SpecialObjectsParentTransform) is not { } toy)
            return;

        toy.Init(size, board, corner.x, corner.y);
        underTiledObjects.Add(toy);
    }

    /// <summary>All toys over the cell are checked, since two of them may overlap.</summary>
    void OnProtectionRemoved(ProtectableObject owner, Cell? cell, Protection protection, IEntityLocker? bonusLockIgnore)
    {
        foreach (var toy in underTiledObjects.FindAll(toy => !toy.IsUnlocked && toy.ContainedCells.Contains(cell)))
        {
            if (toy.ContainedCells.Any(IsCellContainsTile))
                continue;

            toy.IsUnlocked = true;
            preDestroyUnderTileObject.Value?.Invoke(toy);
        }
    }
}
