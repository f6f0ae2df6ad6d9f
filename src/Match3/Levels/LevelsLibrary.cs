using Engine;

namespace Modules.Match3;

/// <summary>The branches of levels and how many levels each has.</summary>
public sealed class LevelsLibrary : Asset
{
    public const string AssetName = "LevelsLibrary";

    public const string BranchMain = "Main";
    public const string BranchTest = "Test";
    public const string BranchSkinsTest = "SkinsTest";

    static readonly Static<LevelsLibrary?> instance = new(() => null);

    public Dictionary<string, int> dict = [];

    public static LevelsLibrary Branches =>
        instance.Value ??= Resources.Load<LevelsLibrary>(AssetName) ?? throw new InvalidOperationException($"There is no {AssetName}.");

    public static int GetTotalLevels(string branch) => Branches.dict.GetValueOrDefault(branch);

    public static bool ContainsBranch(string branch) => Branches.dict.ContainsKey(branch);

    /// <summary>Counts the levels that are packed.</summary>
    public static LevelsLibrary Build() => new()
    {
        Name = AssetName,
        dict = new[] { BranchMain, BranchTest, BranchSkinsTest }.ToDictionary(
            branch => branch,
            branch => Resources.PathsIn($"Levels/{branch}/").Count),
    };
}
