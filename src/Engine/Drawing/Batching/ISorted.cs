namespace Engine.Drawing;

/// <summary>Something that is sorted into a camera's draw order: renderers and canvases.</summary>
public interface ISorted
{
    /// <summary>The id of its sorting layer.</summary>
    int SortingLayer { get; set; }

    /// <summary>The name of its sorting layer.</summary>
    string SortingLayerName { get; set; }

    /// <summary>The order within the layer; the smaller lies behind.</summary>
    int SortingOrder { get; set; }
}
