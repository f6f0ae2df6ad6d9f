using Engine;
using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>The module's assets that are built in code, under the names by which they are loaded.</summary>
public static class Match3Assets
{
    public static void Register()
    {
        Resources.Register(Settings.AssetName, BoardTuning.Build);
        Resources.Register(Library.AssetName, ObjectsLibrary.Build);
        Resources.Register(LevelsLibrary.AssetName, LevelsLibrary.Build);
        MatchPatterns.Register();
    }
}
