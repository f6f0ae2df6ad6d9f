namespace Content.Pictures;

/// <summary>
/// Alpha bleeding: copies a shape's edge colours into the transparent texels around it. Otherwise filtering would mix in their black
/// and show a dark fringe.
/// </summary>
static class EdgeColours
{
    static readonly (int X, int Y)[] neighbours = [(-1, 0), (1, 0), (0, -1), (0, 1), (-1, -1), (1, -1), (-1, 1), (1, 1)];

    public static void Spread(Pixels picture, int reach)
    {
        var known = new bool[picture.Width, picture.Height];
        var edge = new List<(int X, int Y)>();
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
                if (picture.IsVisible(x, y))
                {
                    known[x, y] = true;
                    edge.Add((x, y));
                }

        for (var step = 0; step < reach; step++)
        {
            var next = new List<(int X, int Y)>();
            foreach (var (x, y) in edge)
                foreach (var (dx, dy) in neighbours)
                {
                    var toX = x + dx;
                    var toY = y + dy;
                    if (toX < 0 || toY < 0 || toX >= picture.Width || toY >= picture.Height || known[toX, toY])
                        continue;

                    known[toX, toY] = true;
                    picture[toX, toY] = picture[x, y] & 0x00ffffff;
                    next.Add((toX, toY));
                }
            edge = next;
        }
    }
}
