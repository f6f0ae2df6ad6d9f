using Engine;

namespace Modules.Match3.Tests;

/// <summary>A test with the module's assets at hand.</summary>
public abstract class Match3Test : GameTest
{
    protected static Match3LevelsManager Levels => Match3LevelsManager.Instance;

    protected override void Prepare()
    {
        Match3Assets.Register();
        new SceneObject("Levels").Add<Match3LevelsManager>();
    }
}
