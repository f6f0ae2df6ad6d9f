namespace Modules.Match3.Blueprints;

/// <summary>What a kind of layer is laid on.</summary>
[Flags]
public enum AppliableFor
{
    BoardObjects = 1,
    Cells = 2,
}
