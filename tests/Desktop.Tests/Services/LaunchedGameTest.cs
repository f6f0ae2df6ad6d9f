using Desktop.Services;
using Engine;
using Engine.Platform;
using Engine.Text;
using Engine.Touch;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quenlith;

namespace Desktop.Tests;

/// <summary>The whole game with the desktop's stand-ins, without a window, on a clock that the test moves. Times are local.</summary>
public abstract class LaunchedGameTest : GameTest
{
    protected const float StartSeconds = 7;

    protected static readonly DateTime monday = new(2030, 1, 7, 0, 0, 0, DateTimeKind.Local);

    DateTime launchTime = monday.AddHours(12);
    int eventsTaken;

    protected LaunchedGameTest() => Pass(StartSeconds);

    protected static StatisticsManager Statistics => StatisticsManager.Instance;

    protected static LivesManager Lives => LivesManager.Instance;

    protected static UiManager Ui => UiManager.Instance;

    protected override void Prepare()
    {
        Clock.FollowFrames(launchTime.ToUniversalTime());
        Launch.Game();
        Quenlith.Story.GuidedRun.Skip();
    }

    protected static void WaitUntil(DateTime time)
    {
        Clock.Advance(time - Clock.ProtectedNow);
        Step();
    }

    /// <summary>A finger on the last text that reads so, and the time for what follows.</summary>
    protected static void Tap(string text, float seconds = 1.5f) => Tap(Scenes.FindAll<Label>().Last(label => label.Text == text), seconds);

    protected static void Tap(Component target, float seconds = 1.5f)
    {
        Input.Press(Picking.PointOf(target.Owner));
        Step(2);
        Input.Lift();
        Pass(seconds);
    }

    protected static void PressBack()
    {
        Input.Press(Key.Escape);
        Pass(1.5f);
    }

    /// <summary>Ends the game without a word to it, and starts it again.</summary>
    protected void KillAndLaunchAt(DateTime time)
    {
        launchTime = time;
        Restart();
        Pass(StartSeconds);
    }

    protected void QuitAndLaunchAt(DateTime time)
    {
        GameLoop.Quit();
        KillAndLaunchAt(time);
    }

    /// <summary>What the event log has gained since the last call, each as its name and its values.</summary>
    protected List<string> TakeEvents()
    {
        var file = Path.Combine(folder, EventLog.FileName);
        var entries = (File.Exists(file) ? File.ReadAllLines(file) : []).Skip(eventsTaken).Select(JObject.Parse).ToList();
        eventsTaken += entries.Count;
        return entries.ConvertAll(entry => $"{entry["event"]} {entry["values"]?.ToString(Formatting.None)}");
    }
}
