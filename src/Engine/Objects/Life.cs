using System.Diagnostics.CodeAnalysis;
using Engine.Interface;

namespace Engine;

/// <summary>
/// Deferred destruction. <see cref="Destroy"/> marks an object, which stays usable until the end of the frame; then it is disabled
/// and destroyed. Both tests also accept null, plain objects and interfaces.
/// </summary>
public static class Life
{
    /// <summary>Not null and not yet destroyed. An object that is only marked is still alive.</summary>
    public static bool IsAlive([NotNullWhen(true)] this object? target) =>
        target is EngineObject engineObject ? !engineObject.isDead : target is not null;

    /// <summary>Null, destroyed, or marked for destruction itself or through an ancestor.</summary>
    public static bool IsMarked([NotNullWhen(false)] this object? target) => target switch
    {
        null => true,
        Component component => component.isMarked || component.isDead || component.Owner.IsMarked(),
        SceneObject sceneObject => IsMarkedWithParents(sceneObject),
        EngineObject engineObject => engineObject.isMarked || engineObject.isDead,
        _ => false,
    };

    /// <summary>Destroys an object with all below it, one component, or an asset, at the end of the frame.</summary>
    public static void Destroy(this EngineObject? target)
    {
        if (target is null or { isMarked: true } or { isDead: true })
            return;
        if (target is Transform transform)
            throw new InvalidOperationException($"Cannot destroy the Transform of '{transform.Owner.Name}'; destroy its SceneObject.");

        target.isMarked = true;
        if (target is SceneObject { Transform: var node })
            Layouts.Remeasure(node);
        DestroyQueue.Add(target);
    }

    static bool IsMarkedWithParents(SceneObject sceneObject)
    {
        for (var node = sceneObject.Transform; node is not null; node = node.Parent)
            if (node.Owner.isMarked || node.Owner.isDead)
                return true;

        return false;
    }
}
