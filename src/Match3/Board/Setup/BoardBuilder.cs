using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Builds a level's cells on a board, with their layers and contents and the walls, teleports and exits on their edges.</summary>
sealed class BoardBuilder(Board board)
{
    readonly List<Teleport> teleports = [];

    public List<Cell> CreateCells(LevelData levelData, SpawnData defaultSpawnData, bool forceShowSpawner)
    {
        board.Generators.CreateGeneratorManagersAndPreProcessCellData(levelData);
        var data = levelData.Board!;
        var cells = board.Grid.CreateCellsInternal(data.Width, data.Height);
        foreach (var cell in cells)
        {
            var cellData = data.CellAt(cell.X, cell.Y);
            cell.Init(cellData, defaultSpawnData, forceShowSpawner);
            LoadLayersAndContent(cell, cellData);
        }
        board.UpdateTiles();

        LoadBorders(data.HorizontalCellObjectDatas);
        LoadBorders(data.VerticalCellObjectDatas);
        PairTeleports();
        board.Owner.Find<FallManager>()?.Init(teleports);
        return cells;
    }

    public static void CreatePairTeleportConnection(Teleport first, Teleport second)
    {
        first.PairTeleport = second;
        second.PairTeleport = first;
    }

    void LoadLayersAndContent(Cell cell, CellData data)
    {
        foreach (var protection in data.Protections ?? [])
            board.ProtectionManager.CreateProtectionOn(cell, protection);
        if (data.Content is { } content)
            board.ObjectsPool.SpawnOn(cell, content, null, appearAnimation: true, applyAsCellContent: true).ForceUpdateVisualComponent();
    }

    void LoadBorders(CellObjectData?[,]? edges)
    {
        if (edges is null)
            return;

        foreach (var edge in edges)
            if (edge?.BorderObjectData is { } border && board.GetCell(border.X, border.Y) is { } cell)
                LoadCellBorders(cell, border);
    }

    void LoadCellBorders(Cell cell, BorderObjectData border)
    {
        switch (border)
        {
            case TeleportObjectData teleport:
                if (Teleport.Create(cell, board.CellObjectsParent, teleport) is { } end)
                    teleports.Add(end);
                break;
            case WallObjectData wall:
                Wall.Create(cell, board.CellObjectsParent, wall);
                break;
            case ArtifactExitObjectData:
                ArtifactExit.Create(cell, board.CellObjectsParent);
                break;
        }
    }

    /// <summary>Pairs the ends with the same id in loading order; an odd one stays unpaired.</summary>
    void PairTeleports()
    {
        var waiting = new Dictionary<int, Teleport>();
        foreach (var teleport in teleports)
            if (waiting.Remove(teleport.Id, out var first))
                CreatePairTeleportConnection(first, teleport);
            else
                waiting.Add(teleport.Id, teleport);
    }
}
