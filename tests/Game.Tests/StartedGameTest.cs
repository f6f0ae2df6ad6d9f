using System.Numerics;
using Engine;
using Engine.Touch;
using Quenlith.Story;

namespace Quenlith.Tests;

/// <summary>The whole game, started as it is for a player, without a window.</summary>
public abstract class StartedGameTest : GameTest
{
    /// <summary>Seconds until the loading screen has gone and the menu is open.</summary>
    protected const float StartTime = 7;

    /// <summary>Everything that the game told the platform.</summary>
    private protected RecordingPlatform platform = null!;

    protected static UiManager Ui => UiManager.Instance;

    /// <summary>The game opens inside the first story. Otherwise the guided run is skipped and it opens with the menu.</summary>
    protected virtual bool IsNewPlayer => false;

    /// <summary>The stars beyond those of a new player, whether or not they have reached the counter.</summary>
    protected static int StarsWon =>
        StatisticsManager.Instance.SoftCurrency + StatisticsManager.Instance.RememberStarsWin - GameSettings.Instance.DefaultSoftCurrency;

    protected override void Prepare()
    {
        platform = new RecordingPlatform();
        platform.RegisterForAllServices();
        platform.answers["QzFirebaseFetchRemoteConfigString"] = "{}";
        Game.Start();
        if (!IsNewPlayer)
            GuidedRun.Skip();
    }

    /// <summary>A finger on the middle of something, and the time for what follows from it.</summary>
    protected static void Tap(Component target, float seconds = 1)
    {
        var place = UiManager.WorldToScreenPoint(target.Transform.Position);
        Input.Press(new Vector2(place.X, place.Y));
        Pass(0.05f);
        Input.Lift();
        Pass(seconds);
    }

    /// <summary>Leaves the player's data as a process does that dies just before its last save.</summary>
    protected void UndoLastSave()
    {
        // The last save may still be flushed in the background, with the file open.
        using var file = File.Open(Path.Combine(folder, "preferences"), FileMode.Truncate, FileAccess.Write, FileShare.ReadWrite);
        file.Write(File.ReadAllBytes(Path.Combine(folder, "preferences.previous")));
    }

    /// <summary>What keeps the game from being at rest; nothing when a player can go on.</summary>
    protected static string Unrest(params string[] expectedScenes)
    {
        var scenes = string.Join(" ", Scenes.Loaded.Skip(1).Select(scene => scene.Name));
        return string.Join("; ", new[]
        {
            Ui.IsEnableInput ? "" : "the interface is closed",
            Time.Scale == 1 ? "" : $"time runs at {Time.Scale}",
            Ui.fadeTransition.IsShow || Ui.fadeTransition.InProgress ? "the black cover is there" : "",
            Ui.loadingTransition.IsShow || Ui.loadingTransition.InProgress ? "the loading cover is there" : "",
            scenes == string.Join(" ", expectedScenes) ? "" : $"the scenes are {scenes}",
        }.Where(part => part.Length > 0));
    }
}
