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

    /// <summary>The camera that draws it and whose view it fills. A canvas below another goes with that one.</summary>
    public Camera? Camera
    {
        get => Root is { } root && root != this ? root.Camera : camera.IsAlive() ? camera : null;
        set
        {
            camera = value;
            Place();
        }
    }

    /// <summary>Stays where its transform puts it, and every camera that sees its render layer draws it.</summary>
    public bool IsInWorld
    {
        get => isInWorld;
        set => isInWorld = value;
    }

    /// <summary>
    /// Sorted by its own layer and order, although it lies below another canvas. Touches then pass through it, unless it has a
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
            for (var place = Transform.Parent; place is not null; place = place.Parent)
                root = place.Owner.Find<Canvas>() ?? root;

            return root;
        }
    }

    /// <summary>What it draws, first to last, without the canvases below that have their own order.</summary>
    public IReadOnlyList<Graphic> Graphics
    {
        get
        {
            var now = (Transform.HierarchyVersion, Canvases.Version);
            if (stamp != now)
            {
                stamp = now;
                graphics.Clear();
                if (IsActive)
                    Collect(Transform, Transform.Parent?.Owner.FindInParents<CanvasGroup>());
            }

            return graphics;
        }
    }

    internal List<Graphic> DrawnGraphics => (List<Graphic>)Graphics;

    /// <summary>It is an entry of its own in the order of that camera, or of the screen.</summary>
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
            for (var place = Transform.Parent; place is not null; place = place.Parent)
                if (place.Owner.Find<Canvas>() is { Enabled: false })
                    return false;

            return true;
        }
    }

    /// <summary>Whether its graphics receive touches.</summary>
    internal bool TakesTouches => !hasOwnOrder || Root == this || Find<TouchRaycaster>() is { IsActive: true };

    /// <summary>Fills the view of the camera, or the screen.</summary>
    internal void Place()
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
            Place();
    }

    void Collect(Transform place, CanvasGroup? group)
    {
        var owner = place.Owner;
        if (!owner.IsActiveInHierarchy)
            return;
        if (place != Transform && owner.Find<Canvas>() is { } other && (!other.Enabled || other.hasOwnOrder))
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

        foreach (var child in place.ChildList)
            Collect(child, group);
    }
}
