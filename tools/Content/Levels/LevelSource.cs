using Content.Building;
using Engine.Storage;
using Modules.Match3.Checks;
using Modules.Match3.Data;
using Newtonsoft.Json.Linq;

namespace Content.Levels;

/// <summary>One level as it was written by hand.</summary>
sealed class LevelSource
{
    readonly JsonSource<JToken> source;

    public LevelSource(string file)
    {
        source = new JsonSource<JToken>(file);
        try
        {
            Data = StoredText.Read<LevelData>(File.ReadAllText(file));
        }
        catch (InvalidDataException fault)
        {
            throw source.Mistake("", $"expected a level: {fault.Message}");
        }

        if (FindUnknown(source.Value, JToken.Parse(StoredText.Write(Data))) is { } unknown)
            throw source.Mistake(unknown.Path, "expected a member that levels have");
    }

    public LevelData Data { get; }

    /// <summary>What the checks find beyond the expected, and what they were expected to find.</summary>
    public IEnumerable<ContentException> Mistakes(string[] expected)
    {
        var findings = LevelCheck.Run(Data);
        foreach (var finding in findings.Where(finding => !expected.Contains(finding.Key)))
            yield return source.Mistake(finding.Place.Path, finding.ToString());
        foreach (var missing in expected.Except(findings.Select(finding => finding.Key)))
            yield return source.Mistake("", $"expected a broken rule: {missing}");
    }

    /// <summary>The first member that did not come through, such as one with a spelling mistake.</summary>
    static JProperty? FindUnknown(JToken written, JToken? read) => written switch
    {
        JObject members => members.Properties().Select(member => read is JObject known && known.ContainsKey(member.Name)
            ? FindUnknown(member.Value, known[member.Name])
            : member).FirstOrDefault(unknown => unknown is not null),
        JArray items => items.Select((item, i) => FindUnknown(item, read?[i])).FirstOrDefault(unknown => unknown is not null),
        _ => null,
    };
}
