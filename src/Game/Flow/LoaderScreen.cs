using Engine.Drawing;
using Engine.Text;

namespace Quenlith;

/// <summary>
/// Covers the start of the game. It goes when its time is over and the first screen is there, whichever comes later.
/// </summary>
public class LoaderScreen : UiControl
{
    const string LoadingText = "Loading";

    /// <summary>Seconds that it stays at least.</summary>
    public float animationDuration = 5;

    public Label loadingLabel = null!;

    /// <summary>Seconds from one dot behind the text to no dot again.</summary>
    public float loadingLabelDuration = 1.5f;

    /// <summary>What surrounds the letters.</summary>
    public TextStyle? outlineMaterial;

    Timer? animationTimer;
    bool isNeedHide;

    /// <summary>One of the two reasons to go is given. Setting it again to what it is gives the other.</summary>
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

    /// <summary>What appears behind it can be used at once.</summary>
    public override void HideTweenData(bool immediately, float delay)
    {
        Owner.GetOrAdd<CanvasGroup>().BlocksTouches = false;
        base.HideTweenData(immediately, delay);
    }

    protected override void OnFrame(float deltaTime) => animationTimer?.Update(deltaTime);
}
