namespace Engine;

/// <summary>How the engine runs the hooks.</summary>
public abstract partial class Component
{
    internal readonly Hook hooks;
    internal bool isOn;
    internal bool isStarted;
    internal bool isSeen;

    /// <summary>Its created hook has begun.</summary>
    bool isCreated;

    /// <summary>Its created hook is through, and it isn't ending: it follows its switches.</summary>
    bool isReady;

    /// <summary>Its started hook comes in the next frame.</summary>
    bool isAwaited;

    internal void CallFrame(float delta) => OnFrame(delta);

    internal void CallFixedStep(float delta) => OnFixedStep(delta);

    internal void CallAfterFrame(float delta) => OnAfterFrame(delta);

    internal void CallDebugPanel() => OnDebugPanel();

    internal void CallPause(bool isPaused) => Call(nameof(OnPause), component => component.OnPause(isPaused));

    internal void CallFocus(bool hasFocus) => Call(nameof(OnFocus), component => component.OnFocus(hasFocus));

    internal void CallQuit() => Call(nameof(OnQuit), static component => component.OnQuit());

    internal void CallVisible(bool isVisible)
    {
        if (isVisible)
            Call(nameof(OnBecameVisible), static component => component.OnBecameVisible());
        else
            Call(nameof(OnBecameInvisible), static component => component.OnBecameInvisible());
    }

    /// <summary>Runs the hooks that the present state still owes.</summary>
    internal void Refresh()
    {
        if (!isCreated && Owner.IsActiveInHierarchy)
        {
            isCreated = true;
            HookLists.Current.Add(this);
            Call(nameof(OnCreated), static component => component.OnCreated());
            isReady = true;
        }

        FollowSwitches();
    }

    internal void Start()
    {
        isAwaited = false;
        if (!isOn)
            return;

        isStarted = true;
        if (hooks.HasFlag(Hook.Started))
            Call(nameof(OnStarted), static component => component.OnStarted());
    }

    /// <summary>Runs the last hooks, whatever the switches say.</summary>
    internal void End()
    {
        isReady = false;
        if (isOn)
            SwitchTo(false);
        if (isCreated)
            Call(nameof(OnDestroyed), static component => component.OnDestroyed());
        isDead = true;
    }

    /// <summary>Lets the engine's own components enter and leave its lists, before the enabled and disabled hooks.</summary>
    private protected virtual void OnSwitched() { }

    void FollowSwitches()
    {
        if (isReady && isOn != IsActive)
            SwitchTo(!isOn);
    }

    void SwitchTo(bool on)
    {
        isOn = on;
        OnSwitched();
        if (on && !isStarted && !isAwaited && (hooks & Hook.Timed) != 0)
        {
            isAwaited = true;
            HookLists.Current.Await(this);
        }

        if (on)
            Call(nameof(OnEnabled), static component => component.OnEnabled());
        else
            Call(nameof(OnDisabled), static component => component.OnDisabled());
    }

    void Call(string name, Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{name} of {this}");
        }
    }
}
