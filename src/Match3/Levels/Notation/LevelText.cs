using Modules.Match3.Checks;
using Modules.Match3.Data;

namespace Modules.Match3.Notation;

/// <summary>A level as a designer writes it: maps of characters with a legend, and the rest in words. The levels' README teaches it.</summary>
public sealed class LevelText
{
    public const string Extension = ".level";

    readonly ObjectReader objects = new();
    readonly BoardReader board;
    readonly Dictionary<LevelPlace, TextPosition> positions = [];

    LevelText() => board = new BoardReader(objects);

    public LevelData Data { get; } = new() { IsEndLevelExplosionAvailable = true, Targets = [] };

    /// <summary>In the order in which they are read, whatever their order in the text: later ones refer to earlier ones.</summary>
    (string Keyword, Action<Block> Read)[] Sections =>
    [
        ("moves", block => Data.MaxMoves = block.Head.TakeNumber()),
        ("colours", block => Data.SpawnChances = ReadChances(block.Head)),
        ("no-finale", _ => Data.IsEndLevelExplosionAvailable = false),
        ("start-rockets", block => Data.InitialRocketBoosterMode = block.Head.Take(Vocabulary.RocketModes)),
        ("part", ReadPart),
        ("part-goals", _ => Data.IsPartBoardTarget = true),
        ("scroll", ReadScroll),
        ("contents", objects.ReadGeneratorTable),
        ("drops", objects.ReadSpawnTable),
        ("legend", board.ReadLegend),
        ("map", board.ReadMap),
        ("goal", ReadGoal),
    ];

    /// <summary>Reads a level. The objects library must be registered.</summary>
    /// <exception cref="NotationException">The text has a mistake.</exception>
    public static LevelText Read(string text)
    {
        var level = new LevelText();
        level.ReadBlocks(Block.Split(text));
        return level;
    }

    /// <summary>The position in the text that a finding of the level check refers to.</summary>
    public TextPosition PositionOf(LevelPlace place) => positions.GetValueOrDefault(place, TextPosition.Start);

    void ReadBlocks(List<Block> blocks)
    {
        var sections = Sections;
        var keywords = sections.Select(section => section.Keyword).ToList();
        if (blocks.Find(block => !keywords.Contains(block.Head.Next)) is { } unknown)
            throw unknown.Head.Error($"one of {string.Join(", ", keywords)}");

        var blocksByKeyword = blocks.ToLookup(block => block.Head.Take(""));
        if (Array.Find(["moves", "colours", "map"], keyword => !blocksByKeyword.Contains(keyword)) is { } missing)
            throw new NotationException(TextPosition.Start, $"expected a line that begins with '{missing}'");

        foreach (var (keyword, read) in sections)
            foreach (var block in blocksByKeyword[keyword])
                read(block);

        board.ExpectAllSymbolsUsed();
        blocks.ForEach(block => block.ExpectEnd());
        Data.Board = board.Board;
        foreach (var (cell, position) in board.Positions)
            positions[LevelPlace.Cell(cell, Data.Board!.Width)] = position;
    }

    /// <summary>"red green blue:2": the colours that fall, each with the weight 1 unless another is given.</summary>
    static float[] ReadChances(WordReader words)
    {
        var weights = new float[ColorModule.TotalColors];
        do
            weights[(int)words.Take(Vocabulary.Colors)] = words.TryTake(":") ? words.TakeWeight() : 1;
        while (!words.IsAtEnd);

        var sum = weights.Sum();
        return sum > 0 ? [.. weights.Select(weight => weight / sum)] : weights;
    }

    void ReadPart(Block block)
    {
        positions[LevelPlace.Part(Data.LevelParts?.Length ?? 0)] = block.Head.Position;
        var from = block.Head.TakeCell();
        block.Head.Expect("to");
        var part = new LevelPartData { BottomLeftCellCoordinates = from, TopRightCellCoordinates = block.Head.TakeCell() };
        Data.LevelParts = [.. Data.LevelParts ?? [], part];
    }

    void ReadScroll(Block block)
    {
        Data.IsScrollableLevel = true;
        Data.ScrollStep = block.Head.TakeNumber();
    }

    void ReadGoal(Block block)
    {
        positions[LevelPlace.Goal(Data.Targets!.Length)] = block.Head.Position;
        Data.Targets = [.. Data.Targets, GoalReader.Read(block, board.Board!)];
    }
}
