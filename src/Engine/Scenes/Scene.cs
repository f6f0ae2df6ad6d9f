namespace Engine;

/// <summary>A loaded scene: its root objects, and the handle to unload it by.</summary>
public sealed class Scene(string name)
{
    internal readonly List<SceneObject> roots = [];

    public string Name { get; } = name;

    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>Whether objects created without a parent belong to this scene while it is loaded.</summary>
    internal bool IsHome { get; init; }

    /// <summary>False while it is being built and for templates: nothing in it runs, is drawn or is found.</summary>
    public bool IsAwake { get; internal set; }

    /// <summary>True from before its objects' first hook until after their last.</summary>
    public bool IsLoaded { get; internal set; }

    public override string ToString() => $"scene '{Name}'";

    /// <summary>The first component of a class or interface on the roots themselves, in their order.</summary>
    public T? FindOnRoots<T>() where T : class
    {
        foreach (var root in roots)
            if (!root.isMarked && root.Find<T>() is { } found)
                return found;

        return null;
    }

    /// <summary>Activates all objects that were built, together.</summary>
    internal void Activate()
    {
        IsAwake = IsLoaded = true;
        SceneObject.RefreshActivity(roots);
    }

    /// <summary>Destroys all objects. One that a hook moves to another scene survives.</summary>
    internal void End()
    {
        while (roots.Count > 0)
            roots[0].End();

        IsAwake = IsLoaded = false;
    }
}
