using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>The look of the bubbles of one kind of line.</summary>
public class BubbleVisualSettings : Asset
{
    public ReplicaType ReplicaType { get; init; }

    public float BubbleImageMinWidth { get; init; }

    public float BubbleImageMaxWidth { get; init; } = 700;

    public float BubbleImageMinHeight { get; init; }

    public Border TextMargin { get; init; }

    public Sprite? BackSprite { get; init; }

    public Sprite? BackNameSprite { get; init; }

    /// <summary>The tail.</summary>
    public Sprite? PointerSprite { get; init; }

    /// <summary>From the bubble's side to the tail.</summary>
    public float PointerOffsetWidth { get; init; }

    /// <summary>From the bubble's edge outwards to the tail's base.</summary>
    public float PointerOffsetHeight { get; init; }

    public Vector3 PointerRotation { get; init; }

    public Vector2 NameOffset { get; init; }
}
