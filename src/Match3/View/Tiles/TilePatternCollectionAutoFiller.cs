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

    /// <summary>What an outer corner asks of its diagonal neighbour: with one there, a bridge takes its place.</summary>
    readonly PatternCheck unbridged = useDiagonalBridge ? Out : Any;

    /// <summary>What the corner of a hole asks of its diagonal neighbour: beside a bridge it needs none.</summary>
    readonly PatternCheck closed = useDiagonalBridge ? Any : In;

    /// <summary>In the order of <see cref="TileNeighbors.Position"/>.</summary>
    internal TilePattern[][] AllQuarters() => [LeftDownCollection(), LeftUpCollection(), RightUpCollection(), RightDownCollection()];

    static TilePattern Tile(int x, int y, PatternCheck host, PatternCheck neighbor0, PatternCheck neighbor1, PatternCheck neighbor2) =>
        new(x, y, new PatternRule(host, neighbor0, neighbor1, neighbor2));

    TilePattern[] Interior(int x, int y) =>
        useDiagonalBridge ? [Tile(x, y, In, Any, In, Any), Tile(x, y, In, In, Any, In)] : [Tile(x, y, In, In, Any, In)];

    TilePattern[] LeftDownCollection() =>
    [
        Tile(1, 1, In, Out, unbridged, Out),
        Tile(3, 1, In, Out, Out, In),
        Tile(7, 1, Out, Out, Out, In),
        Tile(1, 3, In, In, Out, Out),
        Tile(3, 3, Out, In, closed, In),
        Tile(5, 3, In, In, In, Out),
        Tile(7, 3, Out, Out, In, In),
        Tile(3, 5, In, Out, In, In),
        .. Interior(5, 5),
        Tile(1, 7, Out, In, Out, Out),
        Tile(3, 7, Out, In, In, Out),
        Tile(7, 7, Out, Out, In, Out),
    ];

    TilePattern[] LeftUpCollection() =>
    [
        Tile(1, 0, Out, Out, Out, In),
        Tile(3, 0, Out, Out, In, In),
        Tile(7, 0, Out, Out, In, Out),
        Tile(1, 2, In, Out, Out, In),
        Tile(3, 2, In, In, In, Out),
        .. Interior(5, 2),
        Tile(7, 2, Out, In, In, Out),
        Tile(3, 4, Out, In, closed, In),
        Tile(5, 4, In, Out, In, In),
        Tile(1, 6, In, Out, unbridged, Out),
        Tile(3, 6, In, In, Out, Out),
        Tile(7, 6, Out, In, Out, Out),
    ];

    TilePattern[] RightUpCollection() =>
    [
        Tile(0, 0, Out, Out, In, Out),
        Tile(2, 0, Out, In, In, Out),
        Tile(6, 0, Out, In, Out, Out),
        Tile(0, 2, Out, Out, In, In),
        .. Interior(2, 2),
        Tile(4, 2, In, Out, In, In),
        Tile(6, 2, In, In, Out, Out),
        Tile(2, 4, In, In, In, Out),
        Tile(4, 4, Out, In, closed, In),
        Tile(0, 6, Out, Out, Out, In),
        Tile(2, 6, In, Out, Out, In),
        Tile(6, 6, In, Out, unbridged, Out),
    ];

    TilePattern[] RightDownCollection() =>
    [
        Tile(0, 1, Out, In, Out, Out),
        Tile(2, 1, In, In, Out, Out),
        Tile(6, 1, In, Out, unbridged, Out),
        Tile(0, 3, Out, In, In, Out),
        Tile(2, 3, In, Out, In, In),
        Tile(4, 3, Out, In, closed, In),
        Tile(6, 3, In, Out, Out, In),
        .. Interior(2, 5),
        Tile(4, 5, In, In, In, Out),
        Tile(0, 7, Out, Out, In, Out),
        Tile(2, 7, Out, Out, In, In),
        Tile(6, 7, Out, Out, Out, In),
    ];
}
