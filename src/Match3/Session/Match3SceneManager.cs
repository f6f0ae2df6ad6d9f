/*
 * Ties the scene's lifetime to the longer-lived session, which learns of this component through
 * static events. Creation announces it, the start calls the host, and destruction resets the seed
 * before announcing the unload. With an editor level, frames also read keys that set the time
 * scale.
 */
using Engine;
using Engine.Touch;

namespace Modules.Match3;

/// <summary>A component on the board's object that announces when the match-3 scene has loaded or is unloading.</summary>
public sealed class Match3SceneManager : Component
{
    const int NoSeed = -1;

    static readonly (Key key, float timeScale)[] speedKeys = [(Key.Z, 0.05f), (Key.X, 0.25f), (Key.C, 1), (Key.V, 2)];

    static readonly Static<Action<Match3SceneManager>?> isLoaded = new(() => null);
    static readonly Static<Action?> isUnloaded = new(() => null);
    static readonly Static<Action?> inputProcessed = new(() => null);

    public static event Action<Match3SceneManager> IsLoaded
    {
        add => isLoaded.Value += value;
        remove => isLoaded.Value -= value;
    }

    public static event Action IsUnloaded
    {
        add => isUnloaded.Value += value;
        remove => isUnloaded.Value -= value;
    }

    /// <summary>Raised in each frame in which the editor's speed keys were read.</summary>
    public static event Action InputProcessed
    {
        add => inputProcessed.Value += value;
        remove => inputProcessed.Value -= value;
    }

    public Board Board => field ??= Get<Board>();

    /// <summary>
    /// Nothing replays this event, so a handler added later misses the scene.
    /// </summary>
    protected override void OnCreated() => isLoaded.Value?.Invoke(this);

    protected override void OnStarted() => Match3LevelsManager.Host.InitializeMatch3Manager();

    protected override void OnFrame(float deltaTime)
    {
        if (Match3LevelsManager.Instance.EditorLevel is null || !Match3Manager.Instance.IsEnabledInputProcessing)
            return;

        // The loop does not stop at a hit: if Z and V go down in one frame, V wins and the scale
        // is 2.
        foreach (var (key, timeScale) in speedKeys)
            if (Keys.WentDown(key))
                Time.Scale = timeScale;
        inputProcessed.Value?.Invoke();
    }

    protected override void OnDestroyed()
    {
        if (Match3LevelsManager.InstanceIfExist is { } levels)
        {
            levels.RandomSeed = NoSeed;
            levels.ExternalManager.InputEnable(this);
        }
        // Match3Manager drops its level here, without which LoadLevel would ignore the next one.
        isUnloaded.Value?.Invoke();
    }
}
