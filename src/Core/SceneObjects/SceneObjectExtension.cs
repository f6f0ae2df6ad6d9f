using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;

namespace Modules.SceneObjects;

/// <summary>Component searches in the hierarchy, and settings applied to an object and all its descendants.</summary>
public static class SceneObjectExtension
{
    static readonly Static<string?> replaceShader = new(() => null);

    /// <summary>The effect that Render uses instead of the materials' own; null for no replacement.</summary>
    public static string? ReplaceShader
    {
        get => replaceShader.Value;
        set => replaceShader.Value = value;
    }

    /// <summary>The first matching component on the object or its descendants, depth first, inactive objects included.</summary>
    public static T? FindComponentInChildren<T>(this SceneObject? go) where T : class =>
        go?.FindInChildren<T>(withInactive: true);

    /// <summary>Appends the first matching component of each object, depth first, inactive objects included.</summary>
    public static void FindComponentsInChildren<T>(this SceneObject? go, ref List<T> list) where T : class
    {
        if (go is null)
            return;

        if (go.Find<T>() is { } found)
            list.Add(found);
        foreach (var child in go.Transform.Children)
            child.Owner.FindComponentsInChildren(ref list);
    }

    /// <summary>The nearest matching component on the object or its ancestors.</summary>
    public static T? FindComponentInParent<T>(this SceneObject? go) where T : class => go?.FindInParents<T>();

    /// <summary>The nearest matching component on an active ancestor; the object itself is not searched.</summary>
    public static T? GetComponentOnlyInParent<T>(this SceneObject go) where T : class =>
        (T?)(object?)go.GetComponentOnlyInParent(typeof(T));

    /// <summary>The nearest matching component on an active ancestor; the object itself is not searched.</summary>
    public static Component? GetComponentOnlyInParent(this SceneObject go, Type type)
    {
        for (var parent = go.Transform.Parent; parent is not null; parent = parent.Parent)
            if (parent.Owner.IsActiveInHierarchy && parent.Owner.FindAll<Component>().Find(type.IsInstanceOfType) is { } found)
                return found;

        return null;
    }

    /// <summary>Fills the reference, if it is empty, with the object's component, which is added if it is missing.</summary>
    public static T GetRequiredComponent<T>(this SceneObject go, [NotNull] ref T? component) where T : Component, new() =>
        component = component.IsAlive() ? component : go.GetOrAdd<T>();

    public static void SetLayerRecursively(this SceneObject? go, int newLayer) => go?.SetLayerWithChildren(newLayer);

    /// <summary>Sets the sorting layer, and the order if given, of every renderer and canvas in the subtree.</summary>
    public static void SetSortingLayerRecursively(this SceneObject? go, int newLayer, int? newOrder = null)
    {
        foreach (var sorted in go?.FindAllInChildren<ISorted>(withInactive: true) ?? [])
        {
            sorted.SortingLayer = newLayer;
            sorted.SortingOrder = newOrder ?? sorted.SortingOrder;
        }
    }

    /// <summary>All components of the type on the active objects of all loaded scenes.</summary>
    public static List<T> GetAllObjectsInScene<T>() where T : class => Scenes.FindAll<T>();

    /// <inheritdoc cref="GetAllObjectsInScene{T}"/>
    public static List<Component> GetAllObjectsInScene(Type type) => Scenes.FindAll<Component>().FindAll(type.IsInstanceOfType);

    public static void Render(this SceneObject go, Vector3 position, Quaternion rotation) => go.Render(position, rotation, Vector3.One);

    /// <summary>
    /// Draws the object's skeletons and then its meshes once more in this frame, at the given position. Each part is rotated and scaled
    /// about its own origin.
    /// </summary>
    public static void Render(this SceneObject go, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var skeletons = go.FindAllInChildren<SkeletonRenderer>(withInactive: true);
        foreach (var part in skeletons.Concat<Renderer>(go.FindAllInChildren<MeshRenderer>(withInactive: true)))
        {
            var placement = Matrix4x4.CreateScale(scale * part.Transform.WorldScale)
                * Matrix4x4.CreateFromQuaternion(rotation * part.Transform.Rotation)
                * Matrix4x4.CreateTranslation(position + part.Transform.Position - go.Transform.Position);
            ImmediateDraws.Add(part, placement, WithReplacedShader(part.Material));
        }
    }

    static Material? WithReplacedShader(Material? material)
    {
        if (ReplaceShader is null)
            return material;

        var replacement = material?.Copy() ?? new Material();
        replacement.Effect = ReplaceShader;
        return replacement;
    }
}
