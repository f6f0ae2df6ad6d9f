namespace Modules.Match3;

/// <summary>The layer and order that an entity takes when it is lifted over the board.</summary>
public interface IVisualSorter
{
    int GetUpperSortingLayer();

    string GetUpperSortingLayerName();

    int GetUpperSortingOrder();

    IVisualSorter Clone();
}
