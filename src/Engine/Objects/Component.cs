using Engine.Debugging;

namespace Engine;

/// <summary>
/// Behaviour or data on a scene object.
/// <para>
/// Life cycle: <see cref="OnCreated"/>, then <see cref="OnEnabled"/>, run inside the call that first makes its object active
/// (adding, instantiating, activating, loading a scene), when all components of the new hierarchy exist and hold their values.
/// <see cref="OnStarted"/> follows once, in the next frame, before the first <see cref="OnFrame"/>. From then on the enabled
/// and disabled hooks follow <see cref="IsActive"/>, synchronously and once per change. Destruction runs
/// <see cref="OnDisabled"/>, then <see cref="OnDestroyed"/>. A component that was never active gets no hook at all.
/// </para>
/// <para>No hook runs in a template or in a scene that is still being built.</para>
/// </summary>
public abstract class Component : EngineObject
{
    internal readonly Hook hooks;
    internal bool isOn;
    internal bool isStarted;
    internal bool isSeen;

    [Stored] bool enabled = true;

    /// <summary>Whether the created hook has started.</summary>
    bool isCreated;

    /// <summary>Whether the created hook has finished and destruction hasn't begun. Only then do the enabled and disabled hooks run.</summary>
    bool isReady;

    /// <summary>Whether it is queued for its started hook.</summary>
    bool isStartQueued;

    protected Component()
    {
        hooks = ComponentClass.Of(GetType()).hooks;
        isStarted = (hooks & Hook.Timed) == 0;
    }

    /// <summary>The object that it is attached to.</summary>
    public SceneObject Owner { get; internal set; } = null!;

    public Transform Transform => Owner.Transform;

    /// <summary>The component's own flag. A disabled component gets no frame hooks, but its methods can still be called.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (isDead)
                return;

            enabled = value;
            SyncEnabled();
        }
    }

    /// <summary>Enabled, on an object that is active in the hierarchy.</summary>
    public bool IsActive => enabled && !isDead && Owner.IsActiveInHierarchy;

    /// <summary>The first component of a class or interface on this object; throws if there is none.</summary>
    public T Get<T>() where T : class => Owner.Get<T>();

    /// <summary>The first component of a class or interface on this object, or null.</summary>
    public T? Find<T>() where T : class => Owner.Find<T>();

    public T Add<T>() where T : Component, new() => Owner.Add<T>();

    /// <summary>Starts a routine (coroutine) that runs while this object is active. Its first step runs inside this call.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    /// <summary>Ends all routines that were started on this component.</summary>
    public void StopRoutines() => Routines.Stop(this);

    public override string ToString() => Owner is null ? GetType().Name : $"{GetType().Name} on '{Owner.Name}'";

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

    /// <summary>Runs the created, enabled or disabled hooks that are due in the current state.</summary>
    internal void Refresh()
    {
        if (!isCreated && Owner.IsActiveInHierarchy)
        {
            isCreated = true;
            HookLists.Current.Add(this);
            Call(nameof(OnCreated), static component => component.OnCreated());
            isReady = true;
        }

        SyncEnabled();
    }

    internal void Start()
    {
        isStartQueued = false;
        if (!isOn)
            return;

        isStarted = true;
        if (hooks.HasFlag(Hook.Started))
            Call(nameof(OnStarted), static component => component.OnStarted());
    }

    /// <summary>Runs the disabled and destroyed hooks as needed, and marks the component dead.</summary>
    internal void End()
    {
        isReady = false;
        if (isOn)
            SwitchTo(false);
        if (isCreated)
            Call(nameof(OnDestroyed), static component => component.OnDestroyed());
        isDead = true;
    }

    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnStarted() { }

    /// <summary>Once a frame, with the scaled seconds since the last one.</summary>
    protected virtual void OnFrame(float deltaTime) { }

    /// <summary>Once a frame before <see cref="OnFrame"/>, except at time scale 0.</summary>
    protected virtual void OnFixedStep(float deltaTime) { }

    /// <summary>Once a frame after routines and tweens.</summary>
    protected virtual void OnAfterFrame(float deltaTime) { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }

    /// <summary>Called when a camera starts to see the object's renderers.</summary>
    protected virtual void OnBecameVisible() { }

    protected virtual void OnBecameInvisible() { }

    /// <summary>The window was minimised or restored.</summary>
    protected virtual void OnPause(bool isPaused) { }

    protected virtual void OnFocus(bool hasFocus) { }

    /// <summary>The game is closing; everything is still alive.</summary>
    protected virtual void OnQuit() { }

    /// <summary>Once a frame, to show buttons and texts with <see cref="DebugPanel"/>.</summary>
    protected virtual void OnDebugPanel() { }

    /// <summary>Lets built-in components join and leave the engine's lists, just before the enabled and disabled hooks.</summary>
    private protected virtual void OnSwitched() { }

    void SyncEnabled()
    {
        if (isReady && isOn != IsActive)
            SwitchTo(!isOn);
    }

    void SwitchTo(bool on)
    {
        isOn = on;
        OnSwitched();
        if (on && !isStarted && !isStartQueued && (hooks & Hook.Timed) != 0)
        {
            isStartQueued = true;
            HookLists.Current.QueueStart(this);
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
