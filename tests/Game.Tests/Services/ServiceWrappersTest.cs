using Engine;
using Engine.Platform;
using Modules.LocalNotifications;
using Modules.Networking;
using Quenlith.Services;

namespace Quenlith.Tests.Services;

public class ServiceWrappersTest : GameTest
{
    readonly RecordingPlatform platform = new();

    protected override void Prepare() => platform.RegisterForAllServices();

    [Fact]
    public void AListOfTextsReachesItsCallableAsOneArgument()
    {
        string[] received = [];
        QzAndroidJavaCallback.ProxyCallback((string[] texts) => { received = texts; }, QzAndroidJavaCallback.AtOnce).OnCallback(["a", "b"]);
        Assert.Equal(["a", "b"], received);
    }

    [Fact]
    public void ProductRequestsWaitForTheNetworkAndAreSentOnce()
    {
        platform.answers["QzNetworkReachabilityNetworkStatus"] = (int)NetworkStatus.NotReachable;
        QzStoreManager.RequestProducts(["a", "b"]);
        QzStoreManager.RequestProducts(["c"]);
        Assert.Empty(platform.CallsOf("QzStoreManagerRequestProducts"));

        var network = (IPexanorCallback)platform.CallsOf("QzNetworkReachabilityInit").Single()[0]!;
        foreach (var status in new[] { 0, 1, 2, 0, 2 })
            network.OnCallback(status);

        Assert.Equal(["a b", "c"], platform.CallsOf("QzStoreManagerRequestProducts").Select(call => string.Join(" ", (string[])call.Single()!)));
        Assert.Single(platform.CallsOf("QzStoreManagerRegisterCallbacks"));
    }

    [Fact]
    public void ThePollingSourceReportsChangesUntilItIsStopped()
    {
        var heard = new List<NetworkStatus>();
        var source = new ReachabilityEditor(heard.Add);
        Preferences.Current.SetString(Network.PreferenceKey, Network.Offline);
        Pass(2.5f);
        source.Handler.StopChecking();
        Preferences.Current.DeleteKey(Network.PreferenceKey);
        Pass(2.5f);

        Assert.Equal([NetworkStatus.NotReachable], heard);
    }

    [Fact]
    public void ANotificationNeedsAnIdAndCrossesTheBridgeAsTwelveArguments()
    {
        var builder = new NotificationDataBuilder().SetKey("key").SetTitle("title").SetFireDate(new DateTime(2030, 3, 4, 22, 5, 0));
        Assert.Equal("Id", Assert.Throws<ArgumentNullException>(builder.Build).ParamName);
        Resources.Register(nameof(QzNotificationSettings), () => new QzNotificationSettings { TitleColor = new Color32(255, 0, 0) });

        QzNotificationManager.Init();
        QzNotificationManager.ScheduleLocalNotification(builder.SetId("id").SetDescription("text").Build());

        Assert.Equal(["key", "id", null, null, null, "title", -65536, "text", -16777216, "03/04/2030 22:05:00", 1, null], platform.calls[^1].Arguments);
    }

    [Fact]
    public void NoServiceStartsBeforeItWasToldTheConsent()
    {
        QzFirebaseManager.Initialize();

        Assert.Empty(platform.calls);
        Assert.True(GameLoop.IsQuitting);
        Assert.Equal(["You should call SetUserConsent method before Initialize!"], log.Texts(LogLevel.Error));
    }

    [Fact]
    public void LoggingOutForgetsTheToken()
    {
        QzFacebookManager.LoginWithGetData(null);
        var arguments = platform.calls[^1].Arguments;
        ((IPexanorCallback)arguments[0]!).OnCallback(true);
        ((IPexanorCallback)arguments[4]!).OnCallback("token");
        Assert.Equal("token", QzFacebookManager.GetCurrentUserToken());

        QzFacebookManager.Logout(null);
        Assert.Equal("", QzFacebookManager.GetCurrentUserToken());
    }

    [Theory]
    [InlineData("""{"id":"7","name":"Ann"}""", "Ann")]
    [InlineData("""{"id":"7","name":""", null)]
    [InlineData("[1]", null)]
    public void UnreadableSocialProfileGivesNoProfile(string json, string? name)
    {
        QzFacebookManager.CurrentUserProfile(json);

        Assert.Equal(name, QzFacebookManager.Profile?.name);
    }
}
