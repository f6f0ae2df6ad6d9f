using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Deep copies of objects and assets. Stored fields are copied and records duplicated; references into the hierarchy point into the
/// copy, while other references and assets are shared. Everything else, including event subscriptions, keeps the constructor's
/// value.
/// </summary>
public static class Copies
{
    /// <summary>
    /// Copies an object with its descendants, under a parent or as a root. It keeps the template's local placement unless a world
    /// position is given. Created and enabled hooks run inside this call.
    /// </summary>
    public static SceneObject Instantiate(this SceneObject template, Transform? parent = null, Vector3? position = null) =>
        HierarchyCopier.Copy(template, template, parent, position);

    /// <summary>Copies the component's object and returns the copy of the component.</summary>
    public static T Instantiate<T>(this T template, Transform? parent = null, Vector3? position = null) where T : Component =>
        HierarchyCopier.Copy(template.Owner, template, parent, position);

    /// <summary>Copies an asset, so that it can be changed without affecting the shared one.</summary>
    public static T Copy<T>(this T asset) where T : Asset
    {
        if (!HasOnlyStoredValues(asset.GetType()))
            return (T)ValueCopier.CopyAllFields(asset, new CopyContext());

        var copy = (T)Activator.CreateInstance(asset.GetType())!;
        FieldCopier.Of(asset.GetType())(asset, copy, new CopyContext());
        copy.Name = asset.Name;
        return copy;
    }

    /// <summary>False for an asset that takes its values through a constructor, or keeps them in automatic properties that others set.</summary>
    static bool HasOnlyStoredValues(Type type) => type.GetConstructor([]) is not null && !type.GetProperties().Any(IsAutomatic);

    static bool IsAutomatic(PropertyInfo property) =>
        property.DeclaringType!.IsSubclassOf(typeof(Asset)) && property.GetSetMethod()?.IsDefined(typeof(CompilerGeneratedAttribute)) == true;
}
