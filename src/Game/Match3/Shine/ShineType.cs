namespace Quenlith.Match3;

/// <summary>What a band of light sweeps across.</summary>
public enum ShineType
{
    /// <summary>The whole board.</summary>
    Board = 0,

    /// <summary>Every object of one kind, each by itself.</summary>
    Object = 1,
}
