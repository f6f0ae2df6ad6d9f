namespace Screenplay;

/// <summary>One line of a screenplay with the lines that are indented below it.</summary>
sealed record Block(int Line, int Indent, string Text)
{
    internal List<Block> Children { get; } = [];

    /// <summary>The text after the line's leading marker.</summary>
    internal string Body => Text.TrimStart(Text[0]).Trim();

    /// <summary>The lines of a text without blank ones and comments.</summary>
    internal static List<Block> Parse(string text)
    {
        var root = new Block(0, -1, "");
        var open = new Stack<Block>([root]);
        foreach (var (index, line) in text.ReplaceLineEndings("\n").Split('\n').Index())
        {
            var block = new Block(index + 1, line.Length - line.TrimStart().Length, line.Trim());
            if (block.Text == "" || block.Text.StartsWith('#'))
                continue;

            while (open.Peek().Indent >= block.Indent)
                open.Pop();
            open.Peek().Children.Add(block);
            open.Push(block);
        }

        return root.Children;
    }
}
