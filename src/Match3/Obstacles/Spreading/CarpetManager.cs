using Engine;

namespace Modules.Match3;

/// <summary>Lays carpet under matches and blasts that start on carpet. Only a level that starts with carpet has this manager.</summary>
[Single]
public sealed class CarpetManager : TiledProtectionManager
{
    static readonly Static<Action<ITarget>?> carpetCreated = new(() => null);

    /// <summary>Raised when a cell has been carpeted; carries the new layer.</summary>
    public static event Action<ITarget> CarpetCreated
    {
        add => carpetCreated.Value += value;
        remove => carpetCreated.Value -= value;
    }

    public int CurrentCarpetedCellsCount => protectedObjects.Count;

    public void Init(List<ProtectableObject> carriers)
    {
        InternalInit(carriers, ProtectionType.Carpet);
        UpdateAllTiles(ProtectionType.Carpet);
    }

    /// <summary>Whether carpet may be laid on a cell: nothing lies on or under its floor, and its content does not refuse.</summary>
    public bool IsCellAllowToAcceptCarpet(Cell cell, bool mustBeEmptyCell, bool ignoreAlreadyCarpeted) =>
        cell is { IsActiveAndNotSpawner: true, UnderTileObject: null }
        && (cell.Content is not { } content || !mustBeEmptyCell && content.IsAcceptCarpetSpread)
        && (cell.Protections is [] || ignoreAlreadyCarpeted && cell.Protections is [{ ProtectionType: ProtectionType.Carpet }]);

    public bool IsCellAllowToSpreadCarpet(Cell? cell) => IsProtectedWithThisType(cell) && cell!.Content is null or { CanSpreadCarpet: true };

    /// <summary>Carpets all cells of a match that touches carpet. It must come before the match's damage, which empties them.</summary>
    public void ProcessMatch(MatchEventInfo match)
    {
        if (!Array.Exists(match.matchObjects, member => IsCellAllowToSpreadCarpet(member.Cell)))
            return;

        foreach (var member in match.matchObjects)
            if (member.Cell is { } cell)
                TryCreateCarpet(cell);
    }

    public void TryCreateCarpet(Cell cell)
    {
        if (IsCellAllowToAcceptCarpet(cell, mustBeEmptyCell: false, ignoreAlreadyCarpeted: false))
            Cover(cell);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        board.BoostersManager.BoostersProcessed += OnBoostersProcessed;
        BoardObjectLogic.CarpetCreationNeeded += TryCreateCarpet;
    }

    protected override void OnDisabled()
    {
        board.BoostersManager.BoostersProcessed -= OnBoostersProcessed;
        BoardObjectLogic.CarpetCreationNeeded -= TryCreateCarpet;
        base.OnDisabled();
    }

    protected override void OnMyProtectionAdded(Protection protection) => carpetCreated.Value?.Invoke(protection);

    /// <summary>Two boosters that merge with one of them on carpet carpet both cells.</summary>
    void OnBoostersProcessed(Cell target, Cell source)
    {
        if (!IsProtectedWithThisType(target) && !IsProtectedWithThisType(source))
            return;

        TryCreateCarpet(target);
        TryCreateCarpet(source);
    }
}
