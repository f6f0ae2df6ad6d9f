using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>
/// The widgets that a screen shows over a story's stage: bubbles, answers, notices, the wardrobe and the skip button.
/// It keeps the bubbles clear of the answers, whatever the text size.
/// </summary>
public class StoryWidgets : Component, IBubblePlacement
{
    /// <summary>The height of the list of phone lines while no answers stand below it.</summary>
    public const float CaruselHeight = 820;

    /// <summary>Between the list of phone lines and the answers; a bubble brings its own.</summary>
    const float CaruselGap = 36;

    /// <summary>The rate, per second, at which bubbles make room and the message list fades.</summary>
    const float SmoothingRate = 14;

    /// <summary>A phone line has faded out when so much of it lies above the list.</summary>
    const float FadeDistance = 40;

    static readonly Color ownMessageTint = new(1, 0.86f, 0.91f);

    public AnswerPanel answerPanel = null!;
    public ForceSkipButton forceSkipButton = null!;
    public Wardrobe wardrobe = null!;

    /// <summary>The column of the answer buttons.</summary>
    public RectTransform answerColumn = null!;

    /// <summary>Fills the screen and holds the bubble and the list of phone lines.</summary>
    public RectTransform bubbleTransform = null!;

    public BubbleCarusel bubbleCarusel = null!;

    /// <summary>The background of the list of phone lines.</summary>
    public Image caruselPlate = null!;

    public AnswerNotification answerNotificationTemplate = null!;
    public AnswerNotificationSettings answerNotificationSettings = null!;
    public RectTransform answerNotificationTransform = null!;

    /// <summary>The line that was shown last.</summary>
    Bubble? line;

    /// <summary>Its bubble, or the list that it was added to.</summary>
    RectTransform? shown;

    /// <summary>How far the bubbles must rise above their normal positions to clear the answers and the bottom bar.</summary>
    float Lift
    {
        get
        {
            if (!shown.IsAlive())
                return 0;

            var answers = answerPanel.OptionButtons[0].IsShow ? answerColumn.Size.Y : 0;
            var gap = shown == bubbleCarusel.Rect() ? CaruselGap : 0;
            return Math.Max(0, StoryLayout.AnswersBottom + answers + gap - (shown.AnchoredPosition.Y + shown.Min.Y));
        }
    }

    public void UpdateBubbleTransform(Bubble bubble)
    {
        bubble.Transform.SetParent(bubbleTransform.Transform, keepWorldPlacement: false);
        bubble.UpdatePosition();
    }

    public void UpdateCaruselBubbleTransform(Bubble bubble) => bubbleCarusel.SetBubble(bubble);

    public void BubblePlace(Bubble bubble)
    {
        var isPhoneLine = bubble.CachedBubbleData?.replicaType == ReplicaType.Phone;
        line = bubble;
        shown = isPhoneLine ? bubbleCarusel.Rect() : bubble.CachedRectTransform;
        if (isPhoneLine)
        {
            TintOwnMessage(bubble);
            return;
        }

        bubbleTransform.At(0, Lift);

        // While a line is typed, a tap anywhere completes it, so that none is skipped unread.
        bubble.textRewindButton.Stretched(margin: -Screen.Height);
    }

    public void ShowWardrobe(WardrobeSettings settings, StoryCharacter character, AnswerResult result)
    {
        wardrobe.SetData(settings, character, result);
        wardrobe.Show();
    }

    public void HideWardrobe() => wardrobe.Owner.SetActive(false);

    /// <summary>A new notice replaces one that is still shown.</summary>
    public void ShowAnswerNotifications(AnswerNotificationData data)
    {
        if (answerNotificationSettings.ColorOf(data.answerNotificationType) is not { } color)
            return;

        Tween.KillById(AnswerNotification.TweenId, complete: true);
        var notice = answerNotificationTemplate.Instantiate(answerNotificationTransform.Transform);
        notice.Initialize(color, data.NotificationLabels.Current);
        notice.Play(answerNotificationSettings);
    }

    protected override void OnAfterFrame(float deltaTime)
    {
        if (!(line.IsAlive() && line.IsTyping))
            answerPanel.ShowAnswers();

        var share = 1 - MathF.Exp(-SmoothingRate * deltaTime);
        bubbleTransform.At(0, float.Lerp(bubbleTransform.AnchoredPosition.Y, Lift, share));
        caruselPlate.Alpha = float.Lerp(caruselPlate.Alpha, bubbleCarusel.IsEmpty ? 0 : 1, share);
        FitCarusel();
    }

    protected override void OnDestroyed() => Tween.KillById(AnswerNotification.TweenId);

    static void TintOwnMessage(Bubble bubble)
    {
        if (bubble.CachedBubbleData!.tailAnchorType != BubbleTailAnchorType.BottomRight)
            return;

        bubble.textSpriteTransform.Get<Image>().Color = ownMessageTint;
        bubble.pointSpriteTransform.Get<Image>().Color = ownMessageTint;
    }

    /// <summary>
    /// A lifted list gets shorter, so that it stays below the faces, but always holds its newest line. Its plate is only as high as
    /// its lines.
    /// </summary>
    void FitCarusel()
    {
        const float PlateRim = 16;
        const float LeastHeight = 320;
        var list = bubbleCarusel.Rect();
        bubbleCarusel.Get<TouchArea>().catchesTouches = !bubbleCarusel.IsEmpty;
        if (bubbleCarusel.IsEmpty)
        {
            list.Size = list.Size with { Y = CaruselHeight };
            return;
        }

        var leastHeight = Math.Max(LeastHeight, bubbleCarusel.NewestLineHeight);
        list.Size = list.Size with { Y = Math.Max(CaruselHeight - bubbleTransform.AnchoredPosition.Y, leastHeight) };
        caruselPlate.Sized(list.Size.X + PlateRim, Math.Min(bubbleCarusel.FilledHeight + PlateRim, list.Size.Y) + PlateRim);
        FadeLinesAbove(list.WorldRect().Max.Y);
    }

    /// <summary>Lines fade where they leave the list, so that none is seen cut in half.</summary>
    void FadeLinesAbove(float top)
    {
        var lines = bubbleCarusel.messageScroll.content!.Transform.Children;
        for (var i = 0; i < lines.Count; i++)
        {
            var body = lines[i].Get<Bubble>().textSpriteTransform;
            body.Get<CanvasGroup>().Alpha = Math.Clamp(1 - (body.WorldRect().Max.Y - top) / FadeDistance, 0, 1);
        }
    }
}
