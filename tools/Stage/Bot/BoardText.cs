using System.Text;
using Modules.Match3;

namespace Stage.Bot;

/// <summary>
/// A board as text, the top row first. A piece is its colour's first letter, any other object its kind with colour and health,
/// and each layer follows after a plus sign. A dot is an empty cell, # a hole and * a spawner.
/// </summary>
static class BoardText
{
    internal static string Of(Board board)
    {
        var text = new StringBuilder();
        var widths = Enumerable.Range(0, board.Width).Select(x => Enumerable.Range(0, board.Height).Max(y => Of(board[x, y]).Length)).ToArray();
        for (var y = board.Height - 1; y >= 0; y--)
            text.AppendLine($"{y,7} {string.Join(' ', widths.Select((width, x) => Of(board[x, y]).PadRight(width)))}".TrimEnd());
        return text.ToString();
    }

    internal static string Of(BoardObject content)
    {
        var color = content.Color == ObjectColor.None ? "" : $"{char.ToLowerInvariant(content.Color.ToString()[0])}";
        var kind = content.ObjectType == ObjectType.Object && color != "" ? "" : $"{content.ObjectType}{(color == "" ? "" : ":")}";
        return $"{kind}{color}{HealthOf(content.Health)}{LayersOf(content)}";
    }

    static string Of(Cell cell) =>
        !cell.IsActive ? "#" : $"{(cell.Spawner is null ? "" : "*")}{(cell.Content is { } content ? Of(content) : cell.Spawner is null ? "." : "")}{LayersOf(cell)}";

    static string LayersOf(ProtectableObject owner) => string.Concat(owner.Protections.Select(layer => $"+{layer.ProtectionType}{HealthOf(layer.Health)}"));

    static string HealthOf(int health) => health > 1 ? $"{health}" : "";
}
