/*
 * Compares sampled curves with points worked out by hand and with each other, where two ways of
 * describing a curve must give the same points.
 */
using System.Numerics;
using Modules;
using Modules.Geometry;

namespace Core.Tests.Geometry;

public class BezierTest
{
    static readonly Vector3 start = new(0, 0, 0);
    static readonly Vector3 end = new(2, 0, 0);

    [Fact]
    public void SampledCurvesLeaveOutTheStartAndReachTheEnd()
    {
        Assert.Equal([0.5f, 1, 1.5f, 2], Bezier.GetLinearCurve(start, end, 4).Select(point => point.X));
        Assert.Empty(Bezier.GetLinearCurve(start, end, 0));
        Assert.Equal(end, Bezier.GetCubicCurve(start, end, new(0, 1, 0), new(2, 1, 0), 7)[^1]);
        // Halfway, both pivots weigh 3/8, so y is 0.375 + 0.375 = 0.75.
        Assert.Equal(new Vector3(1, 0.75f, 0), Bezier.GetCubicCurve(start, end, new(0, 1, 0), new(2, 1, 0), 2)[0]);
    }

    [Fact]
    public void APositiveCurvinessBendsToTheRightOfTheWay()
    {
        Assert.Equal(Bezier.GetQuadraticCurve(start, end, new Vector3(1, -1, 0), 5), Bezier.GetQuadraticCurve(start, end, 1, 5));
        // The pivot lies at y -1 and weighs one half in the middle, hence -0.5.
        Assert.Equal(new Vector3(1, -0.5f, 0), Bezier.GetQuadraticCurve(start, end, 1, 2)[0]);
    }

    [Fact]
    public void WhatCannotBendIsStraight()
    {
        var pivot = new Vector3(1, 3, 0);
        var above = start with { Z = 8 };

        Assert.Equal(Bezier.GetLinearCurve(start, end, 5), Bezier.GetQuadraticCurve(start, end, 0, 5));
        Assert.Equal(Bezier.GetLinearCurve(start, above, 5), Bezier.GetQuadraticCurve(start, above, 1, 5));
        // Two nearly equal pivots count as one: the middle lies at y 1.5, where a true cubic would
        // reach 2.25.
        Assert.Equal(Bezier.GetQuadraticCurve(start, end, pivot, 5),
            Bezier.GetCubicCurve(start, end, pivot, pivot.Translate(1e-6f, 0, 0), 5));
    }
}
