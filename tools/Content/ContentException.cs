namespace Content;

/// <summary>An error in a source file, in MSBuild's format, which editors turn into a link.</summary>
public sealed class ContentException(string file, int line, int column, string expected)
    : Exception($"{file}({line},{column}): error CONTENT: {expected}")
{
    public string File { get; } = file;
    public int Line { get; } = line;
    public int Column { get; } = column;
}
