/*
 * Shows one line of dialogue in a look chosen by its replica type. UpdateData picks the look, sets
 * the texts, moves the bubble and triggers its entrance; SetText in turn measures everything with
 * Fit, which also places tail and name, and then starts the typing. Fit and the tail methods read
 * visualSetting, so ApplyVisual has to come first. A language change repeats SetText from the
 * cached data and types the line anew, while a change of text scale only repeats Fit.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;
using Quenlith;

namespace Modules.Story;

/// <summary>A line with its speaker's name. It types itself, and completes at a tap.</summary>
public class Bubble : UiAnimation
{
    public const string PunctuationCharacters = "…,:–—.!?";

    /// <summary>The triggers that choose how it appears.</summary>
    public const string PhoneTrigger = "Phone";
    public const string FadeTrigger = "Fade";
    public const string ScaleTrigger = "Scale";

    /// <summary>Seconds from its appearance to the first character.</summary>
    const float TypingDelay = 0.5f;

    public Label textLabel = null!;
    public Label nameLabel = null!;
    public RectTransform textSpriteTransform = null!;
    public RectTransform nameSpriteTransform = null!;
    public RectTransform pointSpriteTransform = null!;

    /// <summary>The text area that tutorials point at.</summary>
    public RectTransform textSpriteRect = null!;

    public List<BubbleVisualSettings> visualSettings = [];
    public Button textRewindButton = null!;

    /// <summary>Seconds for each character.</summary>
    public float charactersPerSecond = 0.01f;

    /// <summary>Seconds before each punctuation mark at the end of the line.</summary>
    public float punctuationPerSecond = 0.05f;

    BubbleVisualSettings visualSetting = null!;
    Sequence? textSequence;

    public RectTransform NameSpriteTransform => nameSpriteTransform;

    public RectTransform TextSpriteTransform => textSpriteTransform;

    public RectTransform TextSpriteRect => textSpriteRect;

    public RectTransform CachedRectTransform => Get<RectTransform>();

    public BubbleData? CachedBubbleData { get; private set; }

    /// <summary>Whether a part of its line is still to come.</summary>
    public bool IsTyping => textSequence is { IsPlaying: true };

    public List<BubbleCustomizationPreset> StoryBubbleCustomizationSettings { get; set; } = [];

    public BubbleCustomizationPreset StoryBubbleCustomizationSetting { get; set; } = new();

    public List<TextCustomizationPreset> TextCustomizationSettings { get; set; } = [];

    public TextCustomizationPreset TextCustomizationSetting { get; set; } = new();

    public void UpdateData(BubbleData? bubbleData)
    {
        // Null leaves the previous line, its look and its typing as they are.
        if (bubbleData is null)
            return;

        CachedBubbleData = bubbleData;
        // Must precede SetText, whose measuring takes the width limits, margins and offsets from
        // the look chosen here.
        ApplyVisual(bubbleData.replicaType);
        SetText(bubbleData);
        CachedRectTransform.AnchoredPosition = bubbleData.anchorPosition;
        animator?.SetTrigger(bubbleData.replicaType switch
        {
            ReplicaType.Phone => PhoneTrigger,
            ReplicaType.Back => FadeTrigger,
            _ => ScaleTrigger,
        });
    }

    public void ApplyVisual(ReplicaType replicaType)
    {
        // First throws if the list has no entry for the type, so each type in use needs one,
        // including None, which OnCreated applies.
        visualSetting = visualSettings.First(look => look.ReplicaType == replicaType);
        textSpriteTransform.Get<Image>().Sprite = visualSetting.BackSprite;
        nameSpriteTransform.Get<Image>().Sprite = visualSetting.BackNameSprite;
        pointSpriteTransform.Get<Image>().Sprite = visualSetting.PointerSprite;
        pointSpriteTransform.Get<Image>().SetNativeSize();
        textLabel.Margins = visualSetting.TextMargin;
    }

    /// <summary>Places the tail, and the name plate on the opposite edge.</summary>
    public void SetBubbleTail(BubbleTailAnchorType tail)
    {
        // Types outside this list and Phone are laid out as Center, whatever tail the data asks
        // for, and Center hides the pointer.
        var hasTail = visualSetting.ReplicaType is ReplicaType.Direct or ReplicaType.Dream or ReplicaType.Back;
        if (visualSetting.ReplicaType == ReplicaType.Phone)
            SetPhoneTail(tail);
        else
            SetSpeechTail(hasTail ? tail : BubbleTailAnchorType.Center);
    }

    public void SetBubblePivot(BubbleTailAnchorType tail)
    {
        textSpriteTransform.Pivot = CornerOf(tail);
        textLabel.RectTransform.Pivot = CornerOf(tail);
    }

    /// <summary>Clamps the bubble's position to the screen.</summary>
    public void UpdatePosition()
    {
        var half = new Vector2(Screen.Width, Screen.Height) / 2;
        // The limits are the distances at which an edge of the text box meets the edge of the
        // screen. With a half width of 540, Min.X of -200 and Max.X of 200, X stays between -340
        // and 340.
        var lowest = Vector2.Abs(textSpriteTransform.Min) - half;
        var highest = half - Vector2.Abs(textSpriteTransform.Max);
        // For a box larger than the screen the lower limit exceeds the upper one; the outer Min is
        // applied last, so the upper one wins.
        CachedRectTransform.AnchoredPosition = Vector2.Min(Vector2.Max(CachedRectTransform.AnchoredPosition, lowest), highest);
    }

    /// <summary>A bubble that is leaving takes no more taps.</summary>
    public override void Hide()
    {
        SetRewindable(false);
        base.Hide();
    }

    protected override void OnCreated()
    {
        ApplyVisual(ReplicaType.None);
        textRewindButton.Clicked += CompleteTyping;
        // Fit alone is enough here: the sizes follow the new scale and the typing goes on where it
        // was.
        textLabel.Find<TextScaleController>()?.Applied += Fit;
    }

    protected override void OnEnabled() => StoryLocalizationManager.CurrentLanguageChanged += OnLanguageChanged;

    protected override void OnDisabled() => StoryLocalizationManager.CurrentLanguageChanged -= OnLanguageChanged;

    protected override void OnDestroyed() => textSequence?.Kill();

    static Vector2 CornerOf(BubbleTailAnchorType tail) => tail switch
    {
        BubbleTailAnchorType.TopLeft => new(0, 1),
        BubbleTailAnchorType.TopCenter => new(0.5f, 1),
        BubbleTailAnchorType.TopRight => new(1, 1),
        BubbleTailAnchorType.BottomLeft => new(0, 0),
        BubbleTailAnchorType.BottomCenter => new(0.5f, 0),
        BubbleTailAnchorType.BottomRight => new(1, 0),
        _ => new(0.5f, 0.5f),
    };

    /// <summary>The animator's variant: the corner that the bubble grows out of.</summary>
    static int VariantOf(BubbleTailAnchorType tail) => tail switch
    {
        BubbleTailAnchorType.TopRight => 1,
        BubbleTailAnchorType.BottomLeft => 2,
        BubbleTailAnchorType.BottomRight => 3,
        _ => 0,
    };

    void OnLanguageChanged(Language language)
    {
        if (CachedBubbleData is not null)
            SetText(CachedBubbleData);
    }

    void SetText(BubbleData data)
    {
        textLabel.Alignment = TextAlignment.Top | (data.replicaType == ReplicaType.Back ? TextAlignment.Center : TextAlignment.Left);
        textLabel.Text = data.Replics.Current;
        nameLabel.Text = data.AuthorNames.Current;
        // The parts get their final size before StartTyping hides the characters.
        Fit();
        StartTyping();
        // Comes after StartTyping for each new line, because the end of the previous typing has
        // switched the taps off. Phone lines cannot be hurried by a tap.
        SetRewindable(data.replicaType != ReplicaType.Phone);
    }

    /// <summary>Sizes all parts around the whole text, so that nothing moves while it is typed.</summary>
    void Fit()
    {
        // The text scale can be applied before the first line arrives, when there is no tail to
        // place.
        if (CachedBubbleData is null)
            return;

        var hasName = nameLabel.Text != "";
        nameLabel.RectTransform.Size = nameLabel.RectTransform.Size with { X = hasName ? nameLabel.PreferredWidth : 0 };
        nameSpriteTransform.Size = nameLabel.RectTransform.Size;
        nameSpriteTransform.Owner.SetActive(hasName);
        textSpriteTransform.Size =
            textLabel.FitToText(visualSetting.BubbleImageMinWidth, visualSetting.BubbleImageMaxWidth, visualSetting.BubbleImageMinHeight);
        // Narrows only the label of a centred text; the box behind it keeps the size computed
        // above.
        if (textLabel.Alignment.HasFlag(TextAlignment.Center))
            textLabel.RectTransform.Size = textLabel.RectTransform.Size with { X = textLabel.BalancedWidthAt(textLabel.RectTransform.Size.X) };
        // Has to follow the sizing of the name plate, as its width enters into its position.
        SetBubbleTail(CachedBubbleData.tailAnchorType);

        var size = textSpriteTransform.Size;
        if (hasName)
            size.Y += nameSpriteTransform.Size.Y + visualSetting.NameOffset.Y;
        CachedRectTransform.Size = size;
    }

    void SetSpeechTail(BubbleTailAnchorType tail)
    {
        var corner = CornerOf(tail);
        var isOnTop = corner.Y == 1;
        // Points from the tail's corner towards the middle in X, and is 1 for a top and -1 for a
        // bottom edge in Y. TopLeft gives (1, 1), BottomRight (-1, -1) and BottomCenter (0, -1).
        var inward = new Vector2(1 - 2 * corner.X, isOnTop ? 1 : -1);
        pointSpriteTransform.Owner.SetActive(tail != BubbleTailAnchorType.Center);
        // A centred tail has an inward X of 0, which cancels its sideways offset but would flatten
        // the image as a scale, so the scale takes 1 instead.
        PlacePointer(corner, inward, scale: new Vector2(inward.X < 0 ? -1 : 1, inward.Y));

        var offset = visualSetting.NameOffset;
        nameSpriteTransform.SetCustomAnchor(corner.X, isOnTop ? 0 : 1);
        nameSpriteTransform.Pivot = new Vector2(0.5f, isOnTop ? 1 : 0);
        // The pivot is in the middle of the plate, hence the half width. A plate 120 wide with an
        // offset of (10, 5) lands at (70, -5) for TopLeft and at (-70, 5) for BottomRight.
        nameSpriteTransform.AnchoredPosition = new Vector2((nameSpriteTransform.Size.X / 2 + offset.X) * inward.X, offset.Y * -inward.Y);

        CachedRectTransform.SetMiddleCenterAnchor();
        CachedRectTransform.Pivot = new Vector2(0.5f);
        SetInteger(VariantOf(tail));
    }

    /// <summary>A bottom left or right tail anchors the message to that side. Any other tail is not drawn and keeps the anchors.</summary>
    void SetPhoneTail(BubbleTailAnchorType tail)
    {
        var corner = CornerOf(tail);
        var isAtSide = tail is BubbleTailAnchorType.BottomLeft or BubbleTailAnchorType.BottomRight;
        // BottomLeft gives (-1, 1) and BottomRight (1, 1). Any other tail gives zero, which as a
        // scale makes the pointer vanish although its object is active.
        var outward = isAtSide ? new Vector2(2 * corner.X - 1, 1) : Vector2.Zero;
        pointSpriteTransform.Owner.SetActive(true);
        PlacePointer(corner, outward, scale: outward);

        nameSpriteTransform.SetTopLeftAnchor();
        nameSpriteTransform.Pivot = Vector2.Zero;
        nameSpriteTransform.AnchoredPosition = visualSetting.NameOffset;
        if (!isAtSide)
            return;

        CachedRectTransform.SetCustomAnchor(corner.X, 1);
        CachedRectTransform.Pivot = new Vector2(corner.X, 1);
        // Phone bubbles number their variants by side, 0 for left and 1 for right, and not by
        // VariantOf.
        SetInteger((int)corner.X);
    }

    void PlacePointer(Vector2 corner, Vector2 sign, Vector2 scale)
    {
        var pointer = pointSpriteTransform;
        pointer.SetCustomAnchor(corner.X, corner.Y);
        pointer.Pivot = new Vector2(0.5f, 0);
        // The sign mirrors the offset for the chosen side: a pointer 40 wide with an offset width
        // of 6 sits at X 26 or -26 from its anchor.
        pointer.AnchoredPosition = new Vector2(pointer.Size.X / 2 + visualSetting.PointerOffsetWidth, visualSetting.PointerOffsetHeight) * sign;
        pointer.Transform.LocalScale = new Vector3(scale, 1);
    }

    void StartTyping()
    {
        var count = textLabel.CharacterCount;
        var words = count;
        // Counts back over the closing punctuation only; marks inside the line are typed like
        // letters. "Wait?!" has a count of 6 and leaves words at 4. A line of nothing but marks
        // ends at 0.
        while (words > 0 && PunctuationCharacters.Contains(textLabel.CharacterAt(words - 1)))
            words--;

        textSequence?.Kill();
        textLabel.VisibleCharacters = 0;
        // With the default speeds "Wait?!" takes 0.5 + 4 * 0.01 + 2 * (0.05 + 0.01) = 0.66
        // seconds. An empty line only waits out the delay.
        textSequence = new Sequence().Wait(TypingDelay).Append(textLabel.RevealTo(words, charactersPerSecond * words));
        for (var shown = words + 1; shown <= count; shown++)
            textSequence.Wait(punctuationPerSecond).Append(textLabel.RevealTo(shown, charactersPerSecond));
        // Once the line is complete the button has nothing left to do, so it stops catching
        // touches.
        textSequence.Call(() => SetRewindable(false));
    }

    void CompleteTyping()
    {
        // Completing, rather than just killing, brings the whole line into view and runs the last
        // step, which switches the taps off.
        textSequence?.Kill(complete: true);
        textSequence = null;
    }

    void SetRewindable(bool isRewindable) => textRewindButton.Get<Graphic>().catchesTouches = isRewindable;
}
