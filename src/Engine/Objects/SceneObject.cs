using Engine.Interface;

namespace Engine;

/// <summary>A thing in a scene: a name, a place among others, and the components that make it what it is.</summary>
public sealed partial class SceneObject : EngineObject
{
    readonly List<Component> components = [];

    /// <summary>Routines that run on its components.</summary>
    internal int routineCount;

    /// <summary>
    /// Makes an object below a parent, or at the top of the scene that is being built or is home to new objects.
    /// The child of a destroyed parent is never active and is destroyed at the end of the frame.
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

    /// <summary>The number of the render layer, which cameras choose by.</summary>
    public int Layer { get; set; }

    /// <summary>In order of adding, the transform first.</summary>
    public IReadOnlyList<Component> Components => components;

    /// <summary>The same for walks in every frame, which must leave nothing to collect.</summary>
    internal List<Component> ComponentList => components;

    /// <summary>Its own switch.</summary>
    public bool IsActiveSelf { get; private set; }

    /// <summary>Switched on with all its parents, in a scene that is awake.</summary>
    public bool IsActiveInHierarchy { get; private set; }

    /// <summary>Makes an object below this one.</summary>
    public SceneObject AddChild(string name) => new(name, Transform) { Layer = Layer };

    /// <summary>Switches the object with all below it. The hooks of its components run inside this call.</summary>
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

    internal void TakeScene(Scene scene)
    {
        if (Scene == scene)
            return;

        Scene = scene;
        foreach (var child in Transform.ChildList)
            child.Owner.TakeScene(scene);
    }
}
