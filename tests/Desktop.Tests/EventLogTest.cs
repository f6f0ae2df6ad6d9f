using Desktop.Services;

namespace Desktop.Tests;

public class EventLogTest
{
    [Fact]
    public void TheFileTellsTheEventsOfThePresentPlay()
    {
        var folder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        var file = Path.Combine(folder, "events.log");
        try
        {
            new EventLog(file).Call("QzFirebaseLogEvent", ["earlier"]);
            var log = new EventLog(file);
            log.Call("QzFirebaseLogEventParams", ["game_exit", """{"is_paused":1}"""]);
            log.Call("QzAppsflyerLogRichEvent", ["level_5", 1, new[] { "af_param_1" }, new[] { "x" }]);

            Assert.Equal(["""game_exit {"is_paused":1}""", "level_5 af_param_1=x"], File.ReadAllLines(file));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
