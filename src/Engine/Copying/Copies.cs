using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Makes copies. Stored fields are copied, references inside the hierarchy point into the copy, those out of it and assets
/// are shared, records are duplicated; everything else, subscriptions too, starts as the constructor leaves it.
/// </summary>
public static class Copies
{
    /// <summary>
    /// A copy of an object and all below it, below a parent or at the top, where the template's local placement holds
    /// unless a position in the world is given. Created and enabled hooks run inside this call.
    /// </summary>
    public static SceneObject Instantiate(this SceneObject template, Transform? parent = null, Vector3? position = null) =>
        HierarchyCopier.Copy(template, template, parent, position);

    /// <summary>The same, giving the copy of the component that it is called on.</summary>
    public static T Instantiate<T>(this T template, Transform? parent = null, Vector3? position = null) where T : Component =>
        HierarchyCopier.Copy(template.Owner, template, parent, position);

    /// <summary>A settings asset of one's own, to change without changing the shared one.</summary>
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
