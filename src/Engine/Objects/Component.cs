using Engine.Debugging;

namespace Engine;

/// <summary>
/// Behaviour or data on a scene object.
/// <para>
/// Its life: <see cref="OnCreated"/>, then <see cref="OnEnabled"/>, run inside the call that makes its object active for
/// the first time (adding, instantiating, activating, loading a scene), when all components of the new hierarchy exist and
/// hold their values. <see cref="OnStarted"/> follows once, in the next frame, before the first <see cref="OnFrame"/>.
/// Enabled and disabled then follow "switched on and active in the hierarchy", at once and once per change.
/// At the end <see cref="OnDisabled"/> and <see cref="OnDestroyed"/>. What was never active has neither the first nor the last.
/// </para>
/// <para>In templates and in scenes that are being built no hook runs.</para>
/// </summary>
public abstract partial class Component : EngineObject
{
    [Stored] bool enabled = true;

    protected Component()
    {
        hooks = ComponentClass.Of(GetType()).hooks;
        isStarted = (hooks & Hook.Timed) == 0;
    }

    /// <summary>The object it sits on.</summary>
    public SceneObject Owner { get; internal set; } = null!;

    public Transform Transform => Owner.Transform;

    /// <summary>Its own switch. A disabled component gets no frames, but still answers calls.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (isDead)
                return;

            enabled = value;
            FollowSwitches();
        }
    }

    /// <summary>Switched on, on an object that is active in the hierarchy.</summary>
    public bool IsActive => enabled && !isDead && Owner.IsActiveInHierarchy;

    /// <summary>The first component of a class or interface on this object; its absence is a mistake.</summary>
    public T Get<T>() where T : class => Owner.Get<T>();

    /// <summary>The first component of a class or interface on this object, or none.</summary>
    public T? Find<T>() where T : class => Owner.Find<T>();

    public T Add<T>() where T : Component, new() => Owner.Add<T>();

    /// <summary>Starts a routine that lives as long as this object is active. Its first stretch runs inside this call.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    /// <summary>Ends all routines that were started on this component.</summary>
    public void StopRoutines() => Routines.Stop(this);

    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnStarted() { }

    /// <summary>Once a frame, with the scaled seconds since the last one.</summary>
    protected virtual void OnFrame(float deltaTime) { }

    /// <summary>Once a frame before <see cref="OnFrame"/>, unless the time stands still.</summary>
    protected virtual void OnFixedStep(float deltaTime) { }

    /// <summary>Once a frame after routines and tweens.</summary>
    protected virtual void OnAfterFrame(float deltaTime) { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }

    /// <summary>A camera has begun to see the object's renderers.</summary>
    protected virtual void OnBecameVisible() { }

    protected virtual void OnBecameInvisible() { }

    /// <summary>The window was minimised or restored.</summary>
    protected virtual void OnPause(bool isPaused) { }

    protected virtual void OnFocus(bool hasFocus) { }

    /// <summary>The game is closing; everything is still alive.</summary>
    protected virtual void OnQuit() { }

    /// <summary>Once a frame, to show buttons and texts with <see cref="DebugPanel"/>.</summary>
    protected virtual void OnDebugPanel() { }

    public override string ToString() => Owner is null ? GetType().Name : $"{GetType().Name} on '{Owner.Name}'";
}
