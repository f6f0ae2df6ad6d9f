/*
 * Follows the life of the two kinds of singleton: Manager, a component living on a scene object,
 * and Options, settings taken from a registered resource. Tests compare Instance, which may
 * create, with the queries that only look, and use the log to tell a silent result from a reported
 * one. Destruction and scene changes need a Step before their effect can be checked.
 */
using Engine;

namespace Core.Tests.Singletons;

public class SingletonTest : GameTest
{
    [Fact]
    public void AManagerIsMadeOnDemandOnceAndOnlyByInstance()
    {
        // Looking neither creates a manager nor writes to the log.
        Assert.Null(Manager.InstanceIfExist);
        Assert.Null(Scenes.FindObject("AutoSingletons"));
        Assert.Empty(log.Entries);

        var made = Manager.Instance;

        Assert.Same(made, Manager.Instance);
        Assert.Same(made, Manager.InstanceIfExist);
        // A manager made on demand gets an object named after its type, below a common parent in
        // the main scene.
        Assert.Equal(("Manager", "AutoSingletons", Scenes.Main),
            (made.Owner.Name, made.Transform.Parent!.Owner.Name, made.Owner.Scene));
        Assert.Equal(["Create singleton : Manager"], log.Texts(LogLevel.Warning));
    }

    [Fact]
    public void ASecondInstanceIsCountedButNotRegistered()
    {
        var first = new SceneObject("first").Add<Manager>();
        var second = new SceneObject("second").Add<Manager>();
        Assert.Equal(["More than one awake of SingletonComponent Manager"], log.Texts(LogLevel.Warning));
        Assert.Same(first, Manager.Instance);

        first.Owner.Destroy();
        Step();
        Assert.False(Manager.HasFoundInstance);
        // The second manager still lives but isn't promoted when the registered one goes, so a new
        // one is made.
        var third = Manager.Instance;

        Assert.True(third.IsAlive());
        Assert.NotSame(second, third);
        Assert.Same(third, Manager.InstanceIfExist);
    }

    [Fact]
    public void AfterTheLastInstanceOnlyAPlacedOneCounts()
    {
        new SceneObject("scene").Add<Manager>().Owner.Destroy();
        Step();
        // When the last manager is gone none is made on demand, and Instance stays null until a
        // scene brings one with it.
        Assert.Null(Manager.Instance);
        Assert.Null(Scenes.FindObject("AutoSingletons"));

        var next = new SceneObject("next scene").Add<Manager>();

        Assert.Same(next, Manager.Instance);
        Assert.Empty(log.Entries);
    }

    [Fact]
    public void AManagerAskedForWhileASceneIsBuiltIsAwakeAndOutlivesThatScene()
    {
        // Instance is first asked for while the level is being built. The manager must not land in
        // that scene, or unloading it would destroy the manager too.
        Scenes.Register("level", () => new SceneObject("board").Layer = Manager.Instance.value, isHome: true);
        var load = Scenes.Load("level");
        Step();

        Scenes.Unload(load.Scene!);
        Step(2);

        Assert.True(Manager.HasFoundInstance);
    }

    [Fact]
    public void SettingsComeFromTheirAssetOrFromTheConstructor()
    {
        Assert.False(Options.DoesInstanceExist);
        Assert.Empty(log.Entries);
        // A resource of the wrong type counts as none, so the constructor's 5 applies. The warning
        // comes once although Instance is read three times.
        Resources.Register("Options", () => new Manager());
        Assert.Equal(5, Options.Instance.value);
        Assert.Same(Options.Instance, Options.Instance);
        Assert.Equal(["No instance of Options found, using default values"], log.Texts(LogLevel.Warning));

        // Drops the instance already held; without this the newly registered asset would not be
        // looked up.
        StaticState.Reset();
        Resources.Register("Options", () => new Options { value = 7 });
        Assert.True(Options.DoesInstanceExist);
        Assert.Equal(7, Options.Instance.value);
    }
}
