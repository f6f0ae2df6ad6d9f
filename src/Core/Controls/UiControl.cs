using Engine;
using Modules.Logging;

namespace Quenlith;

/// <summary>
/// Something of the interface that comes and goes: a screen, a popup, a bar, a button. It plays its tweens, has its child
/// controls do the same, and tells when all of them are at rest.
/// <para>
/// Nothing says whether it is shown: that is read from its tweens and its children. Hiding leaves its own object active;
/// whoever owns the control removes it.
/// </para>
/// </summary>
public partial class UiControl : Component
{
    /// <summary>Seconds from one look at the tweens to the next.</summary>
    const float CheckInterval = 0.1f;

    /// <summary>Goes on while the game is paused, which its tweens must do, too.</summary>
    public bool isAnimatingIgnoreTimeScale;

    /// <summary>Other objects that are there from the start of a show to the end of a hide.</summary>
    public SceneObject?[] deactivateOnHideObjects = [];

    protected UiControlCallbacksInfo uiControlCallbacksInfo;

    /// <summary>Waits for the end of the hide that is under way.</summary>
    Routine? hiding;

    /// <summary>A show has come since the last hide began.</summary>
    bool isShownAgain;

    /// <summary>The listeners to the start of a hide are being called, and whether one of them has asked for an immediate hide.</summary>
    bool isAnnouncingHide;
    bool isHideHurried;

    /// <summary>The listeners to the end of a hide are being called.</summary>
    bool isReportingHidden;

    /// <summary>Takes in whom to tell. The settings are for those who derive from it.</summary>
    public virtual void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo) =>
        this.uiControlCallbacksInfo = uiControlCallbacksInfo;

    public virtual void Show() => Show(false, 0);

    public virtual void ShowImmediately() => Show(true, 0);

    /// <summary>Below an inactive parent it is shown at once, and nobody hears of its end.</summary>
    public virtual void Show(bool immediately, float delay)
    {
        hiding = null;
        isShownAgain = true;
        Tell(uiControlCallbacksInfo.beforeShowCallback);
        Owner.SetActive(true);
        foreach (var companion in deactivateOnHideObjects)
            companion?.SetActive(true);
        if (!Owner.IsActiveInHierarchy && !immediately)
        {
            Show(true, delay);
            return;
        }

        ShowTweenData(immediately, delay);
        foreach (var child in Children)
            child.Show(immediately, delay);
        if (Owner.IsActiveInHierarchy)
            StartRoutine(StartAnimation(uiControlCallbacksInfo.afterShowCallback));
    }

    public virtual void Hide() => Hide(false, 0);

    public virtual void HideImmediately() => Hide(true, 0);

    /// <summary>
    /// A show that is under way is finished first. Each hide is told once: while one is under way another changes nothing,
    /// unless it is to be immediate, which brings the first to its end.
    /// </summary>
    public virtual void Hide(bool immediately, float delay)
    {
        if (isAnnouncingHide)
        {
            isHideHurried |= immediately;
            return;
        }

        var isUnderWay = hiding is { IsRunning: true };
        if (isReportingHidden || isUnderWay && !immediately)
            return;

        isShownAgain = false;
        if (isUnderWay)
            hiding!.Stop();
        else
            immediately |= AnnounceHide();
        if (!Owner.IsActiveInHierarchy && !immediately)
        {
            Hide(true, delay);
            return;
        }

        if (!IsShown)
            FinishShowing();
        HideControls(immediately, delay);
        if (immediately)
        {
            DeactivateObjectsToHide();
            ReportHidden(uiControlCallbacksInfo.afterHideCallback);
        }
        else if (Owner.IsActiveInHierarchy)
        {
            hiding = StartRoutine(FinishHiding(uiControlCallbacksInfo.afterHideCallback));
        }
    }

    public virtual void HideControls() => HideControls(false, 0);

    /// <summary>Plays the hide of its tweens and children without telling anybody about itself.</summary>
    public virtual void HideControls(bool immediately, float delay)
    {
        HideTweenData(immediately, delay);
        foreach (var child in Present(controlsData))
            if (child.control.IsAlive())
                child.control.Hide(immediately, delay);
            else
                CustomDebug.LogError($"{Owner.Name}: Child control on GUIControl component not set!");
    }

    /// <summary>Calls back when nothing moves any more, which may be within the first step.</summary>
    public virtual IEnumerator<Wait> StartAnimation(Action<UiControl>? onFinished)
    {
        while (IsAnimating)
            yield return isAnimatingIgnoreTimeScale ? Wait.ForReal(CheckInterval) : Wait.For(CheckInterval);

        Tell(onFinished);
    }

    public void DeactivateObjectsToHide()
    {
        foreach (var companion in deactivateOnHideObjects)
            companion?.SetActive(false);
    }

    protected override void OnDestroyed() => Engine.Tweens.Tween.KillById(this);

    /// <summary>True if a listener has asked for the hide to be immediate.</summary>
    bool AnnounceHide()
    {
        isAnnouncingHide = true;
        isHideHurried = false;
        Tell(uiControlCallbacksInfo.beforeHideCallback);
        isAnnouncingHide = false;
        return isHideHurried;
    }

    void FinishShowing()
    {
        foreach (var entry in Present(showTweensData))
            entry.tween?.Tween?.Complete();
        foreach (var child in Children)
            child.Show(true, 0);
    }

    IEnumerator<Wait> FinishHiding(Action<UiControl>? callback)
    {
        var steps = StartAnimation(_ => ReportHidden(callback));
        while (steps.MoveNext())
            yield return steps.Current;

        if (IsHidden && !isShownAgain)
            DeactivateObjectsToHide();
    }

    /// <summary>Whoever hides everything in answer to this control's end doesn't begin it anew.</summary>
    void ReportHidden(Action<UiControl>? callback)
    {
        isReportingHidden = true;
        Tell(callback);
        isReportingHidden = false;
    }

    /// <summary>One listener that fails doesn't keep it from the others, who may have the interface to open again.</summary>
    void Tell(Action<UiControl>? callback) => Listeners.Call(callback, this, listener => listener(this));
}
