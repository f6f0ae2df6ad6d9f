using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The game as the host of its match-3 levels.</summary>
public class TarvoMatch3ExternalManager : Match3ExternalManager
{
    public string? activeBranch = LevelsLibrary.BranchMain;

    public override string? ActiveBranch { get => activeBranch; set => activeBranch = value; }
}
