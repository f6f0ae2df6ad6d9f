using Engine;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>Lifts all renderers of a board object and its protections to one layer for a motion, keeping their order, and back.</summary>
public sealed class VisualSorter
{
    /// <summary>The orders between the two blocks stay free.</summary>
    const int Gap = 2;

    readonly List<Info> infos = [];

    public VisualSorter(BoardObject content)
    {
        Collect(content.VisualComponent);
        if (content is { IsBigObject: true, BigObjectComponent: { } big })
            foreach (var part in big.PartsObjects)
                if (part.Part.SpriteRenderer is { } sprite)
                    Collect(sprite);
        foreach (var protection in content.Protections)
            Collect(protection.VisualComponent);
        infos.Sort(static (a, b) => (a.Rank, a.Order, a.Renderer.Id).CompareTo((b.Rank, b.Order, b.Renderer.Id)));
    }

    /// <summary>Moves the renderers to a block of consecutive orders on a layer: above 0, or for a negative sign below it.</summary>
    public void TransformIds(int sign, string layerName)
    {
        var order = sign >= 0 ? Gap : -infos.Count - Gap;
        foreach (var info in infos)
            Place(info.Renderer, layerName, order++);
    }

    /// <summary>Restores the layer and order that each renderer had when it was collected.</summary>
    public void ResetIds()
    {
        foreach (var info in infos)
            Place(info.Renderer, info.LayerName, info.Order);
    }

    static void Place(Renderer renderer, string layerName, int order)
    {
        if (!renderer.IsAlive())
            return;
        renderer.SortingLayerName = layerName;
        renderer.SortingOrder = order;
    }

    void Collect(VisualComponent? visual)
    {
        if (visual is null)
            return;
        foreach (var renderer in visual.Owner.FindAllInChildren<Renderer>())
            Collect(renderer);
    }

    void Collect(Renderer? renderer)
    {
        if (renderer is null)
            return;
        var layerName = renderer.SortingLayerName;
        infos.Add(new Info(renderer, layerName, renderer.SortingOrder, Visuals.Library.GetSortingLayerValue(layerName)));
    }

    readonly record struct Info(Renderer Renderer, string LayerName, int Order, int Rank);
}
