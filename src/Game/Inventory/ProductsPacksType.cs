namespace Quenlith;

/// <summary>The sizes in which tools are sold.</summary>
public enum ProductsPacksType
{
    None = 0,
    S = 1,
    M = 2,
    L = 3,
    XL = 4,
}
