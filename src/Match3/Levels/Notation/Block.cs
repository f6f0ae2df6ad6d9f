namespace Modules.Match3.Notation;

/// <summary>A line that begins at the margin, with the indented lines below it.</summary>
sealed record Block(WordReader Head, List<WordReader> Body)
{
    /// <summary>Splits a text into blocks, skipping empty lines and comments.</summary>
    internal static List<Block> Split(string text)
    {
        var blocks = new List<Block>();
        foreach (var line in text.Split('\n').Select((line, index) => new WordReader(line, index + 1)).Where(line => !line.IsAtEnd))
        {
            if (!line.IsIndented)
                blocks.Add(new Block(line, []));
            else if (blocks.Count > 0)
                blocks[^1].Body.Add(line);
            else
                throw line.Error("a line that begins at the margin");
        }

        return blocks;
    }

    /// <summary>Throws if anything is left unread.</summary>
    internal void ExpectEnd()
    {
        Head.ExpectEnd();
        Body.ForEach(line => line.ExpectEnd());
    }
}
