/*
 * Compares on each Update whether a camera sees the object of a registered component with the
 * state kept on that component, and notifies it only of a change.
 */
namespace Engine.Drawing;

/// <summary>Tells components when a camera begins or ceases to see the renderers of their object, with or without a window.</summary>
static class Visibility
{
    static readonly Static<List<Component>> listeners = new(() => []);

    internal static void Add(Component listener) => listeners.Value.Add(listener);

    internal static void Update()
    {
        var hasDead = false;
        // Counting by index and removing the dead afterwards keeps the loop valid if a callback
        // registers another listener.
        for (var i = 0; i < listeners.Value.Count; i++)
        {
            var listener = listeners.Value[i];
            if (listener.isDead)
                hasDead = true;
            else if (IsSeen(listener.Owner) is var isSeen && isSeen != listener.isSeen)
            {
                listener.isSeen = isSeen;
                listener.CallVisible(isSeen);
            }
        }

        if (hasDead)
            listeners.Value.RemoveAll(static listener => listener.isDead);
    }

    static bool IsSeen(SceneObject owner)
    {
        // One active renderer decides, as the layer belongs to the object. Position isn't tested,
        // so a renderer outside the view counts as seen.
        foreach (var component in owner.ComponentList)
            if (component is Renderer { IsActive: true })
                return Cameras.See(owner.Layer);

        return false;
    }
}
