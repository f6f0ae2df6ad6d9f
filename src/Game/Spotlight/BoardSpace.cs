using System.Numerics;
using Modules.Match3;

namespace Quenlith.Match3.Fading;

/// <summary>
/// Converts board positions to interface positions. The board's camera travels between the parts of a level; the interface's does not.
/// </summary>
public static class BoardSpace
{
    /// <summary>The position in the interface's world that covers a position in the board's, with z 0.</summary>
    public static Vector3 ToInterface(Vector3 boardPosition) =>
        (boardPosition + UiManager.Instance.UiCamera.Transform.Position - Match3Camera.EngineCamera.Transform.Position) with { Z = 0 };

    public static float HalfCellSize(this Board board) => board.Transform.LocalScale.X * Cell.Size / 2;
}
