using Engine;
using Engine.Platform;

namespace Stage.Tests;

public sealed class ScriptTest : GameTest
{
    [Theory]
    [InlineData("# greets\n\nwait 0.2\npress Add\npress buttons/Add\ntap 540 140\ndrag 540 1400 540 1000\nkey escape\nrest", "")]
    [InlineData("wait 1\npress Disabled\nwait 1", "2: press Disabled: it is disabled.")]
    [InlineData("press nobody", "1: press nobody: it isn't there. There are: ")]
    [InlineData("press toggleOff", "1: press toggleOff: there are several: ")]
    [InlineData("press velvetPromise", "1: press velvetPromise: it lies outside the screen")]
    [InlineData("scene Ballroom", "1: scene Ballroom: it isn't loaded after 20 seconds. Loaded: none.")]
    [InlineData("gone Ballroom", "1: gone Ballroom: it was never loaded after 20 seconds.")]
    [InlineData("rest Ballroom", "1: rest Ballroom: other scenes are loaded. Loaded: none.")]
    [InlineData("see Add\nmiss toggleOff", "2: miss toggleOff: it is there.")]
    [InlineData("see Ballroom", "1: see Ballroom: it isn't there.")]
    [InlineData("wait 1\njump 3", "2: jump 3: there is no command 'jump'. There are:")]
    [InlineData("clock -2h", "1: clock -2h: expected:\n  clock +DURATION")]
    [InlineData("wait NaN", "1: wait NaN: expected:\n  wait SECONDS")]
    [InlineData("wait 1\n\ntap 3 top", "3: tap 3 top: expected:\n  tap X Y")]
    public void AScriptEndsWellOrNamesItsLineAndTheReason(string script, string complaint)
    {
        var (code, errors) = Play(script);
        Assert.Equal(complaint.Length == 0 ? 0 : 1, code);
        Assert.StartsWith(complaint.Length == 0 ? "" : $"{folder}/script:{complaint}", errors);
    }

    [Fact]
    public void ARangeOfSeedsPlaysTheScriptForEach()
    {
        var (code, errors) = Play("monkey 3..5 2\ndance");
        Assert.Equal(1, code);
        Assert.Contains(":2: dance", errors);

        (code, errors) = Play("monkey 3..5 2\nrest Ballroom");
        Assert.Equal(1, code);
        Assert.True(errors.Split('\n', StringSplitOptions.RemoveEmptyEntries).Length == 3, errors);
        Assert.Contains("seed 4", errors);
    }

    [Fact]
    public void AnErrorOfTheGameEndsTheLineThatIsPlayed()
    {
        using var game = new RunningGame(new PlayOptions { Script = "", Gallery = "Sorting" }, null);
        game.Start();
        game.Step();
        Log.Error("A seam has burst.");
        Assert.Contains("A seam has burst.", Assert.Throws<ScriptException>(game.Step).Message);
    }

    [Fact]
    public void WhatTheGameStoresIsThereAfterARestartAndForTheNextPlayOfTheProfile()
    {
        var options = new PlayOptions { Script = "", Gallery = "Sorting", Profile = folder };
        for (var play = 0; play < 4; play += 2)
        {
            using var game = new RunningGame(options, null);
            game.Start();
            Assert.Equal(play, Preferences.Current.GetInt("plays"));
            Preferences.Current.SetInt("plays", play + 1);
            new Player(game, null, folder).Restart();
            Assert.Equal(play + 1, Preferences.Current.GetInt("plays"));
            Preferences.Current.SetInt("plays", play + 2);
            game.Close();
        }
    }

    [Fact]
    public void TheClocksMoveAsToldAndTheDevicesTimeOutlastsARestart()
    {
        Assert.Equal((0, ""), Play("clock +1d2h\nclock device -3h\nrestart\nminimise\nwait 60\nrestore\nclock device +30m"));
        Assert.Equal(RunningGame.FirstDay + TimeSpan.FromHours(23) + TimeSpan.FromMinutes(1), Clock.ProtectedUtcNow, TimeSpan.FromSeconds(1));
        Assert.Equal(TimeSpan.FromMinutes(30), Clock.UtcNow - Clock.ProtectedUtcNow);
        Assert.Equal(0, Time.Frame);
    }

    [Fact]
    public void SetStoresAPreferenceOfTheTypeThatItsValueShows()
    {
        Assert.Equal((0, ""), Play("set gems 12\nset volume 0.5\nset name Mara Quill\nset code \"12\"\nrestart\nset seen 1"));
        Assert.Equal(12, Preferences.Current.GetInt("gems"));
        Assert.Equal(0.5f, Preferences.Current.GetFloat("volume"));
        Assert.Equal("Mara Quill", Preferences.Current.GetString("name"));
        Assert.Equal("12", Preferences.Current.GetString("code"));
    }

    (int Code, string Errors) Play(string script)
    {
        File.WriteAllText(Path.Combine(folder, "script"), script);
        var errors = new StringWriter { NewLine = "\n" };
        var code = CommandLine.Run([Path.Combine(folder, "script"), "--gallery", "Buttons and lists"], TextWriter.Null, errors);
        return (code, errors.ToString());
    }
}
