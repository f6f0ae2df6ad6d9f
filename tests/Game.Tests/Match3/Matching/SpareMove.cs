namespace Quenlith.Tests.Match3;

/// <summary>Keeps a small board from being reshuffled by giving it a move of its own, on an island above it.</summary>
static class SpareMove
{
    /// <summary>The picture, at least four cells wide, below a row of holes and the island. Its coordinates stay as they are.</summary>
    public static string Above(string picture)
    {
        var width = TextLevel.ParseRows(picture)[0].Length;
        return $"O O D O {Holes(width - 4)}\n{Holes(width)}\n{picture}";
    }

    static string Holes(int count) => string.Join(' ', Enumerable.Repeat("#", count));
}
