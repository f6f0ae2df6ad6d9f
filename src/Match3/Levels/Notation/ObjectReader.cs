/*
 * Turns the words of level lines into board objects with colour, health, layers and arguments,
 * consuming them through the WordReader it is given. ReadSpawnTable and ReadGeneratorTable fill
 * the two dictionaries of named tables; TakeSpawnTable and the "holds" argument look names up
 * there, so a table must be read before the line that uses it. Table rows go through TryReadObject
 * as well, which lets a row's object hold a contents table read earlier. Text that does not fit
 * ends in a NotationException.
 */
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3.Notation;

/// <summary>Reads objects, layers, and the named tables of objects that spawners drop and gifts hold.</summary>
sealed class ObjectReader
{
    readonly Dictionary<string, SpawnData> spawnTables = [];
    /// <summary>
    /// Kept apart from the spawn tables, so one name may serve in both.
    /// </summary>
    readonly Dictionary<string, GeneratorData> generatorTables = [];

    /// <summary>Reads "[COLOUR] LAYER[:HEALTH]"; returns null and consumes nothing if no layer comes next.</summary>
    internal static ProtectionData? TryReadLayer(WordReader words)
    {
        var start = words.Index;
        var color = words.TryTake(Vocabulary.Colors) ?? ObjectColor.None;
        if (words.TryTake(Vocabulary.Layers) is { } layer)
            return new ProtectionData { ProtectionType = layer, Color = color, Health = words.TryTakeNumberAfter(":") ?? 1 };

        // In "red bomb" the colour is taken but no layer follows, so the reader goes back to
        // "red", which can then be read as the object's colour.
        words.Index = start;
        return null;
    }

    /// <summary>Reads "[COLOUR] KIND[:HEALTH]" with that kind's arguments, or a colour alone for a plain piece; else returns null.</summary>
    internal BoardObjectData? TryReadObject(WordReader words)
    {
        var color = words.TryTake(Vocabulary.Colors);
        var kind = words.TryTake(Vocabulary.Objects);
        if (color is null && kind is null)
            return null;

        var type = kind ?? ObjectType.Object;
        // The health stands before the arguments: "gift:2 holds NAME" has health 2, while "gift
        // holds NAME" gets the usual health.
        var data = new BoardObjectData(type, color ?? ObjectColor.None, words.TryTakeNumberAfter(":") ?? UsualHealth(type));
        if (type == ObjectType.ToyRocket)
            data.externalData = ReadToyRocket(words, data.Color);
        else if (words.TryTake("holds"))
            data.externalData = Find(generatorTables, words, "contents").Clone();
        else if (words.TryTake("parts"))
            data.bigObjectParts = ReadColors(words);
        return data;
    }

    /// <summary>A copy of the named table, so that no two spawners share records.</summary>
    internal SpawnData TakeSpawnTable(WordReader words)
    {
        var table = Find(spawnTables, words, "drops");
        return new SpawnData { IsDefaultData = table.IsDefaultData, Objects = [.. table.Objects!.Select(row => row.DeepCopy())] };
    }

    /// <summary>"drops NAME [and usual]", and a row "WEIGHT [random] OBJECT, LAYER..." on each line below.</summary>
    internal void ReadSpawnTable(Block block)
    {
        var name = TakeNewName(spawnTables, block.Head);
        var hasUsual = block.Head.TryTake("and");
        if (hasUsual)
            block.Head.Expect("usual");
        spawnTables[name] = new SpawnData { IsDefaultData = hasUsual, Objects = [.. block.Body.Select(ReadSpawnRow)] };
    }

    /// <summary>"contents NAME picks N", and a row "WEIGHT LEAST..MOST OBJECT, LAYER..." on each line below.</summary>
    internal void ReadGeneratorTable(Block block)
    {
        var name = TakeNewName(generatorTables, block.Head);
        block.Head.Expect("picks");
        // Kept before the number is consumed, so that the range error points at the number and not
        // at what follows it.
        var position = block.Head.Position;
        var picks = block.Head.TakeNumber();
        if (picks == 0 || picks > block.Body.Count)
            throw new NotationException(position, $"expected a number from 1 to the number of rows, {block.Body.Count}");

        // The rows are read before the name is stored, so a row cannot hold the very table it
        // belongs to.
        generatorTables[name] = new GeneratorData { UsedSlotsCount = picks, Objects = block.Body.ConvertAll(ReadGeneratorRow) };
    }

    SpawnObject ReadSpawnRow(WordReader words)
    {
        var weight = words.TakeWeight();
        var hasRandomColor = words.TryTake("random");
        return new SpawnObject(ReadObjectWithLayers(words), hasRandomColor, weight);
    }

    GeneratedBoardObjectData ReadGeneratorRow(WordReader words)
    {
        var weight = words.TakeWeight();
        var (least, most) = words.TakePair("..", "how many, such as 1..3");
        return new GeneratedBoardObjectData(ReadObjectWithLayers(words), weight, least, most);
    }

    BoardObjectData ReadObjectWithLayers(WordReader words)
    {
        var data = TryReadObject(words) ?? throw words.Error("a colour or a kind of object");
        // A comma commits to a layer: "bomb, ice:2, web" gives layers of health 2 and 1, and a
        // trailing comma throws.
        while (words.TryTake(","))
            (data.Protections ??= []).Add(TryReadLayer(words) ?? throw words.Error("a layer"));
        return data;
    }

    /// <summary>
    /// The type needs a blueprint in the library, which decides between the maximum health and 1.
    /// </summary>
    static int UsualHealth(ObjectType type) => Library.Blueprints![type]!.ShouldInitializeWithMaximumHp ? Library.MaxHealthOf(type) : 1;

    static ToyRocketData ReadToyRocket(WordReader words, ObjectColor color)
    {
        var direction = words.Take(Vocabulary.Sides);
        words.Expect("needs");
        var count = words.TakeNumber();
        var order = words.TryTakeNumberAfter("order") ?? 1;
        // "random" is read last, after the count and the optional order, as in "toy-rocket left
        // needs 5 order 2 random".
        return new ToyRocketData(color, words.TryTake("random"), count, order, direction);
    }

    static List<ObjectColor> ReadColors(WordReader words)
    {
        List<ObjectColor> colors = [words.Take(Vocabulary.Colors)];
        while (words.TryTake(Vocabulary.Colors) is { } color)
            colors.Add(color);
        return colors;
    }

    static string TakeNewName<T>(Dictionary<string, T> tables, WordReader words) =>
        tables.ContainsKey(words.Next) ? throw words.Error("a name that no other table has") : words.Take("the table's name");

    /// <summary>
    /// The name is checked before it is taken, so an unknown one is reported at its own position.
    /// </summary>
    static T Find<T>(Dictionary<string, T> tables, WordReader words, string keyword) =>
        tables.ContainsKey(words.Next) ? tables[words.Take("")] : throw words.Error($"the name of a '{keyword}' table");
}
