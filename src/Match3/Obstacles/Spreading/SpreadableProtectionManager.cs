using System.Numerics;
using Engine;
using static Modules.Match3.SpreadableProtectionLogic;

namespace Modules.Match3;

/// <summary>Spreads one kind of layer by one random neighbouring cell in each of the player's turns in which none of it was removed.</summary>
public sealed class SpreadableProtectionManager : TiledProtectionManager
{
    /// <summary>The order in which neighbours become candidates, which decides the cell that a random draw picks.</summary>
    static readonly Direction[] sides = [Direction.Left, Direction.Down, Direction.Right, Direction.Up];

    static readonly Static<Action<ITarget, ProtectionType>?> protectionUpdated = new(() => null);

    // Pieces of the layer removed in this turn.
    int currentDestroyedProtections;

    // Whether the layer has yet to spread in this turn.
    bool isTurnOrderAllowedToSpread;

    // The last attempt found no cell to take.
    bool isForbiddenToSpreadByConditions;

    /// <summary>Raised when a piece of a spreading kind has been added or removed.</summary>
    public static event Action<ITarget, ProtectionType> ProtectionUpdated
    {
        add => protectionUpdated.Value += value;
        remove => protectionUpdated.Value -= value;
    }

    public int CurrentProtectedCellsCount => protectedObjects.Count;

    public SpreadableProtectionLogic Logic => protectionBlueprint.SpreadLogic!;

    public SpreadLogicType SpreadLogic => Logic.SpreadLogic;

    public int SpreadPriority => Logic.SpreadPriority;

    public bool FastExtensionAfterRelease => Logic.FastExtensionAfterRelease;

    /// <summary>From the source to the target, in columns and rows.</summary>
    public static Vector3 GetProtectionDirection(Cell source, Cell target) => new(target.X - source.X, target.Y - source.Y, 0);

    /// <summary>False for cells that share no edge.</summary>
    public static bool IsWallExistBetween(Cell source, Cell target)
    {
        var step = GetProtectionDirection(source, target);
        var side = DirectionExtensions.Along(new Vector2Int((int)step.X, (int)step.Y));
        return step.LengthSquared() == 1 && source.GetCellObjectForType(side)?.Wall is not null;
    }

    public void Init(List<ProtectableObject> objects, ProtectionType type)
    {
        InternalInit(objects, type);
        board.SpreadableProtectionEventManager?.Subscribe(this);
        UpdateAllTiles(type);
    }

    /// <summary>Handles the player's accepted swap. A layer that was blocked catches up first.</summary>
    internal void Board_PreMatched()
    {
        if (board.TargetManager.AreAllTargetsDone)
            return;

        TryCreateSpreadable();
        isTurnOrderAllowedToSpread = true;
    }

    internal void MatchManager_Matched(MatchEventInfo match)
    {
        if (SpreadLogic == SpreadLogicType.SpreadOnMatch
            && match.matchInitiator == MatchInitiator.PlayerInput
            && !Array.Exists(match.matchObjects, static member => member.IsBooster || member.ObjectType == ObjectType.DoubleBomb))
            TryCreateSpreadable();
    }

    internal void TargetManager_ProcessTargets(TurnState turnState)
    {
        if (turnState != TurnState.Final)
            return;

        TryCreateSpreadable();
        currentDestroyedProtections = 0;
        isTurnOrderAllowedToSpread = false;
    }

    protected override void OnDisabled()
    {
        board.SpreadableProtectionEventManager?.UnSubscribe(this);
        base.OnDisabled();
    }

    protected override void OnMyProtectionAdded(Protection protection) => protectionUpdated.Value?.Invoke(protection, protectionType);

    protected override void OnMyProtectionRemoved(Protection protection)
    {
        currentDestroyedProtections++;
        protectionUpdated.Value?.Invoke(protection, protectionType);
        if (protectedObjects.Count == 0)
            Enabled = false;
    }

    protected override void OnOtherProtectionRemovedFromProtectedCell(Cell cell, Protection protection) =>
        Logic.OnOtherProtectionRemovedFromProtectedCell(cell, protection);

    void TryCreateSpreadable()
    {
        var isDue = isTurnOrderAllowedToSpread || isForbiddenToSpreadByConditions && FastExtensionAfterRelease;
        if (isDue && currentDestroyedProtections == 0 && protectedObjects.Count > 0)
            CreateSpreadable();
    }

    void CreateSpreadable()
    {
        List<Cell> candidates = [];
        foreach (var carrier in protectedObjects)
            AddAvailableCells(carrier.GetCell, candidates);

        var chosen = Match3LevelsManager.Instance.GetRandomObjectFrom(candidates);
        isForbiddenToSpreadByConditions = chosen is null;
        if (chosen is null)
            return;

        isTurnOrderAllowedToSpread = false;
        Cover(chosen);
    }

    void AddAvailableCells(Cell? source, List<Cell> candidates)
    {
        if (source is null || !board.IsCellInLevelPart(source.X, source.Y) || !Logic.CanCellSpreadProtection(source))
            return;

        foreach (var side in sides)
            if (board.GetCellNeighbor(source, side, isLevelPart: true) is { } neighbor && !IsWallExistBetween(source, neighbor))
                TryAddCellToAvailable(candidates, neighbor);
    }

    void TryAddCellToAvailable(List<Cell> candidates, Cell cell)
    {
        if (Logic.IsCellAcceptProtectionSpread(board, cell, candidates))
            candidates.Add(cell);
    }
}
