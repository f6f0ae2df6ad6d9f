using Engine;

namespace Modules.Match3;

/// <summary>The game as the match-3 module sees it. The game derives its host from this class.</summary>
public class Match3ExternalManager : Component
{
    /// <summary>The branch of levels in play, one of those that the levels library names.</summary>
    public virtual string? ActiveBranch { get; set; }
}
