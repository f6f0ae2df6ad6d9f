/*
 * Answers with a fixed layer name and order; the numeric id is looked up by that name on each
 * call, and is 0 when the library lacks the layer.
 */
namespace Modules.Match3;

/// <summary>Lifts an entity above everything on the board.</summary>
public sealed class DefaultVisualSorter : IVisualSorter
{
    public const string SortingLayerName = SortingLayerNames.BoardMask;

    const int UpperOrder = 1000;

    public int GetUpperSortingLayer() => Visuals.Library.GetSortingLayerId(SortingLayerName);

    public string GetUpperSortingLayerName() => SortingLayerName;

    public int GetUpperSortingOrder() => UpperOrder;

    public IVisualSorter Clone() => new DefaultVisualSorter();
}
