namespace Modules.Match3;

/// <summary>The sorting layers of a board. The game adds its own in a class derived from this one.</summary>
public class SortingLayerNames
{
    public const string Default = "Default";
    public const string Protections = "Protections";
    public const string Objects = "Objects";
    public const string ObjectProtections = "ObjectProtections";
    public const string BoardMask = "BoardMask";
}
