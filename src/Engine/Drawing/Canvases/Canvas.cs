using System.Numerics;
using Engine.Interface;
using Engine.Touch;

namespace Engine.Drawing;

/// <summary>
/// Draws the graphics on and below its object, as one entry in the order of its camera and in the order of the hierarchy.
/// It fills the view of its camera, or the screen on top of everything when it has none.
/// A canvas below another is drawn in its place there, unless it has an order of its own.
/// Disabled, it neither draws nor takes touches, while its objects stay active.
/// </summary>
[Single]
[Requires(typeof(RectTransform))]
public sealed class Canvas : Component, ISorted
{
    readonly List<Graphic> graphics = [];
    (int Hierarchy, int Canvases) stamp;

    [Stored] Camera? camera;
    [Stored] bool isInWorld;
    [Stored] bool hasOwnOrder;

    [field: Stored]
    public int SortingLayer { get; set; }

    [field: Stored]
    public int SortingOrder { get; set; }

    public string SortingLayerName
    {
        get => SortingLayers.NameOf(SortingLayer);
        set => SortingLayer = SortingLayers.IdOf(value);
    }

    /// <summary>The camera that draws it and whose view it fills. A nested canvas uses its root's.</summary>
    public Camera? Camera
    {
        get => Root is { } root && root != this ? root.Camera : camera.IsAlive() ? camera : null;
        set
        {
            camera = value;
            FitToCamera();
        }
    }

    /// <summary>
    /// Whether it is a world-space canvas: positioned by its transform, and drawn by every camera that sees its render layer.
    /// </summary>
    public bool IsInWorld
    {
        get => isInWorld;
        set => isInWorld = value;
    }

    /// <summary>
    /// Whether a nested canvas overrides the sorting with its own layer and order. Touches then pass through it, unless it has a
    /// <see cref="TouchRaycaster"/>.
    /// </summary>
    public bool HasOwnOrder
    {
        get => hasOwnOrder;
        set
        {
            hasOwnOrder = value;
            Canvases.Change();
        }
    }

    /// <summary>The outermost canvas that it belongs to.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var node = Transform.Parent; node is not null; node = node.Parent)
                root = node.Owner.Find<Canvas>() ?? root;

            return root;
        }
    }

    /// <summary>Its graphics in draw order, excluding nested canvases with their own order.</summary>
    public IReadOnlyList<Graphic> Graphics
    {
        get
        {
            var version = (Transform.HierarchyVersion, Canvases.Version);
            if (stamp != version)
            {
                stamp = version;
                graphics.Clear();
                if (IsActive)
                    Collect(Transform, Transform.Parent?.Owner.FindInParents<CanvasGroup>());
            }

            return graphics;
        }
    }

    internal List<Graphic> DrawnGraphics => (List<Graphic>)Graphics;

    /// <summary>Whether it is a separate entry in that camera's draw order, or in the overlay's for null.</summary>
    internal bool IsDrawnBy(Camera? view)
    {
        var root = Root;
        if (root != this && (!hasOwnOrder || !IsInEnabledCanvases))
            return false;

        return root.isInWorld ? view is not null && view.Sees(Owner.Layer) : root.Camera == view;
    }

    bool IsInEnabledCanvases
    {
        get
        {
            for (var node = Transform.Parent; node is not null; node = node.Parent)
                if (node.Owner.Find<Canvas>() is { Enabled: false })
                    return false;

            return true;
        }
    }

    /// <summary>Whether its graphics receive touches.</summary>
    internal bool TakesTouches => !hasOwnOrder || Root == this || Find<TouchRaycaster>() is { IsActive: true };

    /// <summary>Resizes and moves a root canvas to fill its camera's view, or the screen.</summary>
    internal void FitToCamera()
    {
        if (isInWorld || Owner is null || Root != this)
            return;

        var rect = Get<RectTransform>();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0.5f);
        rect.SizeDelta = new Vector2(Screen.Width, Screen.Height);

        var view = Camera;
        var position = Transform.Position;
        var center = view?.Transform.Position ?? Vector3.Zero;
        var scale = view is null ? 1 : view.HeightAt(position.Z) / Screen.Height;
        if (position.X != center.X || position.Y != center.Y)
            Transform.Position = new Vector3(center.X, center.Y, position.Z);
        if (Transform.LocalScale.X != scale)
            Transform.LocalScale = new Vector3(scale, scale, 1);
    }

    private protected override void OnSwitched()
    {
        Canvases.Switch(this, isOn);
        if (isOn)
            FitToCamera();
    }

    void Collect(Transform node, CanvasGroup? group)
    {
        var owner = node.Owner;
        if (!owner.IsActiveInHierarchy)
            return;
        if (node != Transform && owner.Find<Canvas>() is { } other && (!other.Enabled || other.hasOwnOrder))
            return;

        if (owner.Find<CanvasGroup>() is { } own)
        {
            own.outer = group;
            group = own;
        }

        foreach (var component in owner.ComponentList)
            if (component is Graphic { IsActive: true } graphic)
            {
                graphic.group = group;
                graphics.Add(graphic);
            }

        foreach (var child in node.ChildList)
            Collect(child, group);
    }
}
