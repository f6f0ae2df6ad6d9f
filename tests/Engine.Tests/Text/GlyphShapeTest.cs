/*
 * Checks the distance field that GlyphShape measures from a closed outline, using rectangles 20
 * high built by Box.
 */
using System.Numerics;
using Engine.Text;

namespace Engine.Tests.Text;

public class GlyphShapeTest
{
    const int Spread = 4;

    [Fact]
    public void PartsThatOverlapGiveTheDistancesOfOneShape()
    {
        // The field is the box grown by Spread on each side: 30 + 8 wide, 20 + 8 high, from x -4
        // and top 24.
        var whole = new GlyphShape(Box(0, 30), Spread).Measure();
        var overlapping = new GlyphShape([.. Box(0, 20), .. Box(10, 30)], Spread).Measure();

        Assert.Equal((38, 28, -4f, 24f), (whole.Width, whole.Height, whole.Left, whole.Top));
        Assert.Equal(whole.Distances, overlapping.Distances);
    }

    [Fact]
    public void AFieldFallsEvenlyFromInkToBlank()
    {
        var field = new GlyphShape(Box(0, 30), Spread).Measure();

        // Half a pixel on either side of the edge, then a pixel further each time.
        var row = field.Distances.Skip(14 * field.Width).Take(9);
        // A pixel counts 32 and the edge 128, so 3.5 outside gives 16, and 4.5 inside is capped at
        // 255.
        Assert.Equal([16, 48, 80, 112, 144, 176, 208, 240, 255], row.Select(distance => (int)distance));
    }

    static List<GlyphLine> Box(float left, float right)
    {
        Vector2[] corners = [new(left, 0), new(right, 0), new(right, 20), new(left, 20)];
        return corners.Select((corner, i) => new GlyphLine(corner, corners[(i + 1) % 4])).ToList();
    }
}
