using Engine;
using Modules.Match3;

namespace Stage.RandomLevels;

/// <summary>One step per board mechanic, which adds it to a draft without breaking a rule, or returns false if it doesn't fit.</summary>
static class Mechanics
{
    /// <summary>The slots of the goal panel.</summary>
    const int MaxGoals = 3;

    static readonly Vector2Int[] square = [Vector2Int.Zero, Vector2Int.Right, Vector2Int.Up, Vector2Int.One];

    internal static readonly (string Name, Func<LevelDraft, bool> Add)[] All =
    [
        ("holes", Holes),
        ("empty cells", draft => Scatter(draft, () => "empty")),
        ("walls", Walls),
        ("boosters", draft => Scatter(draft, () => draft.OneIn(5) ? "colour-ball" : $"{draft.AnyColor()} {Booster(draft)}")),
        ("lamps", draft => Scatter(draft, () => "lamp")),
        ("pillows", draft => Scatter(draft, () => $"pillow:{draft.Number(1, 3)}", "pillow")),
        ("shavings", draft => Scatter(draft, () => "shaving", "shaving")),
        ("gnomes", draft => Scatter(draft, () => "gnome", "gnome")),
        ("mirrors", draft => Scatter(draft, () => "mirror", "mirror")),
        ("candles", draft => Scatter(draft, () => $"candle:{draft.Number(1, 3)}", "candle")),
        ("chains", draft => Scatter(draft, () => $"{Covered(draft)}, chains:{draft.Number(1, 2)}", "chains")),
        ("ice", draft => Scatter(draft, () => $"{Covered(draft)}, ice:{draft.Number(1, 3)}", "ice")),
        ("crates", draft => Scatter(draft, () => $"{draft.Pick("nothing", Covered(draft))}, {draft.Pick("", draft.AnyColor())} crate:{draft.Number(1, 3)}", "crate")),
        ("masks", draft => Scatter(draft, () => $"{draft.Pick("nothing", "any", "mask")}, crate:{draft.Number(1, 2)}", "mask")),
        ("webs", draft => Scatter(draft, () => "any, web", "web")),
        ("safes", draft => Scatter(draft, () => $"diamond, safe:{draft.Number(1, 2)}", "diamond")),
        ("gifts", draft => Scatter(draft, () => Gift(draft))),
        ("mail", draft => Scatter(draft, () => "mail-box", "mail")),
        ("polaroids", draft => Scatter(draft, () => "polaroid", "photo")),
        ("grass", draft => Cover(draft, "grass", maxHealth: 2)),
        ("oil", draft => Cover(draft, "oil", maxHealth: 1)),
        ("cell crates", draft => Cover(draft, "cell-crate", maxHealth: 3)),
        ("carpet", draft => Cover(draft, "carpet", maxHealth: 1, " spread")),
        ("hidden toys", HiddenToy),
        ("drawings", draft => Box(draft, "drawings-box", "")),
        ("paints", draft => Box(draft, "paints-box", $" parts {string.Join(' ', draft.Shuffled(draft.Colors).Take(4))}")),
        ("artifacts", draft => Artifacts(draft, "artifact", [Vector2Int.Zero])),
        ("big artifacts", draft => Artifacts(draft, "big-artifact", square)),
        ("toy rockets", ToyRockets),
        ("cookies", Cookies),
        ("drops", Drops),
    ];

    static string Booster(LevelDraft draft) => draft.Pick("row-rocket", "column-rocket", "homing-rocket", "bomb");

    static string Covered(LevelDraft draft) => draft.Pick("any", "any", "any", "shaving", "gift", $"{draft.AnyColor()} {Booster(draft)}");

    static bool WantsGoal(LevelDraft draft) => draft.Goals < MaxGoals && !draft.OneIn(3);

    /// <summary>One cell of the last part first, then a few more anywhere.</summary>
    static List<Vector2Int> Places(LevelDraft draft, Func<Vector2Int, bool> suits) => draft.Shuffled(draft.LastPart.Where(suits)) is [var first, ..]
        ? [first, .. draft.Shuffled(draft.Field.Where(place => place != first && suits(place))).Take(draft.Number(0, 4))]
        : [];

    static bool Scatter(LevelDraft draft, Func<string> content, string? goal = null)
    {
        var places = Places(draft, draft.IsFree);
        places.ForEach(place => draft[place].Content = content());
        if (places.Count > 0 && goal is not null && WantsGoal(draft))
            draft.AddGoal($"{places.Count(draft.LastPart.Contains)} {goal}");
        return places.Count > 0;
    }

    static bool Cover(LevelDraft draft, string layer, int maxHealth, string goalOptions = "")
    {
        var places = Places(draft, place => draft[place].IsField);
        places.ForEach(place => draft[place].Floor.Add($"{layer}:{draft.Number(1, maxHealth)}"));
        if (WantsGoal(draft))
            draft.AddGoal($"{places.Count(draft.LastPart.Contains)} {layer}{goalOptions}");
        return true;
    }

    /// <summary>Only away from the frame, so that every spawner keeps its cell. They come first, before anything relies on a cell.</summary>
    static bool Holes(LevelDraft draft)
    {
        var inner = draft.Field.FindAll(place => square.All(step => draft[place + step].IsField && draft[place - step].IsField));
        draft.Shuffled(inner).Take(draft.Number(1, 4)).ToList().ForEach(place => draft[place].Content = DraftCell.Hole);
        return true;
    }

    static bool Walls(LevelDraft draft)
    {
        foreach (var place in draft.Shuffled(draft.Field).Take(draft.Number(2, 8)))
            if (draft.AnySide() is var side)
                draft.TryAddBorder(place, side, $"{draft.Pick("bamboo", "stone", "iron")}-wall {LevelDraft.Name(side)}");
        return true;
    }

    static string Gift(LevelDraft draft) => draft.OneIn(2)
        ? "gift"
        : $"gift holds {draft.AddTable("contents", "picks 2", $"1 1..3 {draft.AnyColor()} {Booster(draft)}", $"1 1..2 {draft.Pick("colour-ball", "shaving", "pillow:2", "lamp")}")}";

    /// <summary>Puts an object into the first cell of a free block in the last part, and empties the other cells.</summary>
    static bool PlaceBlock(LevelDraft draft, string content, Vector2Int[] block, Func<Vector2Int, bool>? suits = null)
    {
        bool Fits(Vector2Int place) => draft.IsFree(place) && draft.LastPart.Contains(place) && suits?.Invoke(place) != false;
        if (draft.Shuffled(draft.LastPart.Where(place => block.All(step => Fits(place + step)))) is not [var anchor, ..])
            return false;

        Array.ForEach(block, step => draft[anchor + step].Content = "empty");
        draft[anchor].Content = content;
        return true;
    }

    static bool Box(LevelDraft draft, string kind, string parts)
    {
        var isPlaced = PlaceBlock(draft, kind + parts, square);
        if (isPlaced && WantsGoal(draft))
            draft.AddGoal($"{draft.Number(1, 4)} {kind}");
        return isPlaced;
    }

    static bool HiddenToy(LevelDraft draft)
    {
        var corners = draft.LastPart.FindAll(place => square.All(step => draft.LastPart.Contains(place + step) && draft[place + step].IsField));
        if (corners.Count == 0 || draft.Goals >= MaxGoals)
            return false;

        var corner = draft.Pick(corners);
        Array.ForEach(square, step => draft[corner + step].Floor.Add($"tile:{draft.Number(1, 2)}"));
        draft.AddGoal("all hidden", $"{draft.Number(1, 2)}x{draft.Number(1, 2)} in {LevelDraft.Name(corner)} to {LevelDraft.Name(corner + Vector2Int.One)}");
        return true;
    }

    /// <summary>Exits lie wherever a stream leaves the last part.</summary>
    static bool Artifacts(LevelDraft draft, string kind, Vector2Int[] block)
    {
        var ends = draft.LastPart.FindAll(place => draft[place].IsField && !draft.LastPart.Contains(place + draft[place].Gravity.ToStep()));
        if (draft.Goals >= MaxGoals)
            return false;

        ends.ForEach(end => draft.TryAddBorder(end, draft[end].Gravity, "exit"));
        if (!ends.Exists(end => draft[end].Borders.ContainsValue("exit")) || !PlaceBlock(draft, kind, block, place => !ends.Contains(place)))
            return false;

        var canSpawn = block.Length == 1 || draft.Field.TrueForAll(place => draft[place].Gravity == Direction.Down);
        draft.AddGoal($"{(canSpawn ? draft.Number(1, 3) : 1)} {kind} at-once {draft.Number(1, 2)} delay {draft.Number(0, 2)}{draft.Pick("", " overdraft")}");
        return true;
    }

    static bool ToyRockets(LevelDraft draft) => Enumerable.Range(0, draft.Number(1, 3)).Count(_ =>
    {
        var side = draft.AnySide();
        var rocket = $"{draft.AnyColor()} toy-rocket {LevelDraft.Name(side)} needs {draft.Number(3, 9)} order {draft.Number(1, 2)}{draft.Pick("", " random")}";
        return PlaceBlock(draft, rocket, [Vector2Int.Zero, -side.ToStep()]);
    }) > 0;

    /// <summary>Ways with one corner at most. They may cross each other and other cookies, but no hamster.</summary>
    static bool Cookies(LevelDraft draft)
    {
        List<List<Vector2Int>> ways = [];
        for (var attempt = 0; attempt < 6 && ways.Count < 3 && draft.Goals < MaxGoals; attempt++)
        {
            if (draft.Shuffled(draft.LastPart.Where(draft.IsFree)) is not [var start, var end, ..])
                break;

            var way = WayBetween(start, end);
            if (ways.Exists(other => other.Contains(end) || way.Contains(other[^1])) || !way.TrueForAll(place => draft[place].IsField))
                continue;
            draft[start].Content = "cookie";
            draft[end].Content = "hamster";
            ways.Add(way);
        }

        if (ways.Count > 0)
            draft.AddGoal($"{draft.Number(1, ways.Count)} cookie", ways.Select(way => $"way {string.Join(' ', way.Select(LevelDraft.Name))}"));
        return ways.Count > 0;
    }

    static List<Vector2Int> WayBetween(Vector2Int start, Vector2Int end)
    {
        List<Vector2Int> way = [start];
        while (way[^1] != end)
            way.Add(way[^1] + DirectionExtensions.Along(end - way[^1]).ToStep());
        return way;
    }

    static bool Drops(LevelDraft draft)
    {
        foreach (var spawner in draft.Shuffled(draft.Spawners).Take(draft.Number(1, 3)))
        {
            var thing = draft.Pick($"random {Booster(draft)}", "any", "shaving", "gnome", "gift", "mail-box", "lamp", "diamond, safe:2", "artifact", "nothing, web");
            draft[spawner].Content = $"{DraftCell.Spawner} drops {draft.AddTable("drops", "and usual", $"0.15 {thing}")}";
        }
        return true;
    }
}
