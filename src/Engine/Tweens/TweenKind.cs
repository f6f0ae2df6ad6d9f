namespace Engine.Tweens;

/// <summary>What a <see cref="TweenComponent"/> changes, and which of its end values counts.</summary>
public enum TweenKind
{
    None,

    /// <summary>The position in the world, to the vector.</summary>
    Move,
    LocalMove,

    /// <summary>The rectangle's position against its anchors.</summary>
    AnchoredMove,

    /// <summary>The angle in the world, to the number.</summary>
    Rotate,
    LocalRotate,
    Scale,

    /// <summary>Width and height of the rectangle, to the vector.</summary>
    Size,

    /// <summary>The colour of what is drawn, to the colour.</summary>
    Color,

    /// <summary>The alpha of a canvas group, or else of what is drawn, to the number.</summary>
    Fade,

    /// <summary>Types the text.</summary>
    Text,
}
