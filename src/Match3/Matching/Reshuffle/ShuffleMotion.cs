/*
 * Animates a reshuffle in two phases that must run in order. The way in stores a path for each
 * filled cell, and the way out looks up those paths, so a cell without one gets no flight. Flights
 * are routines on the owner that hold the cell rather than the piece, which lets the caller
 * exchange contents between the phases. Each phase starts all its flights together and calls back
 * once the last has ended.
 */
using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>
/// Shows one reshuffle: every piece spirals into the middle while it shrinks, then each cell's new piece spirals back out, ring
/// by ring. A cell that loses its piece on the way counts as arrived.
/// </summary>
sealed class ShuffleMotion(Board board, Component owner, List<Cell> cells)
{
    const float ObjectAnimationInTime = 0.6f;
    const float ObjectScaleDownTime = 0.5f;
    const float ObjectScaleFactor = 0.5f;
    const float ObjectAnimationOutTime = 0.3f;
    const float ObjectAnimationOutDelayStep = 0.05f;
    /// <summary>
    /// 40 steps of 15 degrees turn a piece by 600 degrees, or one and two thirds turns.
    /// </summary>
    const int ObjectRotateSteps = 40;
    const float ObjectRotateAngleStep = 15;
    const int SpecialShuffleInSortingOrder = 1000;
    const int SpecialShuffleOutSortingOrder = 0;
    const float CenterDepth = -5;
    /// <summary>
    /// Added to the centre's depth: the spiral runs at -5 - 3 = -8, and only its last point lies at
    /// -5.
    /// </summary>
    const float SpiralDepth = -3;

    /// <summary>For each cell, the path from it to the centre, which its new piece follows backwards.</summary>
    readonly Dictionary<Cell, List<Vector3>> shuffleOutMovementPoints = [];

    public void RunObjectsShuffleInDynamic(Action callback)
    {
        var edges = board.GetBoardEdges(false, null);
        var center = new Vector3((edges.minX + edges.maxX) / 2, (edges.minY + edges.maxY) / 2, CenterDepth);
        // Half the diagonal between opposite corner cells of a square with the part's longer side;
        // it scales distances for the start delays.
        var boardHalfDiagonalLength = (Math.Max(board.PartWidth, board.PartHeight) - 1) * Cell.Size * MathF.Sqrt(2) / 2;

        var flights = new List<Routine>();
        foreach (var cell in cells.Where(cell => !cell.IsContentNull))
        {
            var piece = cell.Content!;
            var start = piece.Transform.Position;
            piece.VisualComponent.ChangeSortingLayer(SortingLayerNames.BoardMask, SpecialShuffleInSortingOrder);
            // Acts only on a piece whose visual has a sorter, and comes second so that the
            // sorter's layer replaces the one just set.
            piece.ChangeSortingLayerToUpper();
            // The angle step has the opposite sign to the way in, so that this path, followed
            // backwards, turns in the same direction.
            shuffleOutMovementPoints[cell] = Spiral(start, center, ObjectRotateAngleStep);

            // Outer pieces leave first. On a 9 by 9 part, ignoring depth, a piece two cells from
            // the centre waits 1 - 2 / 5.66 = 0.65 seconds, then flies for 0.65 * 0.6 = 0.39.
            var startDelay = 1 - Vector3.Distance(center, start) / boardHalfDiagonalLength;
            flights.Add(owner.StartRoutine(FlyIn(cell, Spiral(start, center, -ObjectRotateAngleStep), startDelay)));
        }
        owner.StartRoutine(CallAfter(flights, callback));
    }

    public void RunObjectsShuffleOutDynamic(Action callback)
    {
        var flights = new List<Routine>();
        foreach (var (cell, ring) in ShuffleRings.Order(board, cells))
            if (shuffleOutMovementPoints.TryGetValue(cell, out var points))
                flights.Add(owner.StartRoutine(FlyOut(cell, points, ring * ObjectAnimationOutDelayStep)));
        owner.StartRoutine(CallAfter(flights, callback));
    }

    static IEnumerator<Wait> CallAfter(List<Routine> flights, Action callback)
    {
        // Waiting in turn lasts only as long as the slowest flight, since all are already running.
        foreach (var flight in flights)
            yield return Wait.For(flight);
        callback();
    }

    /// <summary>The points from a position to the centre: the radius shrinks evenly while the angle advances by one step per point.</summary>
    static List<Vector3> Spiral(Vector3 start, Vector3 center, float degreesPerPoint)
    {
        var away = start - center;
        var bearing = MathF.Atan2(away.Y, away.X);
        var points = new List<Vector3>(ObjectRotateSteps + 2) { start };
        for (var step = 1; step <= ObjectRotateSteps; step++)
        {
            var radius = away.Length() * (ObjectRotateSteps - step) / ObjectRotateSteps;
            var (sin, cos) = MathF.SinCos(bearing + float.DegreesToRadians(degreesPerPoint * step));
            points.Add(center + new Vector3(radius * cos, radius * sin, SpiralDepth));
        }
        points.Add(center);
        return points;
    }

    static void Scale(Cell cell, float scale, float seconds, Ease ease)
    {
        if (cell.Content is { } piece)
            Match3TweenManager.AddTween(piece.Transform.ScaleTo(scale, seconds).Ease(ease), cell.Owner.Scene);
    }

    /// <summary>Moves the cell's piece through the points; each takes at least one frame.</summary>
    static IEnumerator<Wait> Follow(Cell cell, List<Vector3> points, float seconds)
    {
        foreach (var point in points)
        {
            // On the way out 0.3 / 42 is about 0.007 seconds, less than a frame at 60 fps, so the
            // frame rate sets the real duration.
            yield return Wait.For(seconds / points.Count);
            // Read anew after each wait, because the content may have changed meanwhile.
            if (cell.Content is not { } piece)
                yield break;
            piece.Transform.Position = point;
        }
    }

    IEnumerator<Wait> FlyIn(Cell cell, List<Vector3> points, float startDelay)
    {
        yield return Wait.For(startDelay);
        Scale(cell, ObjectScaleFactor, ObjectScaleDownTime, Ease.InSine);
        yield return Wait.For(owner.StartRoutine(Follow(cell, points, startDelay * ObjectAnimationInTime)));
    }

    IEnumerator<Wait> FlyOut(Cell cell, List<Vector3> points, float delay)
    {
        yield return Wait.For(delay);
        Scale(cell, 1, ObjectAnimationOutTime, Ease.OutSine);
        // Reverses the stored list in place, so each path serves one way out; the next way in
        // stores a new one.
        points.Reverse();
        yield return Wait.For(owner.StartRoutine(Follow(cell, points, ObjectAnimationOutTime)));

        cell.Content?.VisualComponent.ChangeSortingLayer(SortingLayerNames.Objects, SpecialShuffleOutSortingOrder);
        cell.UpdateContentAndProtectionsSortingLayers();
    }
}
