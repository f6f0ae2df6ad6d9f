using Desktop.Services;

namespace Desktop.Tests;

public class EventLogTest : GameTest
{
    [Fact]
    public void TheFileTellsTheEventsOfThePresentPlay()
    {
        var file = Path.Combine(folder, "new", "events.log");
        new EventLog(file).Call("QzFirebaseLogEvent", ["earlier"]);
        var events = new EventLog(file);
        events.Call("QzFirebaseLogEventParams", ["game_exit", """{"is_paused":1}"""]);
        events.Call("QzAppsflyerLogRichEvent", ["level_5", 1, new[] { "af_param_1" }, new[] { "x" }]);

        Assert.Equal(["""game_exit {"is_paused":1}""", "level_5 af_param_1=x"], File.ReadAllLines(file));
    }
}
