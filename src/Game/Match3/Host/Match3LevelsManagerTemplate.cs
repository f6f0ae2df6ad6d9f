using Modules.Match3;
using Quenlith.Match3;

namespace Quenlith;

/// <summary>The manager of levels with the game as its host, which begins with the main branch.</summary>
static class Match3LevelsManagerTemplate
{
    internal static void Fill(Match3LevelsManager manager) =>
        manager.match3ExternalManager = manager.Owner.AddChild("match3ExternalManager").Add<TarvoMatch3ExternalManager>();
}
