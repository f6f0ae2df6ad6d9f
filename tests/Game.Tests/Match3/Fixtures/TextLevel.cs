using System.Text.RegularExpressions;
using Modules.Match3;
using Modules.Match3.Data;
using Modules.Match3.Notation;

namespace Quenlith.Tests.Match3;

/// <summary>
/// A level written in the words of <see cref="BoardText"/>, the top row first and cells apart by blanks. Beyond those, <c>?</c> is a
/// piece of any colour, and a last <c>&lt;</c>, <c>&gt;</c> or <c>^</c> turns the cell's gravity.
/// Unless told otherwise a level has 20 moves, spawns five colours and has a goal that is never reached.
/// </summary>
public sealed partial class TextLevel
{
    readonly List<TargetData> goals = [];

    public TextLevel(string picture)
    {
        var rows = ParseRows(picture).Reverse().ToArray();
        Assert.All(rows, row => Assert.Equal(rows[0].Length, row.Length));
        Data = new LevelData
        {
            Board = new BoardData((ushort)rows[0].Length, (ushort)rows.Length) { Cells = [.. rows.SelectMany(row => row).Select(ParseCell)] },
            MaxMoves = 20,
            Targets = [new ObjectTargetData(ObjectType.Bomb, ObjectColor.DarkBlue, 999)],
        };
        Spawning("YGRBV");
    }

    /// <summary>For what only the notation of level files can say: <c>new TextLevel(LevelText.Read(text).Data)</c>.</summary>
    public TextLevel(LevelData data) => Data = data;

    public LevelData Data { get; }

    public TextLevel Moves(ushort moves) => With(level => level.MaxMoves = moves);

    /// <summary>The letters of the colours that spawn.</summary>
    public TextLevel Spawning(string colors) =>
        With(level => level.SpawnChances = [.. BoardText.ColorLetters.Select(letter => colors.Contains(letter) ? 1f : 0)]);

    public TextLevel Goal(ObjectColor color, ushort count) => Goal(new ObjectTargetData(ObjectType.Object, color, count));

    public TextLevel Goal(ObjectType type, ushort count) => Goal(new ObjectTargetData(type, null, count));

    public TextLevel Goal(ProtectionType type, ushort count) => Goal(new ProtectionTargetData(type, false, 0, count));

    public TextLevel Goal(TargetData goal)
    {
        goals.Add(goal);
        return With(level => level.Targets = [.. goals]);
    }

    /// <summary>Adds a level part between two corners, both included.</summary>
    public TextLevel Part(int left, int bottom, int right, int top) => With(level => level.LevelParts =
        [.. level.LevelParts ?? [], new LevelPartData { BottomLeftCellCoordinates = new(left, bottom), TopRightCellCoordinates = new(right, top) }]);

    /// <summary>Scrolls between the parts once the strip that would leave the view, or else the whole part, holds no goal.</summary>
    public TextLevel Scrolling(int step, bool byStrip = false) => With(level =>
    {
        level.IsScrollableLevel = true;
        level.ScrollStep = step;
        level.IsPartBoardTarget = byStrip;
    });

    public TextLevel Wall(int x, int y, Direction side, WallType type = WallType.Bamboo) =>
        Border(new WallObjectData { X = x, Y = y, Direction = side, WallType = type }, side);

    /// <summary>Pieces leave the first cell along its gravity and come out in the second.</summary>
    public TextLevel Teleport(int fromX, int fromY, int toX, int toY)
    {
        var id = fromX + fromY * Data.Board!.Width;
        var entry = CellAt(fromX, fromY).GravitationDirection;
        var exit = CellAt(toX, toY).GravitationDirection.Opposite();
        Border(new TeleportObjectData { X = fromX, Y = fromY, ID = id, Direction = entry, TeleportType = TeleportType.In }, entry);
        return Border(new TeleportObjectData { X = toX, Y = toY, ID = id, Direction = exit, TeleportType = TeleportType.Out }, exit);
    }

    public TextLevel Exit(int x, int y) => Border(new ArtifactExitObjectData { X = x, Y = y }, CellAt(x, y).GravitationDirection);

    /// <summary>Any other change to the level's data.</summary>
    public TextLevel With(Action<LevelData> change)
    {
        change(Data);
        return this;
    }

    public CellData CellAt(int x, int y) => Data.Board!.CellAt(x, y);

    /// <summary>The cells of a picture as they are written, the top row first.</summary>
    public static string[][] ParseRows(string picture) =>
        [.. picture.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))];

    static CellData ParseCell(string text)
    {
        var things = text.TrimEnd('<', '>', '^').Split('+');
        var cell = new CellData
        {
            IsActive = things[0] != "#",
            HaveSpawner = things[0] == "S",
            Content = ParseContent(things[0]),
            GravitationDirection = text[^1] switch { '<' => Direction.Left, '>' => Direction.Right, '^' => Direction.Up, _ => Direction.Down },
        };
        foreach (var (type, health, color) in things.Skip(1).Select(ParseThing<ProtectionType>))
            Assert.True(cell.TryAddProtection(new ProtectionData { ProtectionType = type, Health = health, Color = color }), text);
        return cell;
    }

    static BoardObjectData? ParseContent(string text)
    {
        if (text is "#" or "." or "S")
            return null;
        if (text == "?")
            return new BoardObjectData(ObjectType.RandomColored);
        if (text.Length == 1)
            return new BoardObjectData(ObjectType.Object, ParseColor(text));

        var (type, health, color) = ParseThing<ObjectType>(text);
        return new BoardObjectData(type, color, health);
    }

    static (T type, int health, ObjectColor color) ParseThing<T>(string text) where T : struct, Enum
    {
        var parts = Thing().Match(text).Groups;
        return (Enum.Parse<T>(parts["type"].Value), parts["health"].Success ? int.Parse(parts["health"].Value) : 1, ParseColor(parts["color"].Value));
    }

    static ObjectColor ParseColor(string letter) =>
        letter == "" ? ObjectColor.None : Enum.GetValues<ObjectColor>()[BoardText.ColorLetters.IndexOf(letter)];

    [GeneratedRegex(@"^(?<type>[A-Za-z]+)(?<health>\d+)?(/(?<color>.))?$")]
    private static partial Regex Thing();

    TextLevel Border(BorderObjectData border, Direction side)
    {
        Data.Board!.EdgeAt(border.X, border.Y, side).BorderObjectData = border;
        return this;
    }
}
