namespace Modules.Match3;

/// <summary>What a tile asks of the four cells at its corner, in the order of <see cref="TileNeighbors"/>.</summary>
public readonly record struct PatternRule(PatternCheck Host, PatternCheck Neighbor0, PatternCheck Neighbor1, PatternCheck Neighbor2)
{
    public bool Match(TileNeighbors tile) =>
        Match(Host, tile.Host) && Match(Neighbor0, tile.Neighbor0) && Match(Neighbor1, tile.Neighbor1) && Match(Neighbor2, tile.Neighbor2);

    static bool Match(PatternCheck check, bool isPresent) => check == PatternCheck.DontCare || isPresent == (check == PatternCheck.Presented);
}
