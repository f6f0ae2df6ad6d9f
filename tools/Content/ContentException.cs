namespace Content;

/// <summary>A mistake in a source file, told in the form that editors and the build turn into a link.</summary>
public sealed class ContentException(string file, int line, int column, string expected)
    : Exception($"{file}({line},{column}): error CONTENT: {expected}")
{
    public string File { get; } = file;
    public int Line { get; } = line;
    public int Column { get; } = column;
}
