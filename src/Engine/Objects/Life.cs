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
    public static bool IsAlive([NotNullWhen(true)] this object? thing) =>
        thing is EngineObject living ? !living.isDead : thing is not null;

    /// <summary>Null, destroyed, or marked for destruction itself or through an ancestor.</summary>
    public static bool IsMarked([NotNullWhen(false)] this object? thing) => thing switch
    {
        null => true,
        Component component => component.isMarked || component.isDead || component.Owner.IsMarked(),
        SceneObject sceneObject => IsMarkedWithParents(sceneObject),
        EngineObject living => living.isMarked || living.isDead,
        _ => false,
    };

    /// <summary>Destroys an object with all below it, one component, or an asset, at the end of the frame.</summary>
    public static void Destroy(this EngineObject? thing)
    {
        if (thing is null or { isMarked: true } or { isDead: true })
            return;
        if (thing is Transform transform)
            throw new InvalidOperationException($"Cannot destroy the Transform of '{transform.Owner.Name}'; destroy its SceneObject.");

        thing.isMarked = true;
        if (thing is SceneObject { Transform: var place })
            Layouts.Remeasure(place);
        DestroyQueue.Add(thing);
    }

    static bool IsMarkedWithParents(SceneObject sceneObject)
    {
        for (var place = sceneObject.Transform; place is not null; place = place.Parent)
            if (place.Owner.isMarked || place.Owner.isDead)
                return true;

        return false;
    }
}
