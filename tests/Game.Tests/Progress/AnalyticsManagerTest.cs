/*
 * Sends events through the AnalyticsManager and compares the calls that reach the platform. One
 * recorder is registered under the names of both services, so their calls land in a single list in
 * the order of sending. The two flags of SendEvent choose the service, and with both set Firebase
 * is called first.
 */
using Quenlith.Services;

namespace Quenlith.Tests.Progress;

public class AnalyticsManagerTest : GameTest
{
    readonly RecordingPlatform platform = new();

    protected override void Prepare()
    {
        Platform.Register("com.pexanor.QzFirebaseManager.QzFirebaseManager", platform);
        Platform.Register("com.pexanor.QzAppsflyerManager.QzAppsflyerManager", platform);
    }

    [Fact]
    public void EventsReachTheServicesThatTheyAreMeantFor()
    {
        var analytics = AnalyticsManager.Instance;
        var data = new Dictionary<string, object> { ["session_length"] = 5, ["reason"] = "menu" };

        analytics.SendEvent("game_exit", data, firebase: true, appsflyer: false);
        analytics.SendEvent("game_exit", data, firebase: false, appsflyer: true);
        analytics.SendEvent("story_start", firebase: true, appsflyer: true);
        analytics.SendEvent("level", 7, firebase: true, appsflyer: true);

        // Firebase gets the data as JSON, Appsflyer as a count with parallel lists of names and
        // values. An event without data still carries the one name af_param_1, which also holds a
        // plain number.
        Assert.Equal(
        [
            """QzFirebaseLogEventParams: game_exit {"session_length":5,"reason":"menu"}""",
            "QzAppsflyerLogRichEvent: game_exit 2 [session_length,reason] [5,menu]",
            "QzFirebaseLogEvent: story_start",
            "QzAppsflyerLogRichEvent: story_start 1 [af_param_1] []",
            "QzFirebaseLogEventInt: level 7",
            "QzAppsflyerLogRichEvent: level 1 [af_param_1] [7]",
        ], platform.calls.Select(call => $"{call.Method}: {string.Join(" ", call.Arguments.Select(Written))}"));
    }

    /// <summary>
    /// Arrays are written out because joining them as they are would give only the name of their
    /// type.
    /// </summary>
    static object? Written(object? argument) => argument is string[] texts ? $"[{string.Join(",", texts)}]" : argument;
}
