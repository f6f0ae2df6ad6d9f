using Engine.Interface;

namespace Engine;

/// <summary>Adding and finding components. Look-ups skip what is marked for destruction.</summary>
public sealed partial class SceneObject
{
    /// <summary>Adds a component; its created and enabled hooks run inside this call when the object is active.</summary>
    public T Add<T>() where T : Component, new() => (T)Add(typeof(T));

    /// <summary>Adds a component that gets its values before any of its hooks runs.</summary>
    public T Add<T>(Action<T> set) where T : Component, new() => (T)Add(typeof(T), component => set((T)component));

    public Component Add(Type type) => Add(type, null);

    /// <summary>The component of that class, added if it is missing.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Find<T>() ?? Add<T>();

    /// <summary>The first component of a class or interface; its absence is a mistake.</summary>
    public T Get<T>() where T : class =>
        Find<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} on '{Name}'.");

    /// <summary>The first component of a class or interface, or none.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.isMarked)
                return found;

        return null;
    }

    /// <summary>All components of a class or interface on this object.</summary>
    public List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        Collect(found);
        return found;
    }

    /// <summary>The first in this object and all below it, depth first.</summary>
    public T? FindInChildren<T>(bool withInactive = false) where T : class
    {
        if (!withInactive && !IsActiveInHierarchy)
            return null;
        if (Find<T>() is { } found)
            return found;

        foreach (var child in Transform.ChildList)
            if (!child.Owner.isMarked && child.Owner.FindInChildren<T>(withInactive) is { } below)
                return below;

        return null;
    }

    /// <summary>All in this object and below it, depth first.</summary>
    public List<T> FindAllInChildren<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        CollectWithChildren(found, withInactive);
        return found;
    }

    /// <summary>The nearest in this object and its parents.</summary>
    public T? FindInParents<T>() where T : class
    {
        for (var place = Transform; place is not null; place = place.Parent)
            if (place.Owner.Find<T>() is { } found)
                return found;

        return null;
    }

    internal void Adopt(Component component)
    {
        component.Owner = this;
        components.Add(component);
        if (component is RectTransform rect)
            Transform.rect = rect;
        if (component is Layout layout)
        {
            Transform.layout = layout;
            Layouts.Request(Transform);
        }
    }

    internal void CollectWithChildren<T>(List<T> found, bool withInactive) where T : class
    {
        if (!withInactive && !IsActiveInHierarchy)
            return;

        Collect(found);
        foreach (var child in Transform.ChildList)
            if (!child.Owner.isMarked)
                child.Owner.CollectWithChildren(found, withInactive);
    }

    void Collect<T>(List<T> found) where T : class
    {
        foreach (var component in components)
            if (component is T match && !component.isMarked)
                found.Add(match);
    }

    Component Add(Type type, Action<Component>? set)
    {
        var traits = ComponentClass.Of(type);
        if (traits.single is not null && FindOf(traits.single) is { } present)
        {
            Log.Error($"'{Name}' has a {present.GetType().Name} already and takes only one.", this);
            return present;
        }

        foreach (var needed in traits.required)
            if (FindOf(needed) is null)
                Add(needed, null);

        var added = traits.make();
        if (isDead)
        {
            added.Owner = this;
            added.isDead = true;
            return added;
        }

        Adopt(added);
        (added as RectTransform)?.Attach();
        set?.Invoke(added);
        added.Refresh();
        return added;
    }

    Component? FindOf(Type type)
    {
        foreach (var component in components)
            if (type.IsInstanceOfType(component) && !component.isMarked)
                return component;

        return null;
    }
}
