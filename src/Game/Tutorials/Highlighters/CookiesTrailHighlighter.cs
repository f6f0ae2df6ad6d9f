using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>The way that the board's second cookie still has to go, or that of its only one.</summary>
public sealed class CookiesTrailHighlighter : BaseHighliter
{
    public override IEnumerable<Cell> GetCells() =>
        Board.CookiesManager?.CookiesMainModules.Take(2).LastOrDefault()?.Directions.Select(place => Board[place]) ?? [];
}
