using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Fits the board between the host's panels and slides it into place. The board must start at the world's origin.</summary>
[Single]
public class BoardScaleManager : BoardManager
{
    /// <summary>The widest aspect ratio up to which the board scales with the screen.</summary>
    const float WidestAspect = 9f / 16;

    /// <summary>Where the board's centre goes, from 0 at the left panel to 1 at the right one.</summary>
    public float relativeXPosition = 0.5f;

    /// <summary>Where the board's centre goes, from 0 at the bottom panel to 1 at the top one.</summary>
    public float relativeYPosition = 0.5f;

    Vector3 targetPosition;

    static Match3ExternalManager Host => Match3LevelsManager.Host;

    static Camera GameCamera => Match3Camera.EngineCamera;

    /// <summary>Scales the board, then centres it at once or puts it below the screen for <see cref="MoveBoard"/>.</summary>
    public virtual void Init(bool isInactiveCellIncluding, LevelPartData? levelPartData, bool shouldSetBoardInCenter)
    {
        board.Transform.LocalScale = new Vector3(GetScale());

        var center = board.GetBoardEdges(isInactiveCellIncluding, levelPartData).Center;
        var offset = GetPlaceBetweenPanels() - center;
        if (shouldSetBoardInCenter)
        {
            board.Transform.Position += offset;
            return;
        }

        Host.DisableBoardObjectsVisual(board);
        targetPosition = offset;
        board.Transform.Position += new Vector3(offset.X, -Screen.Height - 2 * center.Y, 0);
    }

    /// <summary>Slides the board into place and then calls back. A level of several parts is placed at once: its camera pans instead.</summary>
    public void MoveBoard(Action callback)
    {
        if (board.LevelParts.Count < 2 && Visuals.Library[CurvePlacement.BoardMovement, useDefault: false] is { } movement)
        {
            var slide = board.Transform.MoveTo(targetPosition, movement.Time).Ease(movement.PositionCurve);
            Match3TweenManager.AddTween(slide.WhenUpdated(Host.UpdateTweenMethod(board)).WhenDone(callback), Owner.Scene);
            return;
        }

        board.Transform.Position = targetPosition;
        callback();
    }

    /// <summary>The scale at which a board of the nominal size fills the free area.</summary>
    float GetScale()
    {
        var halfBoard = new Vector3(Settings.Match3.BoardWidth, Settings.Match3.BoardHeight, 0) * Cell.Size / 2;
        var position = board.Transform.Position;
        var sizeOnScreen = GameCamera.WorldToScreen(position + halfBoard) - GameCamera.WorldToScreen(position - halfBoard);

        var freeWidth = MathF.Min(Screen.Width, Screen.Height * WidestAspect) - Host.LeftPanelWidth - Host.RightPanelWidth;
        var freeHeight = Screen.Height - Host.UpPanelHeight - Host.BottomPanelHeight;
        return MathF.Min(freeWidth / sizeOnScreen.X, freeHeight / sizeOnScreen.Y);
    }

    Vector3 GetPlaceBetweenPanels()
    {
        var min = GameCamera.ScreenToWorld(new Vector3(Host.LeftPanelWidth, Host.BottomPanelHeight, 0));
        var max = GameCamera.ScreenToWorld(new Vector3(Screen.Width - Host.RightPanelWidth, Screen.Height - Host.UpPanelHeight, 0));
        return new Vector3(float.Lerp(min.X, max.X, relativeXPosition), float.Lerp(min.Y, max.Y, relativeYPosition), 0);
    }
}
