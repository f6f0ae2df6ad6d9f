using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>Timing and colours of the notices. Times are seconds.</summary>
public class AnswerNotificationSettings : Asset
{
    public float ShowDuration { get; init; } = 0.5f;

    /// <summary>How long a notice stays.</summary>
    public float Delay { get; init; } = 2;

    public float HideDuration { get; init; } = 1;

    /// <summary>The scale that a notice grows from and shrinks to.</summary>
    public float ScaleValue { get; init; } = 0.8f;

    public Color BestChoiceColor { get; init; }

    public Color ImportantChoiceColor { get; init; }

    public Color MemorizedChoiceColor { get; init; }

    public AnimationCurve? ShowAnimationCurve { get; init; }

    public AnimationCurve? HideAnimationCurve { get; init; }

    /// <summary>Null for the kind that shows no notice.</summary>
    public Color? ColorOf(AnswerNotificationType type) => type switch
    {
        AnswerNotificationType.Best => BestChoiceColor,
        AnswerNotificationType.Important => ImportantChoiceColor,
        AnswerNotificationType.Remember => MemorizedChoiceColor,
        _ => null,
    };
}
