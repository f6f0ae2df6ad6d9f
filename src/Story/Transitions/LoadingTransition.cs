using Engine.Drawing;
using Engine.Text;
using Engine.Touch;
using Engine.Tweens;
using Quenlith;

namespace Modules.Story;

/// <summary>Covers the screen while something large is loading, and catches all touches.</summary>
public class LoadingTransition : UiTransition
{
    const string LoadingText = "Loading";

    /// <summary>Seconds of each fade, and of one loop of the dots behind the text.</summary>
    const float Duration = 1;

    public CanvasGroup canvasGroup = null!;
    public Label loadingText = null!;

    /// <summary>Blocks touches on objects in the world.</summary>
    public BoxCollider collider2D = null!;

    /// <summary>The outline of the label.</summary>
    public TextStyle? outlineMaterial;

    public override bool InProgress { get; protected set; }

    public override bool IsShow { get; protected set; }

    protected override void OnCreated()
    {
        IsShow = false;
        canvasGroup.Alpha = 0;
        CatchTouches(false);
        loadingText.Style = outlineMaterial;
    }

    public override void Init() { }

    public override void Activate() { }

    public override void Deactivate() { }

    public override void Show(TransitionSettings? settings, Action? onFinished)
    {
        if (!IsShow)
            FinishLastKeepingAlpha();
        if (IsShow)
        {
            Finish(onFinished);
            return;
        }

        CatchTouches(true);
        IsShow = true;
        InProgress = true;
        Run(canvasGroup.FadeTo(1, Duration).Unscaled(), () => onFinished?.Invoke());
        LoadingDots.Type(loadingText, LoadingText, Duration).Unscaled();
    }

    public override void Hide(TransitionSettings? settings, Action? onFinished)
    {
        if (IsShow)
            FinishLastKeepingAlpha();
        if (!IsShow)
        {
            onFinished?.Invoke();
            return;
        }

        IsShow = false;
        Run(canvasGroup.FadeTo(0, Duration).Ease(Ease.OutQuart), () =>
        {
            InProgress = false;
            CatchTouches(false);
            Tween.KillByTarget(loadingText);
            onFinished?.Invoke();
        });
    }

    /// <summary>The next fade goes on from the alpha that the interrupted one has reached.</summary>
    void FinishLastKeepingAlpha()
    {
        var alpha = canvasGroup.Alpha;
        var wasShow = IsShow;
        FinishLast();
        if (IsShow == wasShow)
            canvasGroup.Alpha = alpha;
    }

    void CatchTouches(bool isOn)
    {
        canvasGroup.BlocksTouches = isOn;
        collider2D.Enabled = isOn;
    }
}
