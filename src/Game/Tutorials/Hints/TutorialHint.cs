using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>The bubble with a tutorial's sentence. It is as high as its text, pictures and skip button need.</summary>
public sealed class TutorialHint : Component
{
    const float AppearSeconds = 0.35f;
    const float AppearScale = 0.6f;

    /// <summary>The visible part. It pops up inside the root, whose rectangle does not move.</summary>
    public Transform body = null!;

    public ClickableText textLabel = null!;
    public LocalizedLabel localize = null!;
    public Button skipButton = null!;

    /// <summary>The padding around the text; the skip button adds to it below.</summary>
    public Border textMargins;
    public float skipButtonRoom;

    /// <summary>Raised when the skip button or the text was pressed, the text also where the button is hidden.</summary>
    public event Action? OnSkipClicked;

    public RectTransform RootRectTransform => Get<RectTransform>();

    public Rect WorldRect => RootRectTransform.WorldRect();

    Label Text => textLabel.Get<Label>();

    /// <summary>The action completes the translated text, again whenever the language changes.</summary>
    public void Initialize(string localizeTerm, Action<Label>? postTranslateAction, bool showSkipButton)
    {
        Transform.LocalPosition = Vector3.Zero;
        skipButton.Owner.SetActive(showSkipButton);
        localize.Written += () =>
        {
            postTranslateAction?.Invoke(Text);
            FitHeight();
        };
        localize.Term = localizeTerm;
        body.ScaleTo(1, AppearSeconds).From(new Vector3(AppearScale)).Ease(Ease.OutBack).Unscaled();
    }

    public void SetParent(Transform parent) => Transform.SetParent(parent);

    public void SetPosition(Vector3 position) => Transform.Position = position;

    public void SetLocalShift(Vector3 shift) => Transform.LocalPosition += shift;

    public void SetWidth(float width)
    {
        RootRectTransform.Size = RootRectTransform.Size with { X = width };
        FitHeight();
    }

    protected override void OnEnabled()
    {
        skipButton.Clicked += SkipButton_OnClick;
        textLabel.OnClick += SkipButton_OnClick;
    }

    protected override void OnDisabled()
    {
        skipButton.Clicked -= SkipButton_OnClick;
        textLabel.OnClick -= SkipButton_OnClick;
    }

    void FitHeight()
    {
        var (left, bottom, right, top) = textMargins;
        if (skipButton.Owner.IsActiveSelf)
            bottom += skipButtonRoom;

        var width = RootRectTransform.Size.X;
        var textWidth = width - left - right;
        var inset = (textWidth - Text.BalancedWidthAt(textWidth)) / 2;
        RootRectTransform.Size = new Vector2(width, bottom + Text.PreferredHeightAt(textWidth) + top);
        Text.RectTransform.Stretch(left + inset, bottom, right + inset, top);
    }

    void SkipButton_OnClick() => OnSkipClicked?.Invoke();
}
