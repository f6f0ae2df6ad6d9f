namespace Engine.Drawing;

/// <summary>What has a place of its own in a camera's order of drawing: renderers and canvases.</summary>
public interface ISorted
{
    /// <summary>The id of its sorting layer.</summary>
    int SortingLayer { get; set; }

    /// <summary>The name of its sorting layer.</summary>
    string SortingLayerName { get; set; }

    /// <summary>The order within the layer; the smaller lies behind.</summary>
    int SortingOrder { get; set; }
}
