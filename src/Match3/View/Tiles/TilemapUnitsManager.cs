using Modules.Logging;
using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>
/// Keeps the layers of a board that are drawn as continuous surfaces: its background, and every kind of object or protection
/// whose look is <see cref="VisualType.Tile"/>. Changes only mark cells; <see cref="Update"/> redraws the marked ones.
/// </summary>
public sealed class TilemapUnitsManager(Board board)
{
    readonly Dictionary<TilemapUid, TilemapUnit> tilemapUnits = [];

    /// <summary>The layer of the board's own cells.</summary>
    public TilemapUnit Background => tilemapUnits[TilemapUid.Background];

    /// <summary>Builds all layers afresh, for the cells that the board has now.</summary>
    public void Init()
    {
        foreach (var unit in tilemapUnits.Values)
            unit.Destroy();
        tilemapUnits.Clear();

        Register(TilemapUid.Background, Settings.Match3.BoardTilemapDescription, static cell => cell.IsActiveAndNotSpawner);
        foreach (var type in Enum.GetValues<ObjectType>())
            if (DescriptionOf(Library.Blueprints?[type]?.Visual, "objectType", type) is { } description)
                Register(TilemapUid.Of(type), description, cell => cell.Content?.ObjectType == type);
        foreach (var type in Enum.GetValues<ProtectionType>())
            if (DescriptionOf(Library.Blueprints?[type]?.Visual, "protectionType", type) is { } description)
                Register(TilemapUid.Of(type), description, cell => ProtectionManager.IsCellOrContentProtectedWith(cell, type));
    }

    public void Update()
    {
        foreach (var unit in tilemapUnits.Values)
            unit.Update();
    }

    public void OnCellBackgroundChanged(Cell cell) => OnCellStateChanged(cell, TilemapUid.Background);

    public void OnBoardBackgroundsChanged() => Background.RegisterNeedRebuildAll();

    public void OnCellProtectionChanged(Cell cell, ProtectionType protectionType) => OnCellStateChanged(cell, TilemapUid.Of(protectionType));

    public void OnBoardProtectionsChanged(ProtectionType protectionType) =>
        tilemapUnits.GetValueOrDefault(TilemapUid.Of(protectionType))?.RegisterNeedRebuildAll();

    /// <summary>Marks the cell in every layer.</summary>
    public void OnCellTotallyChanged(Cell cell)
    {
        foreach (var unit in tilemapUnits.Values)
            unit.RegisterNeedRebuild(cell.X, cell.Y);
    }

    public void SetEditorMode()
    {
        foreach (var unit in tilemapUnits.Values)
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
        tilemapUnits[uid] = new TilemapUnit(board, description, belongs, uid);

    void OnCellStateChanged(Cell cell, TilemapUid uid) => tilemapUnits.GetValueOrDefault(uid)?.RegisterNeedRebuild(cell.X, cell.Y);
}
