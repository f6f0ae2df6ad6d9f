using Engine;
using Modules.Match3;

namespace Stage.RandomLevels;

/// <summary>
/// Mistakes that a careless or malicious author might make in a level. Some are harmless; the level check must tell them apart.
/// </summary>
static class Mistakes
{
    static readonly string[] kinds =
    [
        "any", "piece", "nothing", "row-rocket", "homing-rocket", "bomb", "double-bomb", "colour-ball", "lamp", "artifact", "big-artifact",
        "pillow", "shaving", "gnome", "gift", "mask", "cookie", "hamster", "polaroid", "photo", "mirror", "candle", "diamond",
        "toy-rocket up needs 4", "drawings-box", "paints-box", "mail-box", "mail",
    ];

    static readonly string[] objectLayers = ["chains", "crate", "ice", "web", "safe"];
    static readonly string[] cellLayers = ["grass", "tile", "carpet", "oil", "cell-crate"];

    internal static readonly (string Name, Action<LevelDraft> Make)[] All =
    [
        ("stray gravity", draft => Repeat(draft, () => draft[AnyField(draft)].Gravity = draft.AnySide())),
        ("gravity ring", GravityRing),
        ("stray teleport", StrayTeleport),
        ("stray exit", StrayExit),
        ("stray holes", draft => Repeat(draft, () => draft[AnyCell(draft)].Content = DraftCell.Hole)),
        ("stray spawner", draft => draft[AnyCell(draft)].Content = DraftCell.Spawner),
        ("no spawners", draft => draft.Spawners.ForEach(spawner => draft[spawner].Content = DraftCell.Hole)),
        ("stray objects", draft => Repeat(draft, () => draft[AnyField(draft)].Content = AnyThing(draft))),
        ("stray layers", draft => Repeat(draft, () => AddObjectLayer(draft))),
        ("stray floors", draft => Repeat(draft, () => draft[AnyCell(draft)].Floor.Add(draft.Pick(cellLayers)))),
        ("flood", Flood),
        ("few colours", draft => draft.ColorWeights = $"red:{draft.Pick(1, 1, 2, 50)} {string.Join(' ', LevelDraft.AllColors[3..draft.Number(4, 6)])}"),
        ("one-coloured spawners", OneColoredSpawners),
        ("stray drops", draft => Drop(draft, draft.Number(1, 9), draft.Pick("", "and usual"), $"{draft.Pick("0", "0.2", "5")} {draft.Pick("", "random")} {AnyThing(draft)}")),
        ("stray contents", StrayContents),
        ("stray goal", draft => draft.AddGoal($"{draft.Number(0, 5)} {draft.Pick([.. kinds, .. objectLayers, .. cellLayers]).Split(' ')[0].Replace("colour-ball", "bomb")}")),
        ("stray way", StrayWay),
        ("stray hiding place", draft => draft.AddGoal("all hidden", $"{draft.Number(1, 3)}x{draft.Number(1, 3)} in {AnyArea(draft)}")),
        ("stray part", draft => draft.Add($"part {AnyArea(draft)}\npart {AnyArea(draft)}{draft.Pick("", $"\nscroll {draft.Number(0, 3)}")}")),
    ];

    static Vector2Int AnyCell(LevelDraft draft) => draft.Pick([.. draft.Cells.Keys]);

    static Vector2Int AnyField(LevelDraft draft) => draft.Pick(draft.Field);

    static string AnyArea(LevelDraft draft)
    {
        var corner = AnyCell(draft);
        return $"{LevelDraft.Name(corner)} to {LevelDraft.Name(corner + new Vector2Int(draft.Number(0, 4), draft.Number(0, 4)))}";
    }

    static string AnyThing(LevelDraft draft) =>
        $"{draft.Pick("", draft.AnyColor())} {draft.Pick(kinds)}{(draft.OneIn(4) ? $", {draft.Pick(objectLayers)}" : "")}";

    static void Repeat(LevelDraft draft, Action action)
    {
        for (var left = draft.Number(1, 3); left > 0; left--)
            action();
    }

    static void GravityRing(LevelDraft draft)
    {
        var place = AnyField(draft);
        foreach (var side in new[] { Direction.Right, Direction.Up, Direction.Left, Direction.Down })
        {
            draft[place].Gravity = side;
            place += side.ToStep();
        }
    }

    static void StrayTeleport(LevelDraft draft)
    {
        var pair = draft.Number(1, 9);
        var entry = AnyField(draft);
        var exit = draft.OneIn(4) ? AnyCell(draft) : AnyField(draft);
        var exitSide = draft.OneIn(6) ? draft.AnySide() : draft[exit].Gravity.Opposite();
        draft.TryAddBorder(entry, draft[entry].Gravity, $"teleport-in {pair} {LevelDraft.Name(draft[entry].Gravity)}");
        draft.TryAddBorder(exit, exitSide, $"teleport-out {pair} {LevelDraft.Name(exitSide)}");
    }

    static void StrayExit(LevelDraft draft)
    {
        var place = AnyCell(draft);
        draft.TryAddBorder(place, draft[place].Gravity, "exit");
    }

    /// <summary>Prefers objects other than plain pieces, which sane levels cover anyway.</summary>
    static void AddObjectLayer(LevelDraft draft)
    {
        var objects = draft.Field.FindAll(place => draft[place] is { IsTaken: true, Content: not "empty" });
        if (objects.Count > 0)
            draft[draft.Pick(objects)].Content += $", {draft.Pick(objectLayers)}";
    }

    static void Flood(LevelDraft draft)
    {
        var thing = AnyThing(draft);
        foreach (var place in draft.Field.Where(place => draft.IsFree(place) && !draft.OneIn(3)))
            draft[place].Content = thing;
    }

    static void OneColoredSpawners(LevelDraft draft) => Drop(draft, draft.Number(1, 9), "", $"{draft.Pick(1, 3, 20)} red", "1 blue");

    static void Drop(LevelDraft draft, int spawners, string options, params string[] rows)
    {
        var table = draft.AddTable("drops", options, rows);
        foreach (var spawner in draft.Shuffled(draft.Spawners).Take(spawners))
            draft[spawner].Content = $"{DraftCell.Spawner} drops {table}";
    }

    static void StrayContents(LevelDraft draft)
    {
        var table = draft.AddTable("contents", "picks 1", $"1 {draft.Number(0, 2)}..{draft.Pick(1, 3, 90)} {AnyThing(draft)}");
        draft[AnyField(draft)].Content = $"{draft.Pick("gift", "gift", "gift", "mail-box", "polaroid", "pillow")} holds {table}";
    }

    static void StrayWay(LevelDraft draft)
    {
        var start = AnyField(draft);
        var end = AnyField(draft);
        var corner = draft.OneIn(4) ? AnyCell(draft) : new Vector2Int(start.x, end.y);
        draft[start].Content = "cookie";
        draft[end].Content = "hamster";
        draft.AddGoal("1 cookie", $"way {LevelDraft.Name(start)} {LevelDraft.Name(corner)} {LevelDraft.Name(end)}");
    }
}
