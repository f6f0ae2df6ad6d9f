using Engine.Interface;

namespace Engine;

/// <summary>A thing in a scene: a name, a place among others, and the components that make it what it is.</summary>
public sealed partial class SceneObject : EngineObject
{
    readonly List<Component> components = [];
    bool isActiveSelf = true;

    /// <summary>Routines that run on its components.</summary>
    internal int routineCount;

    /// <summary>Makes an object below a parent, or at the top of the scene that is being built or is home to new objects.</summary>
    public SceneObject(string name, Transform? parent = null)
    {
        Name = name;
        Scene = parent?.Owner.Scene ?? Scenes.HomeOfNewObjects;
        Transform = new Transform { Owner = this };
        components.Add(Transform);
        if (parent is null)
            Scene.roots.Add(this);
        else
            Transform.Hang(parent);
        RefreshActivity();
    }

    public string Name { get; set; }

    public Transform Transform { get; }

    public Scene Scene { get; internal set; }

    /// <summary>The number of the render layer, which cameras choose by.</summary>
    public int Layer { get; set; }

    /// <summary>In order of adding, the transform first.</summary>
    public IReadOnlyList<Component> Components => components;

    internal List<Component> ComponentList => components;

    /// <summary>Its own switch.</summary>
    public bool IsActiveSelf => isActiveSelf;

    /// <summary>Switched on with all its parents, in a scene that is awake.</summary>
    public bool IsActiveInHierarchy { get; private set; }

    /// <summary>Makes an object below this one.</summary>
    public SceneObject AddChild(string name) => new(name, Transform) { Layer = Layer };

    /// <summary>Switches the object with all below it. The hooks of its components run inside this call.</summary>
    public void SetActive(bool isActive)
    {
        if (Transform.IsEnding || isActiveSelf == isActive)
            return;

        isActiveSelf = isActive;
        Layouts.Remeasure(Transform);
        RefreshActivity();
    }

    /// <summary>Sets the render layer of the object and all below it.</summary>
    public void SetLayerWithChildren(int layer)
    {
        Layer = layer;
        foreach (var child in Transform.Children)
            child.Owner.SetLayerWithChildren(layer);
    }

    /// <summary>Moves the object to the main scene, which lasts as long as the game.</summary>
    public void KeepForever() => Transform.MoveTo(Scenes.Main, null, keepWorldPlacement: true);

    public override string ToString() => $"'{Name}'";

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
        isActiveSelf = false;
        RefreshActivity();
        EndWithChildren();
        Bury();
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

    internal void TakeScene(Scene scene)
    {
        if (Scene == scene)
            return;

        Scene = scene;
        foreach (var child in Transform.Children)
            child.Owner.TakeScene(scene);
    }

    void CollectChanged(List<Component> changed)
    {
        var isActive = isActiveSelf && (Transform.Parent?.Owner.IsActiveInHierarchy ?? Scene.IsAwake);
        if (isActive == IsActiveInHierarchy)
            return;

        IsActiveInHierarchy = isActive;
        changed.AddRange(components);
        foreach (var child in Transform.Children)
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
    void Bury()
    {
        Transform.Freeze();
        isDead = true;
        foreach (var component in components)
            component.isDead = true;
        foreach (var child in Transform.ChildList)
            child.Owner.Bury();
    }
}
