namespace Engine.Bundles;

/// <summary>Shows one of the bundle's pictures.</summary>
public sealed class SpriteComponentRecord : ComponentRecord
{
    public string picture = "";
    public string sortingLayer = "Default";
    public int order;
}
