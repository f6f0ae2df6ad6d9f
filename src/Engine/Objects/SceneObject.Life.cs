namespace Engine;

/// <summary>How its components wake and end with it.</summary>
public sealed partial class SceneObject
{
    /// <summary>Works out anew who is active from here on down and runs the hooks that follow.</summary>
    internal void RefreshActivity()
    {
        var changed = ComponentBuffer.Take();
        CollectChanged(changed);
        RunHooks(changed);
    }

    /// <summary>The same for several objects that change together.</summary>
    internal static void RefreshActivity(List<SceneObject> objects)
    {
        var changed = ComponentBuffer.Take();
        foreach (var sceneObject in objects)
            sceneObject.CollectChanged(changed);
        RunHooks(changed);
    }

    /// <summary>
    /// Disables and destroys the object with all below it. What the last hooks above move out before its own turn lives on.
    /// </summary>
    internal void End()
    {
        isMarked = Transform.isMarked = true;
        IsActiveSelf = false;
        RefreshActivity();
        EndWithChildren();
        MarkDead();
        Transform.Detach();
    }

    /// <summary>Ends one component and takes it off the object.</summary>
    internal void End(Component component)
    {
        component.StopRoutines();
        component.End();
        components.Remove(component);
        if (component == Transform.rect)
            Transform.rect = null;
        if (component == Transform.layout)
            Transform.layout = null;
    }

    void CollectChanged(List<Component> changed)
    {
        var isActive = IsActiveSelf && (Transform.Parent?.Owner.IsActiveInHierarchy ?? Scene.IsAwake);
        if (isActive == IsActiveInHierarchy)
            return;

        IsActiveInHierarchy = isActive;
        changed.AddRange(components);
        foreach (var child in Transform.ChildList)
            child.Owner.CollectChanged(changed);
    }

    static void RunHooks(List<Component> changed)
    {
        foreach (var component in changed)
            component.Refresh();
        ComponentBuffer.Return(changed);
    }

    void EndWithChildren()
    {
        Transform.isMarked = true;
        for (var i = 0; i < components.Count; i++)
            if (components[i] != Transform && !components[i].isDead)
                components[i].End();
        while (Transform.ChildList.Find(static child => !child.isMarked) is { } child)
            child.Owner.EndWithChildren();
    }

    /// <summary>From here on every reference to the object and to what is below it tests as gone.</summary>
    void MarkDead()
    {
        Transform.Freeze();
        isDead = true;
        foreach (var component in components)
            component.isDead = true;
        foreach (var child in Transform.ChildList)
            child.Owner.MarkDead();
    }
}
