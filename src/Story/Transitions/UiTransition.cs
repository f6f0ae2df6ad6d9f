using Engine;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Covers the whole screen while something changes behind it.</summary>
public abstract class UiTransition : Component
{
    protected Tween? transitionTweener;

    /// <summary>A show has started and not ended; the loading cover keeps this set until it is hidden.</summary>
    public abstract bool InProgress { get; protected set; }

    /// <summary>True from the start of a show to the start of a hide.</summary>
    public abstract bool IsShow { get; protected set; }

    /// <summary>True from the start of a show to the end of a hide.</summary>
    public bool IsCovering => IsShow || transitionTweener?.IsPlaying == true;

    public abstract void Init();

    /// <summary>Covers the screen. Without settings it fades in a second.</summary>
    public abstract void Show(TransitionSettings? settings, Action? onFinished);

    public abstract void Hide(TransitionSettings? settings, Action? onFinished);

    public abstract void Activate();

    public abstract void Deactivate();

    /// <summary>Clears <see cref="InProgress"/> and runs the callback.</summary>
    protected void Finish(Action? onFinished)
    {
        InProgress = false;
        onFinished?.Invoke();
    }

    /// <summary>Starts a fade. A popup below the cover may pause the game meanwhile; the fade ends all the same.</summary>
    protected void Run(Tween fade, Action whenDone) => transitionTweener = fade.Unpausable().WhenDone(whenDone);

    /// <summary>Completes the running tween, and any that its callback starts. Call it before changing any state for the next one.</summary>
    protected void FinishLast()
    {
        while (transitionTweener is { } last)
        {
            transitionTweener = null;
            last.Kill(complete: true);
        }
    }
}
