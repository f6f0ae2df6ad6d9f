namespace Modules.Match3;

/// <summary>What a tile requires of the four cells at its corner, in the order of <see cref="TileNeighbors"/>.</summary>
public readonly record struct PatternRule(
    PatternCheck HostValue, PatternCheck Neighbor0Value, PatternCheck Neighbor1Value, PatternCheck Neighbor2Value);
