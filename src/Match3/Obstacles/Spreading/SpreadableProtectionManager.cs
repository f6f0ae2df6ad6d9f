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

    // This turn still owes a spread.
    bool isTurnOrderAllowedToSpread;

    // The last attempt found no cell to take.
    bool isForbiddenToSpreadByConditions;

    /// <summary>A piece of a spreading kind has been added or removed.</summary>
    public static event Action<ITarget, ProtectionType> ProtectionUpdated
    {
        add => protectionUpdated.Value += value;
        remove => protectionUpdated.Value -= value;
    }

    public int CurrentProtectedCellsCount => protectedObjects.Count;

    public SpreadableProtectionLogic Logic => protectionBlueprint.SpreadLogic!;

    public void Init(List<ProtectableObject> objects, ProtectionType type)
    {
        InternalInit(objects, type);
        board.SpreadableProtectionEventManager?.Subscribe(this);
    }

    /// <summary>The player's swap has been accepted. A layer that was blocked catches up first.</summary>
    internal void OnPreMatched()
    {
        if (board.TargetManager.AreAllTargetsDone)
            return;

        TryCreateSpreadable();
        isTurnOrderAllowedToSpread = true;
    }

    internal void OnMatched(MatchEventInfo match)
    {
        if (Logic.SpreadLogic == SpreadLogicType.SpreadOnMatch
            && match.matchInitiator == MatchInitiator.PlayerInput
            && !Array.Exists(match.matchObjects, static member => member.IsBooster || member.ObjectType == ObjectType.DoubleBomb))
            TryCreateSpreadable();
    }

    internal void OnProcessTargets(TurnState turnState)
    {
        if (turnState != TurnState.Final)
            return;

        TryCreateSpreadable();
        currentDestroyedProtections = 0;
        isTurnOrderAllowedToSpread = false;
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
        var isDue = isTurnOrderAllowedToSpread || isForbiddenToSpreadByConditions && Logic.FastExtensionAfterRelease;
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
            if (board.GetCellNeighbor(source, side, isLevelPart: true) is { } neighbor
                && source.GetCellObjectForType(side)?.Wall is null
                && !candidates.Contains(neighbor)
                && Logic.IsCellAcceptProtectionSpread(board, neighbor))
                candidates.Add(neighbor);
    }
}
