using Engine;

namespace Modules.SceneObjects;

/// <summary>Finds the main component of a screen or popup scene.</summary>
public static class SceneExtension
{
    /// <summary>The first component of that class on the root objects, in their order. Their children aren't searched.</summary>
    public static T? GetObjectInScene<T>(this Scene scene) where T : class => scene.FindOnRoots<T>();
}
