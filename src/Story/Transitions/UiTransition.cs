using Engine;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Covers the whole screen while something changes behind it.</summary>
public abstract class UiTransition : Component
{
    protected Tween? transitionTweener;

    /// <summary>Something is still covered, or about to be.</summary>
    public abstract bool InProgress { get; protected set; }

    /// <summary>It covers the screen, or is on its way to.</summary>
    public abstract bool IsShow { get; protected set; }

    /// <summary>Some of the screen is still covered, also on the way out.</summary>
    public bool IsCovering => IsShow || transitionTweener?.IsPlaying == true;

    public abstract void Init();

    /// <summary>Covers the screen. Without settings it fades in a second.</summary>
    public abstract void Show(TransitionSettings? settings, Action? onFinished);

    public abstract void Hide(TransitionSettings? settings, Action? onFinished);

    public abstract void Activate();

    public abstract void Deactivate();

    /// <summary>Ends the progress, and tells the caller.</summary>
    protected void Finish(Action? onFinished)
    {
        InProgress = false;
        onFinished?.Invoke();
    }

    /// <summary>Completes the running motion, and any that its callback starts. Call it before any state of the next one is set.</summary>
    protected void FinishLast()
    {
        while (transitionTweener is { } last)
        {
            transitionTweener = null;
            last.Kill(complete: true);
        }
    }
}
