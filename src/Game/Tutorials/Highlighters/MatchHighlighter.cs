using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>The cells of the move that the tutorial teaches.</summary>
public sealed class MatchHighlighter : BaseHighliter
{
    public override IEnumerable<Cell> GetCells() => matchesInfo.SelectMany(match => match.GetCells());
}
