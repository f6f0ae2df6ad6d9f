using System.Reflection;
using Engine;

namespace Quenlith.Tests;

/// <summary>Every class named "...Scene" with a static Build method is a scene builder: it must be registered, and its scene must open.</summary>
public class SceneBuildersTest : StartedGameTest
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    static IEnumerable<MethodInfo> BuilderMethods =>
        from type in typeof(Game).Assembly.GetTypes()
        from method in type.GetMethods(Static)
        where method.IsDefined(typeof(SceneBuilderAttribute)) || type.Name.EndsWith("Scene") && method.Name == "Build"
        select method;

    [Fact]
    public void EveryBuilderIsRegisteredUnderANameOfItsOwn()
    {
        Assert.All(BuilderMethods, method =>
            Assert.True(method.GetCustomAttribute<SceneBuilderAttribute>() is { } scene && Scenes.IsRegistered(scene.Name),
                $"{method.DeclaringType} is not registered."));
        Assert.Distinct(Builders.In<SceneBuilderAttribute>(typeof(Game).Assembly).Select(scene => scene.Name));
    }

    [Fact]
    public void EverySceneOpensAndClosesWithoutAnError()
    {
        Pass(StartTime);
        var names = Builders.In<SceneBuilderAttribute>(typeof(Game).Assembly).Select(scene => scene.Name);
        foreach (var name in names.Except([ScenesNames.MainScene, ScenesNames.LoaderScene]))
        {
            var load = Scenes.Load(name);
            Step(5);
            Assert.True(load.Scene is { Roots.Count: > 0 }, $"{name} did not open.");
            Scenes.Unload(load.Scene);
            Step(2);
            Assert.Empty(log.Entries.Where(entry => entry.Level == LogLevel.Error).Select(entry => $"{name}: {entry}"));
        }
    }
}
