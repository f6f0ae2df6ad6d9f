using Engine;
using Quenlith.Services;

namespace Desktop.Tests;

public class StandInsTest : LaunchedGameTest
{
    [Theory]
    [InlineData("""{"lives": 7, "fast": true, "prices": {"a": 2}}""", RemoteConfigFetchStatus.Success, 7, true, """{"a":2}""")]
    [InlineData("{ cut off", RemoteConfigFetchStatus.Failure, 0, false, "")]
    public void RemoteValuesComeFromThePackedFileAndAreReportedFromAnotherThread(
        string file, RemoteConfigFetchStatus status, int number, bool flag, string text)
    {
        var reports = new List<(RemoteConfigFetchStatus, bool)>();
        var mainThread = Environment.CurrentManagedThreadId;
        QzFirebaseManager.OnRemoteConfigDidFetch += fetched => reports.Add((fetched, Environment.CurrentManagedThreadId == mainThread));
        Resources.Register("platform/remoteValues", () => new TextAsset(System.Text.Encoding.UTF8.GetBytes(file)));

        QzFirebaseManager.Initialize();
        Assert.Empty(reports);
        Step();

        Assert.Equal([(status, false)], reports);
        Assert.Equal((number, flag, text), (QzFirebaseManager.GetRemoteSettingsInt("lives"), QzFirebaseManager.GetRemoteSettingsBool("fast"),
            QzFirebaseManager.GetRemoteSettingsString("prices")));
    }

    [Fact]
    public void TheTestPlayerCanRefuseLogInAndLogOut()
    {
        var states = new List<bool>();
        QzFacebookManager.Login(states.Add);
        Pass(1);
        PressBack();
        QzFacebookManager.LoginWithGetData(states.Add);
        Pass(1);
        Tap("Be the test player");
        Assert.NotEmpty(QzFacebookManager.GetCurrentUserToken());

        QzFacebookManager.Logout(states.Add);
        Pass(1);
        Assert.Equal([false, true, false], states);
        Assert.Equal((false, ""), (QzFacebookManager.IsLogin(), QzFacebookManager.GetCurrentUserToken()));
    }
}
