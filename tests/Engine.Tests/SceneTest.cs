namespace Engine.Tests;

public class SceneTest : GameTest
{
    [Fact]
    public void LoadsAndUnloadsFollowEachOtherInOrderOnePerFrame()
    {
        Scenes.Register("room", () => new SceneObject("chair").Add<Witness>(), isHome: true);
        Scenes.WhenLoaded += scene => notes.Add($"+{scene.Name}");
        Scenes.WhenUnloaded += scene => notes.Add($"-{scene.Name}");

        var first = Scenes.Load("room");
        Assert.Equal("", Notes());
        Step();
        Assert.Equal("chair.created chair.enabled +room chair.started chair.frame", Notes());

        Scenes.Unload(first.Scene!);
        Scenes.Load("room");
        Scenes.Load("room");
        Assert.Equal("", Notes());
        Step();
        Assert.Equal("chair.disabled chair.destroyed -room chair.created chair.enabled +room chair.started chair.frame", Notes());
        Assert.Equal("room", new SceneObject("table").Scene.Name);
        Step();
        Assert.Equal("chair.created chair.enabled +room chair.started chair.frame chair.frame", Notes());
        Assert.Equal(3, Scenes.Loaded.Count);
    }
}
