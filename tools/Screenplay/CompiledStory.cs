using Modules.Story;

namespace Screenplay;

/// <summary>One screenplay as the game plays it, with its mistakes and the lines that its records come from.</summary>
public sealed class CompiledStory(string file)
{
    readonly Dictionary<object, int> lines = new(ReferenceEqualityComparer.Instance);
    readonly HashSet<Mistake> mistakes = [];

    public string File => file;

    public string Name => Script.Name!;

    public ScriptData Script { get; } = new() { Name = Path.GetFileNameWithoutExtension(file) };

    public IReadOnlyList<Mistake> Mistakes => [.. mistakes.OrderBy(mistake => mistake.Line)];

    /// <summary>The story that every reader has finished before this one, and the line that says so.</summary>
    internal (string Name, int Line)? Predecessor { get; set; }

    /// <summary>Scenes that play only in a recap.</summary>
    internal HashSet<SceneData> RecapScenes { get; } = [];

    internal void Locate(object record, int line) => lines[record] = line;

    internal void Report(int line, string text) => mistakes.Add(new Mistake(file, line, text));

    internal void Report(object record, string text) => Report(LineOf(record), text);

    internal int LineOf(object record) => lines.GetValueOrDefault(record, 1);
}
