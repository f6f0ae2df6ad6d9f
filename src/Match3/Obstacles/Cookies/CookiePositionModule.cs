using System.Numerics;
using Engine;

namespace Modules.Match3;

/// <summary>The geometry of a cookie's way: lays it out in unit steps, plans moves along it and keeps its view in step.</summary>
public sealed class CookiePositionModule : Component
{
    /// <summary>A walking cookie passes this far in front of the cells.</summary>
    static readonly Vector3 aboveCell = new(0, 0, -10);

    static readonly Vector2Int noCell = new(-1, -1);

    Board board = null!;
    CookieInfoModule info = null!;
    CookieWayViewModule? cookieWayViewModule;

    /// <summary>The steps left on the way.</summary>
    public int WayCount => Math.Max(info.directions.Count - 1, 0);

    /// <summary>None for anything but a unit step along a row or a column.</summary>
    public static Direction TranslateVectorToDirection(Vector2Int step) =>
        Math.Abs(step.x) + Math.Abs(step.y) == 1 ? DirectionExtensions.Along(step) : Direction.None;

    public void Initialize(Board board, CookieInfoModule info)
    {
        this.board = board;
        this.info = info;
        cookieWayViewModule = Find<CookieWayViewModule>();
        cookieWayViewModule?.Initialize(board, info);
    }

    /// <summary>Turns the corners of the way into unit steps, and draws it.</summary>
    public void MakeWay()
    {
        var current = info.cookiePosition;
        foreach (var corner in info.CookieInfo.heartWayCoordinats!)
        {
            info.errorFound |= corner.x != current.x && corner.y != current.y;
            for (; current != corner; current += info.directions[^1])
                info.directions.Add(new Vector2Int(Math.Sign(corner.x - current.x), Math.Sign(corner.y - current.y)));
        }

        info.directions.Add(Vector2Int.Zero);
        cookieWayViewModule?.DrawWay();
    }

    /// <summary>The cell after the given number of steps, clamped to the end of the way.</summary>
    public Vector2Int GetMoveFinishPosition(int count) =>
        info.directions.Take(Math.Min(count, WayCount)).Aggregate(info.cookiePosition, (cell, step) => cell + step);

    public void RefreshMoveFinishPosition(int count) => info.moveFinishPosition = GetMoveFinishPosition(count);

    public void ResetMoveFinishPosition() => info.moveFinishPosition = noCell;

    /// <summary>Plans the cells of a move, and drops the corners that it reaches.</summary>
    public void GetWayCoordinates(int count)
    {
        info.WayPositions.Clear();
        info.WayCoordinates.Clear();
        var corners = info.CookieInfo.heartWayCoordinats!;
        var current = info.cookiePosition;
        foreach (var step in info.directions.Take(count))
        {
            current += step;
            info.WayPositions.Add(PositionFromCoordinates(current));
            info.WayCoordinates.Add(current);
            if (corners.Count > 0 && corners[0] == current)
                corners.RemoveAt(0);
        }
    }

    public Vector3 PositionFromCoordinates(Vector2Int coordinates) => board[coordinates].Transform.Position + aboveCell;

    public void SetCookiePosition(Vector2Int coordinates) => info.cookiePosition = coordinates;

    /// <summary>Takes the next step off the way and off its view.</summary>
    public void DisableCurrentWayElement()
    {
        if (cookieWayViewModule?.TryDisableCurrentWayElement() != false)
            info.directions.RemoveAt(0);
    }

    /// <inheritdoc cref="DisableCurrentWayElement"/>
    public void RemoveDirection() => DisableCurrentWayElement();

    public void RemoveFirstWayCoordinate()
    {
        if (info.WayCoordinates.Count > 0)
            info.WayCoordinates.RemoveAt(0);
    }

    public void UpdateWayElements() => cookieWayViewModule?.UpdateWayElements();

    public void DisableAllWayElements() => cookieWayViewModule?.DisableAllWayElements();

    public void UpdateVisual() => cookieWayViewModule?.UpdateVisual();

    /// <summary>Empties the way and destroys its elements.</summary>
    public void Clear()
    {
        info.directions.Clear();
        cookieWayViewModule?.DestructWay();
    }

    protected override void OnDisabled() => cookieWayViewModule?.Destroy();
}
