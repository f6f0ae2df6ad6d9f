using Engine.Interface;

namespace Engine;

/// <summary>A named node of a scene's hierarchy, with its components. Look-ups skip what is marked for destruction.</summary>
public sealed class SceneObject : EngineObject
{
    /// <summary>The number of routines running on its components.</summary>
    internal int routineCount;

    readonly List<Component> components = [];

    /// <summary>
    /// Creates an object under a parent, or as a root of the default scene for new objects. The child of a destroyed parent is never
    /// active and is destroyed at the end of the frame.
    /// </summary>
    public SceneObject(string name, Transform? parent = null)
    {
        var isOrphan = parent is { isDead: true };
        if (isOrphan)
            parent = null;

        Name = name;
        Scene = parent?.Owner.Scene ?? Scenes.HomeOfNewObjects;
        Transform = new Transform { Owner = this };
        components.Add(Transform);
        if (parent is null)
            Scene.roots.Add(this);
        else
            Transform.AttachTo(parent);

        IsActiveSelf = !isOrphan;
        RefreshActivity();
        if (isOrphan)
            this.Destroy();
    }

    public string Name { get; set; }

    public Transform Transform { get; }

    public Scene Scene { get; private set; }

    /// <summary>The render layer, which cameras cull by.</summary>
    public int Layer { get; set; }

    /// <summary>In order of adding, the transform first.</summary>
    public IReadOnlyList<Component> Components => components;

    /// <summary>The object's own active flag.</summary>
    public bool IsActiveSelf { get; private set; }

    /// <summary>Whether it and all its ancestors are active, in an activated scene.</summary>
    public bool IsActiveInHierarchy { get; private set; }

    /// <summary>The components as a list, which per-frame loops can enumerate without allocating.</summary>
    internal List<Component> ComponentList => components;

    /// <summary>Creates a child object on the same render layer.</summary>
    public SceneObject AddChild(string name) => new(name, Transform) { Layer = Layer };

    /// <summary>Activates or deactivates the object and its descendants. The hooks run inside this call.</summary>
    public void SetActive(bool isActive)
    {
        if (Transform.IsEnding || IsActiveSelf == isActive)
            return;

        IsActiveSelf = isActive;
        Layouts.Remeasure(Transform);
        RefreshActivity();
    }

    /// <summary>Sets the render layer of the object and all below it.</summary>
    public void SetLayerWithChildren(int layer)
    {
        Layer = layer;
        foreach (var child in Transform.ChildList)
            child.Owner.SetLayerWithChildren(layer);
    }

    /// <summary>Moves the object to the main scene, which lasts as long as the game.</summary>
    public void MakePersistent() => Transform.MoveTo(Scenes.Main, null, keepWorldPlacement: true);

    public override string ToString() => $"'{Name}'";

    /// <summary>Adds a component; its created and enabled hooks run inside this call when the object is active.</summary>
    public T Add<T>() where T : Component, new() => (T)Add(typeof(T));

    /// <summary>Adds a component that gets its values before any of its hooks runs.</summary>
    public T Add<T>(Action<T> set) where T : Component, new() => (T)Add(typeof(T), component => set((T)component));

    public Component Add(Type type) => Add(type, null);

    /// <summary>The component of that class, added if it is missing.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Find<T>() ?? Add<T>();

    /// <summary>The first component of a class or interface; throws if there is none.</summary>
    public T Get<T>() where T : class =>
        Find<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} on '{Name}'.");

    /// <summary>The first component of a class or interface, or null.</summary>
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

    /// <summary>The first matching component on this object or its descendants, depth first.</summary>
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

    /// <summary>All matching components on this object and its descendants, depth first.</summary>
    public List<T> FindAllInChildren<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        CollectWithChildren(found, withInactive);
        return found;
    }

    /// <summary>The nearest matching component on this object or its ancestors.</summary>
    public T? FindInParents<T>() where T : class
    {
        for (var node = Transform; node is not null; node = node.Parent)
            if (node.Owner.Find<T>() is { } found)
                return found;

        return null;
    }

    internal void TakeScene(Scene scene)
    {
        if (Scene == scene)
            return;

        Scene = scene;
        foreach (var child in Transform.ChildList)
            child.Owner.TakeScene(scene);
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

    /// <summary>Recomputes the active state of this subtree and runs the resulting hooks.</summary>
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

    /// <summary>Disables and destroys the object and its descendants. A child that an earlier hook moves elsewhere survives.</summary>
    internal void End()
    {
        isMarked = Transform.isMarked = true;
        IsActiveSelf = false;
        RefreshActivity();
        EndWithChildren();
        MarkDead();
        Transform.Detach();
    }

    /// <summary>Destroys and removes one component.</summary>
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

    void Collect<T>(List<T> found) where T : class
    {
        foreach (var component in components)
            if (component is T match && !component.isMarked)
                found.Add(match);
    }

    Component Add(Type type, Action<Component>? set)
    {
        var traits = ComponentClass.Of(type);
        if (traits.single is not null && FindOf(traits.single) is { } existing)
        {
            Log.Error($"Cannot add a second {existing.GetType().Name} to '{Name}'.", this);
            return existing;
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

    /// <summary>Marks the object, its components and its descendants as dead.</summary>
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
