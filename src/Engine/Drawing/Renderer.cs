using System.Numerics;

namespace Engine.Drawing;

/// <summary>Something drawn in the world by every camera that sees its render layer.</summary>
public abstract class Renderer : Visual, ISorted
{
    [field: Stored]
    public int SortingLayer { get; set; }

    [field: Stored]
    public int SortingOrder { get; set; }

    public string SortingLayerName
    {
        get => SortingLayers.NameOf(SortingLayer);
        set => SortingLayer = SortingLayers.IdOf(value);
    }

    /// <summary>Whether a camera sees it; the same with and without a window.</summary>
    public bool IsVisible => IsActive && Cameras.See(Owner.Layer);

    /// <summary>The axis-aligned bounding rectangle in world space.</summary>
    public Rect Bounds
    {
        get
        {
            var local = Shape.Bounds;
            var placement = Placement;
            var bounds = Point(local.Min);
            bounds = bounds.Join(Point(local.Max));
            bounds = bounds.Join(Point(new Vector2(local.Min.X, local.Max.Y)));
            return bounds.Join(Point(new Vector2(local.Max.X, local.Min.Y)));

            Rect Point(Vector2 corner)
            {
                var point = Vector2.Transform(corner, placement);
                return new Rect(point, point);
            }
        }
    }

    private protected override void OnSwitched() => Renderers.Switch(this, isOn);
}
