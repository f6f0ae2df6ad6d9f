using System.Numerics;
using Engine;
using Engine.Interface;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>The list in which phone lines pile up. Its content is anchored at the bottom, so each new line pushes the others up.</summary>
public class BubbleCarusel : Component
{
    const float GrowSeconds = 0.3f;

    public ScrollView messageScroll = null!;
    public float itemSpacing;

    Sequence? sequence;
    float emptyHeight;

    public bool IsEmpty => Content.Transform.Children.Count == 0;

    /// <summary>The height that its lines take.</summary>
    public float FilledHeight => Content.Size.Y - emptyHeight;

    /// <summary>Zero without a line.</summary>
    public float NewestLineHeight => IsEmpty ? 0 : Content.Transform.Children[^1].Get<RectTransform>().Size.Y;

    RectTransform Content => messageScroll.content!;

    public void SetBubble(Bubble bubble)
    {
        sequence?.Kill(complete: true);
        if (IsEmpty)
        {
            Content.Size = messageScroll.Get<RectTransform>().Size;
            emptyHeight = Content.Size.Y;
        }

        messageScroll.NormalizedPosition = Vector2.Zero;

        var rect = bubble.CachedRectTransform;
        bubble.Transform.SetParent(Content.Transform, keepWorldPlacement: false);
        rect.AnchoredPosition = rect.AnchoredPosition with { X = 0 };
        bubble.Transform.LocalPosition = bubble.Transform.LocalPosition with { Y = 0 };
        sequence = StoryTweens.NewSequence()
            .Append(Content.SizeTo(Content.Size + new Vector2(0, rect.Size.Y + itemSpacing), GrowSeconds).Ease(Ease.OutQuad))
            .Call(bubble.Show);
    }
}
