using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Touch;
using Quenlith;

namespace Modules.Story;

/// <summary>One answer with its price, or the button that only goes on. It reports when its press animation has ended.</summary>
public class AnswerButton : UiAnimation, IPressReceiver
{
    public const string Pressed = "Pressed";
    public const string PostPressed = "PostPressed";
    public const string PostPressedWithoutEvent = "PostPressedWithoutEvent";
    public const string Normal = "Normal";
    public const string SpendStar = "SpendStar";

    const float MinButtonHeight = StoryLayout.AnswerHeight;

    /// <summary>The graphic that receives the touches.</summary>
    public Graphic targetGraphic = null!;

    public Label? label;
    public Image? star;
    public Image forwardImage = null!;
    public Label priceText = null!;

    public Color normalColor = new(0.215686f, 0.196078f, 0.364607f);
    public Color choosenColor = new(0.196078f, 0.364706f, 0.862745f);
    public Color richColor;

    public Sprite? normalSprite;
    public Sprite? choosenSprite;
    public Sprite? richSprite;

    public Color spriteNormalColor = Color.White;
    public Color spriteChoosenColor = Color.White.WithAlpha(0.8f);

    public Label spendStarLabel = null!;

    LocalizedStringSet? cachedTexts;
    Vector2 starSize;
    bool isDown;

    /// <summary>Called when the current press or spend animation ends. Filling the panel replaces all handlers.</summary>
    public Action? OnAnimationComplete { get; set; }

    /// <summary>Raised when a press on it counts, before the press animation that ends in <see cref="OnAnimationComplete"/>.</summary>
    public event Action? Chosen;

    public RectTransform RectTransform => Get<RectTransform>();

    /// <summary>Where paid stars fly to.</summary>
    public Transform StarTransform => star!.Transform;

    /// <summary>Whether the answer was chosen on an earlier play: it gets the chosen look and shows no price.</summary>
    public bool WasChosen
    {
        get;
        set
        {
            field = value;
            forwardImage.Color = value ? spriteChoosenColor : spriteNormalColor;
            SetLook(normalSprite, normalColor);
            UpdatePriceLayout();
        }
    }

    public int Price
    {
        get;
        set
        {
            field = value;
            UpdatePriceLayout();
            priceText.SetNumber(value);
        }
    }

    public void SetTexts(LocalizedStringSet? texts)
    {
        if (texts is null || label is null)
            return;

        cachedTexts = texts;
        label.Text = texts.Current;
        var height = label.PreferredHeight;
        label.RectTransform.Size = label.RectTransform.Size with { Y = height };
        RectTransform.Size = RectTransform.Size with { Y = Math.Max(height, MinButtonHeight) };
    }

    /// <summary>Plays the animation of its show, again if need be.</summary>
    public void Appear() => SetTrigger(ShowKey);

    /// <summary>Gives it the golden look.</summary>
    public void SetRichAnswer() => SetLook(richSprite, richColor);

    /// <summary>Input is locked meanwhile, so it runs in real time: a popup that has just opened may pause the game.</summary>
    public void PlaySpendStars(Action? finishAction)
    {
        spendStarLabel.SetNumber(Price);
        OnAnimationComplete = finishAction;
        animator?.isUnscaled = true;
        animator?.SetTrigger(SpendStar);
    }

    /// <summary>Called by the press and spend clips at their end.</summary>
    public void AnimationComplete()
    {
        animator?.isUnscaled = false;
        SetActiveRaycastTarget(true);
        OnAnimationComplete?.Invoke();
    }

    public void SetActiveRaycastTarget(bool isActive) => targetGraphic.catchesTouches = isActive;

    public void OnPointerDown()
    {
        if (isDown)
            return;

        isDown = true;
        animator?.ResetTrigger(PostPressedWithoutEvent);
        animator?.SetTrigger(Pressed);
    }

    public void OnPointerUp(Contact contact)
    {
        if (!isDown)
            return;

        isDown = false;
        if (contact.Hit != contact.Below || !targetGraphic.catchesTouches)
        {
            animator?.SetTrigger(PostPressedWithoutEvent);
            return;
        }

        SetActiveRaycastTarget(false);
        Chosen?.Invoke();
        if (animator is null)
            AnimationComplete();
        else
            animator.SetTrigger(PostPressed);
    }

    void IPressReceiver.OnPressed(Contact contact) => OnPointerDown();

    void IPressReceiver.OnReleased(Contact contact) => OnPointerUp(contact);

    protected override void OnCreated()
    {
        starSize = star?.RectTransform.Size ?? Vector2.Zero;
        label?.Find<TextScaleController>()?.Applied += Refresh;
        StoryLocalizationManager.CurrentLanguageChanged += OnLanguageChanged;
    }

    protected override void OnDisabled() => isDown = false;

    protected override void OnDestroyed() => StoryLocalizationManager.CurrentLanguageChanged -= OnLanguageChanged;

    void OnLanguageChanged(Language language) => Refresh();

    void Refresh() => SetTexts(cachedTexts);

    void SetLook(Sprite? face, Color textColor)
    {
        forwardImage.Sprite = WasChosen ? choosenSprite : face;
        var color = WasChosen ? choosenColor : textColor;
        label?.Color = color;
        priceText.Color = color;
        spendStarLabel.Color = color;
    }

    void UpdatePriceLayout()
    {
        var isShown = Price != 0 && !WasChosen;
        if (star is null || star.Enabled == isShown)
            return;

        star.Enabled = isShown;
        priceText.Enabled = isShown;
        star.RectTransform.Size = isShown ? starSize : starSize with { X = 0 };
        label?.RectTransform.Size += new Vector2(isShown ? -starSize.X : starSize.X, 0);
    }
}
