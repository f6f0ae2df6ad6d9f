using Engine;
using Engine.Animation;
using Engine.Particles;

namespace Modules.SceneObjects;

/// <summary>Starts, stops and speeds up the effects on an object and on everything active below it: particles first, then clips.</summary>
public static class SceneObjectAnimationExtension
{
    public static void SpeedFX(this SceneObject go, float speed)
    {
        ForEach<ParticleSystem>(go, particles => particles.simulationSpeed = speed);
        ForEach<ClipPlayer>(go, player => player.speed = speed);
    }

    /// <summary>Applies the first frame of every clip and stops it.</summary>
    public static void ResetAnimationToStart(this SceneObject go) => ForEach<ClipPlayer>(go, player =>
    {
        player.Stop();
        player.Rewind();
        player.Sample();
    });

    /// <summary>Starts everything from its beginning.</summary>
    public static void ResetFX(this SceneObject go)
    {
        ForEach<ParticleSystem>(go, particles =>
        {
            particles.Clear(withChildren: false);
            particles.Play(withChildren: false);
        });
        ForEach<ClipPlayer>(go, player =>
        {
            player.Stop();
            player.Rewind();
            player.Play();
        });
    }

    /// <summary>Stops all effects. Live particles run out, unless <paramref name="cleanup"/> clears them.</summary>
    public static void StopFX(this SceneObject go, bool cleanup)
    {
        ForEach<ParticleSystem>(go, particles =>
        {
            particles.Stop();
            if (cleanup)
                particles.Clear();
        });
        ForEach<ClipPlayer>(go, player => player.Stop());
    }

    public static void PlayFX(this SceneObject go)
    {
        ForEach<ParticleSystem>(go, particles => particles.Play(withChildren: false));
        ForEach<ClipPlayer>(go, player => player.Play());
    }

    static void ForEach<T>(SceneObject go, Action<T> action) where T : Component => go.FindAllInChildren<T>().ForEach(action);
}
