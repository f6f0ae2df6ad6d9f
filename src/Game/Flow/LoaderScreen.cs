using Engine.Drawing;
using Engine.Text;

namespace Quenlith;

/// <summary>Covers the start-up. It hides once its minimum time has passed and the first screen is ready.</summary>
public class LoaderScreen : UiControl
{
    const string LoadingText = "Loading";

    /// <summary>The minimum time on screen, in seconds.</summary>
    public float animationDuration = 5;

    public Label loadingLabel = null!;

    /// <summary>Seconds of one loop of the dots animation.</summary>
    public float loadingLabelDuration = 1.5f;

    /// <summary>The label's outline style.</summary>
    public TextStyle? outlineMaterial;

    Timer? animationTimer;
    bool isNeedHide;

    /// <summary>
    /// Set to true by both the timer and <see cref="ApplicationManager.HideLoader"/>. Setting the current value again hides the
    /// loader.
    /// </summary>
    public bool IsNeedHide
    {
        get => isNeedHide;
        set
        {
            if (isNeedHide == value)
                Hide();
            isNeedHide = value;
        }
    }

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        loadingLabel.Style = outlineMaterial;
        LoadingDots.Type(loadingLabel, LoadingText, loadingLabelDuration);
        animationTimer = new Timer(animationDuration, isLoop: false);
        animationTimer.Start(_ => IsNeedHide = true);
    }

    /// <summary>Stops blocking touches as soon as the fade-out begins.</summary>
    public override void HideTweenData(bool immediately, float delay)
    {
        Owner.GetOrAdd<CanvasGroup>().BlocksTouches = false;
        base.HideTweenData(immediately, delay);
    }

    protected override void OnFrame(float deltaTime) => animationTimer?.Update(deltaTime);
}
