namespace Modules.Match3;

/// <summary>
/// The rules of the four quarters, in the order in which they are tried. A sheet shows a ring of 3 x 3 cells around a hole;
/// each rule names a cell of the sheet and asks for the neighbours that it has there.
/// </summary>
sealed class TilePatternCollectionAutoFiller(bool useDiagonalBridge)
{
    const PatternCheck Any = PatternCheck.DontCare;
    const PatternCheck In = PatternCheck.Presented;
    const PatternCheck Out = PatternCheck.Empty;

    /// <summary>What an outer corner requires of its diagonal neighbour: with one there, a bridge replaces the corner.</summary>
    readonly PatternCheck unbridged = useDiagonalBridge ? Out : Any;

    /// <summary>What the corner of a hole requires of its diagonal neighbour: beside a bridge it needs none.</summary>
    readonly PatternCheck closed = useDiagonalBridge ? Any : In;

    /// <summary>In the order of <see cref="TileNeighbors.Position"/>.</summary>
    internal TilePattern[][] AllQuarters() => [LeftDownCollection(), LeftUpCollection(), RightUpCollection(), RightDownCollection()];

    static TilePattern Build(int x, int y, PatternCheck host, PatternCheck neighbor0, PatternCheck neighbor1, PatternCheck neighbor2) =>
        new(x, y, new PatternRule(host, neighbor0, neighbor1, neighbor2));

    /// <summary>The rules of a quarter inside the surface.</summary>
    TilePattern[] BuildStrongQuadRules(int x, int y) =>
        useDiagonalBridge ? [Build(x, y, In, Any, In, Any), Build(x, y, In, In, Any, In)] : [Build(x, y, In, In, Any, In)];

    TilePattern[] LeftDownCollection() =>
    [
        Build(1, 1, In, Out, unbridged, Out),
        Build(3, 1, In, Out, Out, In),
        Build(7, 1, Out, Out, Out, In),
        Build(1, 3, In, In, Out, Out),
        Build(3, 3, Out, In, closed, In),
        Build(5, 3, In, In, In, Out),
        Build(7, 3, Out, Out, In, In),
        Build(3, 5, In, Out, In, In),
        .. BuildStrongQuadRules(5, 5),
        Build(1, 7, Out, In, Out, Out),
        Build(3, 7, Out, In, In, Out),
        Build(7, 7, Out, Out, In, Out),
    ];

    TilePattern[] LeftUpCollection() =>
    [
        Build(1, 0, Out, Out, Out, In),
        Build(3, 0, Out, Out, In, In),
        Build(7, 0, Out, Out, In, Out),
        Build(1, 2, In, Out, Out, In),
        Build(3, 2, In, In, In, Out),
        .. BuildStrongQuadRules(5, 2),
        Build(7, 2, Out, In, In, Out),
        Build(3, 4, Out, In, closed, In),
        Build(5, 4, In, Out, In, In),
        Build(1, 6, In, Out, unbridged, Out),
        Build(3, 6, In, In, Out, Out),
        Build(7, 6, Out, In, Out, Out),
    ];

    TilePattern[] RightUpCollection() =>
    [
        Build(0, 0, Out, Out, In, Out),
        Build(2, 0, Out, In, In, Out),
        Build(6, 0, Out, In, Out, Out),
        Build(0, 2, Out, Out, In, In),
        .. BuildStrongQuadRules(2, 2),
        Build(4, 2, In, Out, In, In),
        Build(6, 2, In, In, Out, Out),
        Build(2, 4, In, In, In, Out),
        Build(4, 4, Out, In, closed, In),
        Build(0, 6, Out, Out, Out, In),
        Build(2, 6, In, Out, Out, In),
        Build(6, 6, In, Out, unbridged, Out),
    ];

    TilePattern[] RightDownCollection() =>
    [
        Build(0, 1, Out, In, Out, Out),
        Build(2, 1, In, In, Out, Out),
        Build(6, 1, In, Out, unbridged, Out),
        Build(0, 3, Out, In, In, Out),
        Build(2, 3, In, Out, In, In),
        Build(4, 3, Out, In, closed, In),
        Build(6, 3, In, Out, Out, In),
        .. BuildStrongQuadRules(2, 5),
        Build(4, 5, In, In, In, Out),
        Build(0, 7, Out, Out, In, Out),
        Build(2, 7, Out, Out, In, In),
        Build(6, 7, Out, Out, Out, In),
    ];
}
