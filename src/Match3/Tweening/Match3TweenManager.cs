using Engine;
using Engine.Tweens;
using Modules.Singletons;

namespace Modules.Match3;

/// <summary>Ties tweens to a scene and kills them when it is unloaded, so that no motion or callback outlives its level.</summary>
public sealed class Match3TweenManager : SingletonComponent<Match3TweenManager>
{
    /// <summary>Ties a tween to a scene. Null and tweens that are over are ignored.</summary>
    public static void AddTween(Tween? tween, Scene scene)
    {
        if (tween is not { IsActive: true })
            return;

        tween.Id = scene;

        // Accessing the instance creates the manager, which then listens for scene unloads.
        _ = Instance;
    }

    /// <summary>Kills the scene's tweens without completing them; their remaining callbacks do not run.</summary>
    public static void KillTweens(Scene scene) => Tween.KillById(scene);

    protected override void OnEnabled() => Scenes.WhenUnloaded += KillTweens;

    protected override void OnDisabled() => Scenes.WhenUnloaded -= KillTweens;
}
