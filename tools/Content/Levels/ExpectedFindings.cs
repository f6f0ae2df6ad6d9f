using Content.Building;

namespace Content.Levels;

/// <summary>Levels that break rules on purpose, and which: "Test/9" breaks "cell 0,0: Teleports".</summary>
sealed class ExpectedFindings(string file)
{
    readonly Dictionary<string, string[]> findings = new JsonSource<Dictionary<string, string[]>>(file).Value;

    public string[] this[string level] => findings.GetValueOrDefault(level) ?? [];
}
