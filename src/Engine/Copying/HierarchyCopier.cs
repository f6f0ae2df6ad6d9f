using System.Numerics;
using Engine.Interface;

namespace Engine;

/// <summary>Copies an object with its descendants: first the structure, then the values; then the copy is placed and activated.</summary>
static class HierarchyCopier
{
    /// <summary>Returns the copy of the wanted object: the template's root or one of its components.</summary>
    internal static T Copy<T>(SceneObject template, T wanted, Transform? parent, Vector3? position) where T : EngineObject
    {
        Layouts.Settle();
        var (root, copy) = CopyInactive(template, wanted);
        root.SetActive(false);
        if (parent is { IsEnding: true })
            root.Destroy();
        else
            root.Transform.MoveTo(parent?.Owner.Scene ?? Scenes.HomeOfNewObjects, parent, keepWorldPlacement: false);
        if (position is { } worldPosition)
            root.Transform.Position = worldPosition;
        root.SetActive(template.IsActiveSelf);
        return copy;
    }

    static (SceneObject Root, T Wanted) CopyInactive<T>(SceneObject template, T wanted) where T : EngineObject
    {
        var context = new CopyContext();
        var pairs = ComponentBuffer.Take();
        try
        {
            var root = Scenes.BuildDetached(() => CopyStructure(template, null, pairs));
            foreach (var source in pairs)
                FieldCopier.Of(source.GetType())(source, source.copy!, context);
            return (root, (T)wanted.copy!);
        }
        finally
        {
            foreach (var source in pairs)
                source.copy = source.Owner.copy = null;
            ComponentBuffer.Return(pairs);
        }
    }

    static SceneObject CopyStructure(SceneObject source, Transform? parent, List<Component> pairs)
    {
        var copy = new SceneObject(source.Name, parent) { Layer = source.Layer };
        source.copy = copy;
        source.Transform.copy = copy.Transform;
        pairs.Add(source.Transform);
        foreach (var component in source.ComponentList)
            if (component is not Transform && !component.isMarked)
            {
                var twin = ComponentClass.Of(component.GetType()).make();
                copy.Adopt(twin);
                component.copy = twin;
                pairs.Add(component);
            }

        foreach (var child in source.Transform.ChildList)
            if (!child.Owner.isMarked)
                CopyStructure(child.Owner, copy.Transform, pairs);
        if (parent is not null)
            copy.SetActive(source.IsActiveSelf);
        return copy;
    }
}
