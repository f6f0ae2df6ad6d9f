using Modules.Logging;
using Modules.Match3.Blueprints;
using static Modules.Match3.TilemapUid;

namespace Modules.Match3;

/// <summary>
/// Keeps the layers of a board that are drawn as continuous surfaces: its background, and every kind of object or protection
/// whose look is <see cref="VisualType.Tile"/>. Changes only mark cells; <see cref="Update"/> redraws the marked ones.
/// </summary>
public sealed class TilemapUnitsManager(Board board)
{
    readonly List<(TilemapUid Uid, TilemapUnit Unit)> tilemapUnits = [];

    /// <summary>The layer of the board's own cells.</summary>
    public TilemapUnit Background => tilemapUnits[0].Unit;

    /// <summary>Builds all layers afresh, for the cells that the board has now.</summary>
    public void Init()
    {
        foreach (var (_, unit) in tilemapUnits)
            unit.Destroy();
        tilemapUnits.Clear();

        Register(BackgroundToTilemapUid, Settings.Match3.BoardTilemapDescription, static cell => cell.IsActiveAndNotSpawner);
        foreach (var type in Enum.GetValues<ObjectType>())
            if (DescriptionOf(Library.Blueprints?[type]?.Visual, "objectType", type) is { } description)
                Register(ObjectToTilemapUid(type), description, cell => cell.Content?.ObjectType == type);
        foreach (var type in Enum.GetValues<ProtectionType>())
            if (DescriptionOf(Library.Blueprints?[type]?.Visual, "protectionType", type) is { } description)
                Register(type, description);
    }

    public void Update()
    {
        foreach (var (_, unit) in tilemapUnits)
            unit.Update();
    }

    public void OnCellBackgroundChanged(Cell cell) => OnCellStateChanged(cell, BackgroundToTilemapUid);

    public void OnBoardBackgroundsChanged() => Background.RegisterNeedRebuildAll();

    public void OnCellProtectionChanged(Cell cell, ProtectionType protectionType) => OnCellStateChanged(cell, ProtectionToTilemapUid(protectionType));

    public void OnBoardProtectionsChanged(ProtectionType protectionType)
    {
        foreach (var (uid, unit) in tilemapUnits)
            if (uid == ProtectionToTilemapUid(protectionType))
                unit.RegisterNeedRebuildAll();
    }

    /// <summary>Marks the cell in every layer.</summary>
    public void OnCellTotallyChanged(Cell cell)
    {
        foreach (var (_, unit) in tilemapUnits)
            unit.RegisterNeedRebuild(cell.X, cell.Y);
    }

    public void SetEditorMode()
    {
        foreach (var (_, unit) in tilemapUnits)
            unit.TrySetEditorMode();
    }

    static TilemapDescription? DescriptionOf<TKind>(VisualSettings? look, string family, TKind kind)
    {
        if (look?.Type != VisualType.Tile)
            return null;
        if (look.TilemapDescription is null)
            CustomDebug.LogWarning($"<color=red>{family}={kind} has VisualType==Tile but has no description</color>");
        return look.TilemapDescription;
    }

    void Register(TilemapUid uid, TilemapDescription description, Func<Cell, bool> belongs) =>
        tilemapUnits.Add((uid, new TilemapUnit(board, description, belongs, uid)));

    void Register(ProtectionType type, TilemapDescription description)
    {
        Register(ProtectionToTilemapUid(type), description, cell => ProtectionManager.IsCellOrContentProtectedWith(cell, type));
        if (description.thickSurface is { } thick)
            Register(ProtectionToTilemapUid(type), thick, cell => cell.GetProtection(type) is { Health: > 1 });
    }

    void OnCellStateChanged(Cell cell, TilemapUid changed)
    {
        foreach (var (uid, unit) in tilemapUnits)
            if (uid == changed)
                unit.RegisterNeedRebuild(cell.X, cell.Y);
    }
}
