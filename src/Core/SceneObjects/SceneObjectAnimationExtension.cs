using Engine;
using Engine.Animation;

namespace Modules.SceneObjects;

/// <summary>Starts, stops and speeds up the effects on an object and on everything active below it.</summary>
public static class SceneObjectAnimationExtension
{
    public static void SpeedFX(this SceneObject go, float speed) => ForEach<ClipPlayer>(go, player => player.speed = speed);

    /// <summary>Shows the first moment of every clip and leaves it standing.</summary>
    public static void ResetAnimationToStart(this SceneObject go) => ForEach<ClipPlayer>(go, player =>
    {
        player.Stop();
        player.Rewind();
        player.Sample();
    });

    /// <summary>Starts everything from its beginning.</summary>
    public static void ResetFX(this SceneObject go) => ForEach<ClipPlayer>(go, player =>
    {
        player.Stop();
        player.Rewind();
        player.Play();
    });

    public static void StopFX(this SceneObject go, bool cleanup) => ForEach<ClipPlayer>(go, player => player.Stop());

    public static void PlayFX(this SceneObject go) => ForEach<ClipPlayer>(go, player => player.Play());

    static void ForEach<T>(SceneObject go, Action<T> action) where T : Component => go.FindAllInChildren<T>().ForEach(action);
}
