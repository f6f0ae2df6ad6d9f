using Modules.Match3;

namespace Quenlith;

/// <summary>A product that puts boosters on the board in play.</summary>
public interface IBoardBoosters
{
    /// <summary>What one of its count brings.</summary>
    InitialBoosterType[] Boosters { get; }
}
