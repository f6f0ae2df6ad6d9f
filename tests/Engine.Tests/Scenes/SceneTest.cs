namespace Engine.Tests;

public class SceneTest : WitnessTest
{
    public SceneTest()
    {
        Scenes.WhenLoaded += scene => notes.Add($"+{scene.Name}");
        Scenes.WhenUnloaded += scene => notes.Add($"-{scene.Name}");
        Scenes.Register("room", () =>
        {
            new SceneObject("chair").Add<Witness>();
            new SceneObject("table").Add<Witness>();
        }, isHome: true);
    }

    [Fact]
    public void LoadsAndUnloadsFollowEachOtherInOrderOnePerFrame()
    {
        const string Made = "chair.created chair.enabled table.created table.enabled +room chair.started table.started";
        var first = Scenes.Load("room");
        Assert.Equal("", Notes());
        Step();
        Assert.Equal($"{Made} chair.frame table.frame", Notes());

        Scenes.Unload(first.Scene!);
        Scenes.Unload(first.Scene!);
        Scenes.Load("room");
        Scenes.Load("room");
        Assert.Equal("", Notes());
        Step();
        Assert.Equal($"chair.disabled chair.destroyed table.disabled table.destroyed -room {Made} chair.frame table.frame", Notes());
        Step();
        Assert.Equal($"{Made} chair.frame table.frame chair.frame table.frame", Notes());
        Assert.Equal(["Main", "room", "room"], Scenes.Loaded.Select(scene => scene.Name));
    }

    [Fact]
    public void AListenerOfALoadMayAskForTheNextAndLeave()
    {
        void GoOn(Scene scene)
        {
            Scenes.WhenLoaded -= GoOn;
            Scenes.Unload(scene);
            Scenes.Load("room").WhenDone += () => notes.Add("done");
        }

        Scenes.WhenLoaded += GoOn;
        Scenes.Load("room");
        Step();
        Assert.EndsWith("+room chair.started table.started chair.frame table.frame", Notes());
        Step();
        Assert.Contains("-room chair.created chair.enabled table.created table.enabled +room done chair.started", Notes());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASceneWakesAsAWhole(bool isMain)
    {
        Scenes.Register("ship", () =>
        {
            new SceneObject("mate").Add<Witness>().actions["created"] = _ => notes.Add(Scenes.FindObject("captain")!.Name);
            new SceneObject("captain").Add<Witness>();
            Assert.Empty(Scenes.FindAll<Witness>());
        });
        if (isMain)
            GameLoop.Start("ship");
        else
            Scenes.Load("ship");
        Step();

        Assert.Empty(log.Entries);
        Assert.StartsWith("mate.created captain mate.enabled captain.created captain.enabled +", Notes());
    }

    [Fact]
    public void NewObjectsBelongToTheHomeSceneUntilItsUnloadBegins()
    {
        SceneObject early = null!, late = null!;
        Scenes.Register("home", () =>
        {
            var host = new SceneObject("host").Add<Witness>();
            host.actions["created"] = _ => early = new SceneObject("early");
            host.actions["disabled"] = _ => late = new SceneObject("late");
        }, isHome: true);
        var load = Scenes.Load("home");
        Step();
        Assert.Equal([load.Scene, load.Scene], [early.Scene, new SceneObject("any").Scene]);

        Scenes.Unload(load.Scene!);
        Step();
        Assert.Equal([Scenes.Main, Scenes.Main], [late.Scene, new SceneObject("any").Scene]);
        Assert.False(early.IsAlive());

        Scenes.Unload(Scenes.Main);
        Step();
        Assert.True(late.IsAlive());
    }

    [Fact]
    public void OnlyWhatMovesToAnotherSceneOutlivesItsOwn()
    {
        SceneObject root = null!, guest = null!;
        Scenes.Register("ship", () =>
        {
            var ship = new SceneObject("ship");
            root = ship.AddChild("boat");
            guest = ship.AddChild("guest");
            guest.AddChild("hat").Add<Witness>();
            ship.Add<Witness>().actions["disabled"] = _ =>
            {
                root.Transform.SetParent(null);
                guest.MakePersistent();
            };
        });
        var load = Scenes.Load("ship");
        Step();
        Scenes.Unload(load.Scene!);
        Step();

        Assert.False(root.IsAlive());
        Assert.True(guest.IsAlive() && guest.IsActiveInHierarchy);
        Assert.Equal("Main", guest.Transform.Children[0].Owner.Scene.Name);
        Assert.DoesNotContain("hat.disabled", Notes());
    }

    [Fact]
    public void ALoadInTheBackgroundIsThereInTheNextFrameBeforeAnythingStarts()
    {
        Resources.Register("Maps/island", () => new TextAsset([1]), () => Thread.Sleep(30));
        new SceneObject("reader").Add<Witness>().actions["started"] = _ =>
            Resources.LoadInBackground<TextAsset>("Maps/island").WhenDone += () => notes.Add("map");
        Step();
        Assert.EndsWith("reader.started reader.frame", Notes());
        Step();
        Assert.Equal("map reader.frame", Notes());
    }

    [Fact]
    public void WhatIsMissingOrBrokenIsToldOnceByNameAndTheRestGoesOn()
    {
        Resources.Register("Maps/torn", () => throw new InvalidDataException("no"));
        Resources.Register("Maps/island", () => new TextAsset("i"u8.ToArray()));
        Resources.Register("Mapsack", () => new TextAsset([1]));
        var scene = Scenes.Load("nowhere");
        var map = Resources.LoadInBackground<TextAsset>("Maps/torn");
        scene.WhenDone += () => notes.Add("scene");
        map.WhenDone += () => notes.Add("map");
        Step();
        Assert.Equal("scene map", Notes());
        Assert.Null(scene.Scene);
        Assert.Null(map.Asset);

        Assert.Null(Resources.Load<TextAsset>("Maps/lost"));
        Assert.Null(Resources.Load<SceneObject>("Maps/island"));
        string[] named = ["nowhere", "Maps/torn", "Maps/lost", "Maps/island"];
        Assert.Equal(named.Length, log.Entries.Count);
        foreach (var (name, entry) in named.Zip(log.Entries))
            Assert.Contains($"'{name}'", entry.Text);

        foreach (var name in "oldrum")
            Resources.Register($"Maps/{name}", () => new TextAsset([(byte)name]));
        Assert.Equal("dilmoru", string.Concat(Resources.LoadAll<TextAsset>("Maps").Select(map => map.Text)));
    }
}
