namespace Modules.Match3.Notation;

/// <summary>
/// A live board as text, one word a cell, for the bot's log and for tests, which build their levels from the same words.
/// <c>#</c> is a hole, <c>.</c> an empty cell, <c>S</c> a spawner and one of <c>Y G R B V O D</c> a piece of that colour.
/// Other objects go by their type, and layers follow with a plus: <c>Bomb</c>, <c>R+Ice</c>, <c>.+Grass</c>.
/// Both add a health other than 1, and their colour: <c>Candle2</c>, <c>Void+Crate3/R</c>.
/// </summary>
public static class BoardText
{
    /// <summary>The letter of each colour, by its number.</summary>
    public const string ColorLetters = "YGRBVOD";

    /// <summary>The rows from the top down, with the columns aligned.</summary>
    public static string[] Rows(Board board)
    {
        var rows = board.CellsReversed().ToList().Select(Describe).Chunk(board.Width).ToList();
        var widths = Enumerable.Range(0, board.Width).Select(x => rows.Max(row => row[x].Length)).ToList();
        return [.. rows.Select(row => string.Join(' ', row.Select((word, x) => word.PadRight(widths[x]))).TrimEnd())];
    }

    public static string Describe(Cell cell)
    {
        if (!cell.IsActiveAndNotSpawner)
            return cell.IsActive ? "S" : "#";

        return cell.Content is { } content ? NameOf(content) + LayersOf(cell) + LayersOf(content) : "." + LayersOf(cell);
    }

    public static string Describe(BoardObject boardObject) => NameOf(boardObject) + LayersOf(boardObject);

    static string NameOf(BoardObject boardObject) => boardObject is { ObjectType: ObjectType.Object, Color: not ObjectColor.None }
        ? $"{ColorLetters[(int)boardObject.Color]}"
        : NameOf(boardObject.ObjectType, boardObject.Health, boardObject.Color);

    static string NameOf(Enum type, int health, ObjectColor color) =>
        $"{type}{(health == 1 ? "" : health)}{(color == ObjectColor.None ? "" : $"/{ColorLetters[(int)color]}")}";

    static string LayersOf(ProtectableObject owner) =>
        string.Concat(owner.Protections.Select(layer =>
            "+" + NameOf(layer.ProtectionType, layer.Health, layer.HaveColor ? layer.Color : ObjectColor.None)));
}
