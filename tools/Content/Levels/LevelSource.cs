using Modules.Match3.Checks;
using Modules.Match3.Data;
using Modules.Match3.Notation;

namespace Content.Levels;

/// <summary>One hand-written level file.</summary>
sealed class LevelSource
{
    readonly string file;
    readonly LevelText text;

    public LevelSource(string file)
    {
        this.file = file;
        try
        {
            text = LevelText.Read(File.ReadAllText(file));
        }
        catch (NotationException fault)
        {
            throw MistakeAt(fault.Position, fault.Message);
        }
    }

    public LevelData Data => text.Data;

    /// <summary>Errors for unexpected findings of the level check, and for expected ones that did not occur.</summary>
    public IEnumerable<ContentException> Mistakes(string[] expected)
    {
        var findings = LevelCheck.Run(Data);
        foreach (var finding in findings.Where(finding => !expected.Contains(finding.Key)))
            yield return MistakeAt(text.PositionOf(finding.Place), finding.ToString());
        foreach (var missing in expected.Except(findings.Select(finding => finding.Key)))
            yield return MistakeAt(TextPosition.Start, $"expected a broken rule: {missing}");
    }

    ContentException MistakeAt(TextPosition position, string message) => new(file, position.Line, position.Column, message);
}
