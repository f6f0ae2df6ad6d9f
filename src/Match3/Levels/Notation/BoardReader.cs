using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Notation;

/// <summary>
/// Reads the legend and the maps. Every cell begins as a piece of any colour; the symbol that stands for it in each map
/// then changes it by the traits that the legend gives that symbol.
/// </summary>
sealed class BoardReader(ObjectReader objects)
{
    const string UsualLegend = """
        legend
          . =
          - = hole
          _ = empty
          + = spawner
          < = falls left
          > = falls right
          ^ = falls up
          Y = yellow
          G = green
          R = red
          B = blue
          V = violet
          O = orange
          D = dark-blue
        """;

    /// <summary>The number of words before the traits in a legend line: the symbol and "=".</summary>
    const int TraitsStart = 2;

    readonly Dictionary<string, WordReader> legend = Block.Split(UsualLegend)[0].Body.ToDictionary(line => line.Next);
    readonly Dictionary<string, TextPosition> unused = [];

    /// <summary>Null before the first map.</summary>
    internal BoardData? Board { get; private set; }

    /// <summary>Each cell's position in the text of the first map.</summary>
    internal Dictionary<Vector2Int, TextPosition> Positions { get; } = [];

    internal void ReadLegend(Block block)
    {
        foreach (var line in block.Body)
        {
            if (line.Next.Length != 1 || !legend.TryAdd(line.Next, line))
                throw line.Error("one character that has no meaning yet");

            unused[line.Next] = line.Position;
            line.Take("");
            line.Expect("=");
        }
    }

    internal void ReadMap(Block block)
    {
        if (block.Body.Count == 0)
            throw block.Head.Error("the rows of the map on indented lines");

        Board ??= NewBoard(CountWords(block.Body[0]), block.Body.Count);
        if (block.Body.Count != Board.Height)
            throw block.Head.Error($"{Board.Height} rows, as in the first map");

        for (var row = 0; row < Board.Height; row++)
            for (var x = 0; x < Board.Width; x++)
                ReadCell(block.Body[row], new Vector2Int(x, Board.Height - 1 - row));
    }

    /// <summary>A symbol that no map uses is most likely a typo.</summary>
    internal void ExpectAllSymbolsUsed()
    {
        foreach (var (symbol, position) in unused)
            throw new NotationException(position, $"expected '{symbol}' in a map");
    }

    void ReadCell(WordReader row, Vector2Int place)
    {
        if (!legend.TryGetValue(row.Next, out var traits))
            throw row.Error(row.IsAtEnd ? $"{Board!.Width} cells in each row" : "a symbol of the legend");

        Positions.TryAdd(place, row.Position);
        unused.Remove(row.Take(""));
        traits.Index = TraitsStart;
        if (traits.IsAtEnd)
            return;

        do
            ApplyTrait(traits, Board!.CellAt(place.x, place.y), place);
        while (traits.TryTake(","));
        traits.ExpectEnd();
    }

    void ApplyTrait(WordReader words, CellData cell, Vector2Int place)
    {
        var position = words.Position;
        if (ObjectReader.TryReadLayer(words) is { } layer)
            AddLayer(cell, layer, position);
        else if (objects.TryReadObject(words) is { } content)
            cell.Content = content;
        else if (TryReadBorder(words, cell) is var (border, side))
            AddBorder(border, place, side, position);
        else if (words.TryTake(Vocabulary.BoosterPlaces) is { } eligibility)
            cell.EligibleForBoosters = eligibility;
        else if (words.TryTake("falls"))
            cell.GravitationDirection = words.Take(Vocabulary.Sides);
        else
            ApplyEmptyingTrait(words, cell);
    }

    void ApplyEmptyingTrait(WordReader words, CellData cell)
    {
        if (words.TryTake("hole"))
        {
            cell.IsActive = false;
        }
        else if (words.TryTake("spawner"))
        {
            cell.HaveSpawner = true;
            cell.CustomSpawnData = words.TryTake("drops") ? objects.TakeSpawnTable(words) : null;
        }
        else if (!words.TryTake("empty"))
        {
            throw words.Error("an object, a layer, a wall, a teleport, exit, hole, empty, spawner or falls");
        }

        cell.Content = null;
    }

    static void AddLayer(CellData cell, ProtectionData layer, TextPosition position)
    {
        if (!cell.TryAddProtection(layer))
            throw new NotationException(position, "expected an object below this layer; 'nothing' is one that only carries layers");
    }

    static (BorderObjectData Border, Direction Side)? TryReadBorder(WordReader words, CellData cell)
    {
        if (words.TryTake(Vocabulary.Walls) is { } material)
        {
            var wall = new WallObjectData { WallType = material, Direction = words.Take(Vocabulary.Sides) };
            return (wall, wall.Direction);
        }

        if (words.TryTake(Vocabulary.Teleports) is { } end)
        {
            var teleport = new TeleportObjectData { TeleportType = end, ID = words.TakeNumber(), Direction = words.Take(Vocabulary.Sides) };
            return (teleport, teleport.Direction);
        }

        return words.TryTake("exit") ? (new ArtifactExitObjectData(), cell.GravitationDirection) : null;
    }

    void AddBorder(BorderObjectData border, Vector2Int place, Direction side, TextPosition position)
    {
        var edge = Board!.EdgeAt(place.x, place.y, side);
        if (edge.BorderObjectData is not null)
            throw new NotationException(position, $"expected a free edge, but that side of cell {place.x},{place.y} is taken");

        border.X = place.x;
        border.Y = place.y;
        edge.BorderObjectData = border;
    }

    static BoardData NewBoard(int width, int height)
    {
        var board = new BoardData((ushort)width, (ushort)height);
        foreach (var cell in board.Cells!)
            cell.Content = new BoardObjectData(ObjectType.RandomColored, ObjectColor.None, hp: 1);
        return board;
    }

    static int CountWords(WordReader line)
    {
        while (!line.IsAtEnd)
            line.Take("");
        var count = line.Index;
        line.Index = 0;
        return count;
    }
}
