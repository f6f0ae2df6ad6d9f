namespace Modules.Match3.Data;

/// <summary>One match-3 level as it is stored. A loaded level is shared: whoever plays it works on copies.</summary>
public class LevelData
{
    /// <summary>The assembly name in the "$type" values of level files.</summary>
    public const string Module = "Modules.Match3";

    const ushort BlankMaxMoves = 25;
    const int BlankColors = 5;

    public TargetData[]? Targets;
    public ushort MaxMoves;

    /// <summary>The spawn weight of each colour, indexed by its number.</summary>
    public float[]? SpawnChances;

    public BoardData? Board;
    public InitialRocketBoosterMode InitialRocketBoosterMode = InitialRocketBoosterMode.Any;

    /// <summary>Whether the moves left at a win turn into boosters that are fired.</summary>
    public bool IsEndLevelExplosionAvailable;

    /// <summary>The parts of a board larger than the screen, in the order in which they are played.</summary>
    public LevelPartData[]? LevelParts;

    /// <summary>Whether the view moves to the next part by <see cref="ScrollStep"/> cells at a time instead of at once.</summary>
    public bool IsScrollableLevel;

    /// <summary>Whether a scroll step waits only for the goals in the strip that leaves the view, not for all in the part.</summary>
    public bool IsPartBoardTarget;

    public int ScrollStep;

    public LevelData() { }

    /// <summary>A blank level in which five randomly chosen colours spawn equally often.</summary>
    public LevelData(ushort width, ushort height)
    {
        Board = new BoardData(width, height);
        MaxMoves = BlankMaxMoves;
        IsEndLevelExplosionAvailable = true;

        SpawnChances = new float[ColorModule.TotalColors];
        Array.Fill(SpawnChances, 1f / BlankColors);
        for (var left = SpawnChances.Length - BlankColors; left > 0;)
        {
            var color = Match3LevelsManager.Instance.RandomRange(0, SpawnChances.Length);
            if (SpawnChances[color] == 0)
                continue;
            SpawnChances[color] = 0;
            left--;
        }
    }
}
