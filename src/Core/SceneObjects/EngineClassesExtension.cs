using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Modules.SceneObjects;

/// <summary>Shortcuts for common work on scenes, objects and transforms.</summary>
public static class EngineClassesExtension
{
    const float SmallestNormal = 1.17549435E-38f;

    /// <summary>The first component of that class in the scene: on active objects if there is one, else on any.</summary>
    public static T? GetRootComponent<T>(this Scene scene) where T : class =>
        !scene.IsLoaded ? null : Find<T>(scene, withInactive: false) ?? Find<T>(scene, withInactive: true);

    /// <summary>Loads a resource and returns a copy under the parent; null if there is no such resource.</summary>
    public static T? Instantiate<T>(string path, Transform? parent) where T : EngineObject =>
        (T?)Resources.Load<T>(path)?.CopyOrShare(parent);

    /// <summary>
    /// Copies an object, a component's object, a material or a settings asset. The engine's own content, such as sprites and sounds, is
    /// returned uncopied.
    /// </summary>
    public static EngineObject CopyOrShare(this EngineObject original, Transform? parent = null) => original switch
    {
        SceneObject template => template.Instantiate(parent),
        Component template => template.Instantiate(parent),
        Engine.Asset asset when asset is Material || asset.GetType().Assembly != typeof(Engine.Asset).Assembly => asset.Copy(),
        _ => original,
    };

    /// <summary>Makes a rectangle as large as its parent; other transforms stay as they are.</summary>
    public static void FillParent(this Transform transform)
    {
        if (transform.Find<RectTransform>() is not { } rect)
            return;

        rect.Stretch();
        transform.LocalScale = Vector3.One;
    }

    public static void SafeDestroy(this EngineObject? o) => o.Destroy();

    public static void LocalReset(this Transform transform, float z = 0)
    {
        transform.LocalPosition = new Vector3(0, 0, z);
        transform.LocalRotation = Quaternion.Identity;
        transform.LocalScale = Vector3.One;
    }

    public static void GlobalReset(this Transform transform, float z = 0)
    {
        transform.Position = new Vector3(0, 0, z);
        transform.Rotation = Quaternion.Identity;
        transform.SetGlobalScale(Vector3.One);
    }

    /// <summary>Sets the world scale. Under a parent with zero scale the local scale becomes huge, but not infinite.</summary>
    public static void SetGlobalScale(this Transform transform, Vector3 scale)
    {
        transform.LocalScale = Vector3.One;
        var outer = transform.WorldScale;
        transform.LocalScale = scale / new Vector3(NotZero(outer.X), NotZero(outer.Y), NotZero(outer.Z));

        static float NotZero(float size) => Floats.AreNearlyEqual(size, 0) ? SmallestNormal : size;
    }

    static T? Find<T>(Scene scene, bool withInactive) where T : class =>
        scene.Roots.Select(root => root.FindInChildren<T>(withInactive)).FirstOrDefault(found => found is not null);
}
