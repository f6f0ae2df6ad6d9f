using System.Numerics;
using Engine.Drawing;
using Engine.Platform;
using Engine.Touch;

namespace Engine.Tests.Orchard;

/// <summary>Plays a minute of a small game, twice in one process.</summary>
public sealed class OrchardTest : GameTest
{
    [Fact]
    public void AMinuteOfPlayGivesTheSameLogTwice()
    {
        var first = Play("first");
        var second = Play("second");

        Assert.Equal(first, second);
        Assert.Equal(5, first.Count(entry => entry.Contains("apples, at best")));
        Assert.InRange(first.Count(entry => entry.Contains("is in the basket")), 15, 100);
        Assert.InRange(first.Count(entry => entry.Contains("An apple lies")), 5, 100);
        Assert.All(first, entry => Assert.StartsWith("Info: ", entry));
    }

    string[] Play(string store)
    {
        StaticState.Reset();
        Chance.SetSeed(12);
        Preferences.Current = new Preferences(Path.Combine(folder, store));
        using var log = new LogRecorder();
        OrchardScenes.Register();
        GameLoop.Start(OrchardScenes.Main);
        var finger = new Random(5);
        for (var frame = 0; frame < 60 * 60; frame++)
        {
            if (frame % 40 == 0)
                Input.Press(new Vector2(Screen.Width, Screen.Height) / 2);
            if (frame % 40 == 10)
                Input.Lift();
            if (frame % 40 == 20)
                Input.Press(new Vector2(Screen.Width / 2, 300));
            if (frame % 40 == 25)
                Input.MoveTo(new Vector2(finger.Next(Screen.Width), 300));
            GameLoop.Step();
        }

        GameLoop.Quit();
        return [.. log.Entries.Select(entry => entry.ToString())];
    }
}
