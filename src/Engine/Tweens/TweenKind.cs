namespace Engine.Tweens;

/// <summary>What a <see cref="TweenComponent"/> animates, and which of its end values it uses.</summary>
public enum TweenKind
{
    None,

    /// <summary>The world position, to <see cref="TweenComponent.endVector"/>.</summary>
    Move,
    LocalMove,

    /// <summary>The rectangle's anchored position.</summary>
    AnchoredMove,

    /// <summary>The world angle, to <see cref="TweenComponent.endNumber"/>.</summary>
    Rotate,
    LocalRotate,
    Scale,

    /// <summary>The rectangle's size, to <see cref="TweenComponent.endVector"/>.</summary>
    Size,

    /// <summary>The visual's colour, to <see cref="TweenComponent.endColor"/>.</summary>
    Color,

    /// <summary>The alpha of a canvas group, or else of the visual, to <see cref="TweenComponent.endNumber"/>.</summary>
    Fade,

    /// <summary>Types the text.</summary>
    Text,
}
