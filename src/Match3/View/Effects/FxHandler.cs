using Engine;
using Engine.Particles;

namespace Modules.Match3;

/// <summary>Stops, clears, pauses and plays an effect, and removes it once it has stopped and all its particles have died.</summary>
public sealed class FxHandler : Component
{
    static readonly Static<Action<FxHandler>?> vfxFinish = new(() => null);

    /// <summary>Whether the effect is removed, or handed back, when it has finished.</summary>
    public bool isNeedDestroy = true;

    /// <summary>Whether the finished effect raises <see cref="VfxFinish"/>, while somebody listens, instead of destroying itself.</summary>
    public bool isUseVfxPool = true;

    [Stored] ParticleCallbackListener? particleListener;
    [Stored] ParticleSystem? rootSystem;

    readonly Action onRootStopped;
    List<Trail>? trails;
    List<ParticleSystem>? particleSystems;
    bool isSystemNeedDestroy;

    public FxHandler() => onRootStopped = () => isSystemNeedDestroy |= isNeedDestroy;

    /// <summary>Raised in every frame by each finished, pooled effect, until a subscriber destroys or deactivates it.</summary>
    public static event Action<FxHandler>? VfxFinish
    {
        add => vfxFinish.Value += value;
        remove => vfxFinish.Value -= value;
    }

    /// <summary>The first particle system on the object or below it. Its stop ends the effect.</summary>
    public ParticleSystem? RootSystem => rootSystem;

    /// <summary>If set, receives the finished effect for reuse instead of its being destroyed.</summary>
    internal Action<FxHandler>? Recycle { get; set; }

    /// <summary>Finds the root system and listens to it. The builder of a template calls this once the systems are there.</summary>
    public void GameReset()
    {
        rootSystem = Owner.FindInChildren<ParticleSystem>(withInactive: true);
        particleListener = rootSystem?.Owner.GetOrAdd<ParticleCallbackListener>();
        if (IsActive)
            Subscribe();
    }

    public void TryInit() => particleSystems ??= Owner.FindAllInChildren<ParticleSystem>();

    /// <summary>Ends the emission of all systems; live particles finish, or with cleanup vanish at once.</summary>
    public void StopFx(bool isCleanup)
    {
        rootSystem?.Stop();
        if (isCleanup)
            rootSystem?.Clear();
    }

    public void ClearParticlesAndTrails()
    {
        if (rootSystem is null)
            return;

        rootSystem.Clear();
        foreach (var trail in trails ??= rootSystem.Owner.FindAllInChildren<Trail>())
            trail.Clear();
    }

    public void Pause(bool withAllSubs)
    {
        rootSystem?.Pause();
        if (withAllSubs)
            particleSystems?.ForEach(static system => system.Pause(withChildren: false));
    }

    public void Play(bool withAllSubs)
    {
        if (withAllSubs && particleSystems is not null)
            particleSystems.ForEach(static system => system.Play(withChildren: false));
        else
            rootSystem?.Play();
    }

    protected override void OnEnabled() => Subscribe();

    protected override void OnDisabled() => particleListener?.OnParticleStopped -= onRootStopped;

    protected override void OnStarted() => TryInit();

    protected override void OnFrame(float deltaTime)
    {
        if (!isSystemNeedDestroy || particleSystems is null || particleSystems.Exists(static system => system.LiveCount > 0))
            return;

        if (Recycle is not null)
        {
            isSystemNeedDestroy = false;
            Recycle(this);
        }
        else if (isUseVfxPool && vfxFinish.Value is { } handBack)
            handBack(this);
        else
            Owner.Destroy();
    }

    void Subscribe()
    {
        particleListener?.OnParticleStopped -= onRootStopped;
        particleListener?.OnParticleStopped += onRootStopped;
    }
}
