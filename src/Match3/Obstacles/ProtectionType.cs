namespace Modules.Match3;

/// <summary>The kinds of layers on cells and objects. The numbers are stored in level files.</summary>
public enum ProtectionType : ushort
{
    None = 0,
    Chains = 100,
    Crate = 200,
    Tile = 300,
    Web = 400,
    Carpet = 500,
    Ice = 700,

    /// <summary>The hamper, which stands on the cell and holds what is inside.</summary>
    TarvoCrate = 800,

    Grass = 900,
    Oil = 1000,
    Safe = 1100,
}
