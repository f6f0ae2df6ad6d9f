/*
 * Checks equation solvers, number pairs read from text, scaled rectangles and vector comparison
 * against results that can be worked out by hand.
 */
using System.Numerics;
using Engine;
using Modules.Geometry;

namespace Core.Tests.Geometry;

public class GeometryTest
{
    /// <summary>
    /// The order of the roots is part of the expectation. A double root is listed once: x³ - 3x - 2
    /// has -1 twice and gives 2 and -1.
    /// </summary>
    [Theory]
    [InlineData(1, -6, 11, -6, new float[] { 1, 3, 2 })]
    [InlineData(2, -12, 22, -12, new float[] { 1, 3, 2 })]
    [InlineData(1, 0, 0, -8, new float[] { 2 })]
    [InlineData(1, 0, -3, -2, new float[] { 2, -1 })]
    public void CubicEquationsAreSolved(float a, float b, float c, float d, float[] roots) =>
        AssertNear(roots, CubicFunction.Solutions(a, b, c, d));

    /// <summary>
    /// The roots belong to x⁴ + bx³ + cx² + dx + e. Where roots are not real, NaN keeps their
    /// places, so four entries come back for x⁴ = 1.
    /// </summary>
    [Theory]
    [InlineData(0, -5, 0, 4, new float[] { 2, -2, 1, -1 })]
    [InlineData(-10, 35, -50, 24, new float[] { 4, 1, 3, 2 })]
    [InlineData(-5, 5, 5, -6, new float[] { 2, 1, 3, -1 })]
    [InlineData(0, 0, 0, -1, new float[] { 1, -1, float.NaN, float.NaN })]
    public void QuarticEquationsAreSolved(float b, float c, float d, float e, float[] roots) =>
        AssertNear(roots, QuadraticFunction.Solutions(5, b, c, d, e));

    static void AssertNear(float[] expected, List<float> actual)
    {
        Assert.Equal(expected.Length, actual.Count);
        Assert.All(expected.Zip(actual), pair => Assert.Equal(pair.First, pair.Second, 0.01f));
    }

    /// <summary>
    /// A wrong number of parts makes the whole pair zero, while an unreadable part becomes zero
    /// alone.
    /// </summary>
    [Theory]
    [InlineData("3 -4", 3, -4)]
    [InlineData("  3   -4 ", 3, -4)]
    [InlineData("3", 0, 0)]
    [InlineData("1 2 3", 0, 0)]
    [InlineData("a 5", 0, 5)]
    [InlineData(null, 0, 0)]
    public void PairsAreReadFromText(string? text, int x, int y)
    {
        var pair = (Vector2i)text;

        Assert.Equal(new Vector2i(x, y), pair);
        Assert.Equal(pair, (Vector2i)pair.ToString());
    }

    [Fact]
    public void RectanglesGrowAwayFromThePoint()
    {
        var rect = Rect.FromSize(1, 1, 2, 4);

        // The centre (2, 3) stays put, so doubling 2 by 4 moves the corner to (0, -1).
        Assert.Equal(Rect.FromSize(0, -1, 4, 8), rect.ScaleSizeBy(2));
        Assert.Equal(Rect.FromSize(2, 2, 4, 8), rect.ScaleSizeBy(2, Vector2.Zero));
        Assert.Equal(-2, rect.ScaleSizeBy(-1).Width);
    }

    [Fact]
    public void VectorsAreComparedAndHeldPartByPart()
    {
        Assert.Equal(new Vector3(1, 0, 0.5f), new Vector3(5, -5, 0.5f).Clamp(0, 1));
        Assert.False(Vector3.One.CompareTo(Vector3.One, 0));
        // The limit itself is excluded: a difference of 0.5 fails against 0.5, while 0.4 passes.
        Assert.False(Vector3.One.CompareTo(new Vector3(1, 1, 1.5f), 0.5f));
        Assert.True(Vector2.One.CompareTo(new Vector2(1, 1.4f), 0.5f));
    }
}
