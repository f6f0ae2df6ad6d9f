using Modules.Match3;

namespace Stage.RandomLevels;

/// <summary>One cell of a <see cref="LevelDraft"/>, in the words of the notation.</summary>
sealed class DraftCell
{
    internal const string Hole = "hole";
    internal const string Spawner = "spawner";

    const string AnyPiece = "any";

    /// <summary>An object with its layers, or the cell's kind if it is a hole or a spawner.</summary>
    internal string Content { get; set; } = AnyPiece;

    internal Direction Gravity { get; set; } = Direction.Down;

    /// <summary>The cell's own layers and options.</summary>
    internal List<string> Floor { get; } = [];

    internal Dictionary<Direction, string> Borders { get; } = [];

    internal bool IsSpawner => Content.StartsWith(Spawner, StringComparison.Ordinal);

    internal bool IsField => Content != Hole && !IsSpawner;

    internal bool IsTaken => Content != AnyPiece;

    public override string ToString() => string.Join(", ", [$"falls {LevelDraft.Name(Gravity)}", Content, .. Floor, .. Borders.Values]);
}
