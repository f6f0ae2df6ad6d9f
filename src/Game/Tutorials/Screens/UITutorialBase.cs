using Engine;

namespace Quenlith.Tutorial;

/// <summary>A lesson on a screen or popup, known by its key.</summary>
public abstract class UITutorialBase : Component
{
    public abstract string TutorialKey { get; }

    public abstract bool CanRun { get; }

    public abstract bool IsPassed { get; set; }

    /// <summary>Stores the requesting object, the host to block while it runs, and the callback for its end.</summary>
    public abstract void Initialize(SceneObject sender, ITutorialBlockable? blockable, Action onPassAction);

    public abstract void Run();

    public abstract void Stop();

    /// <summary>Passes the tutorial: the player has done what it asked for.</summary>
    public abstract void Pass();

    /// <summary>Counts as passed without being shown.</summary>
    public abstract void ForcePass();
}
