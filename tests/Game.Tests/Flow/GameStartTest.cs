using Engine;

namespace Quenlith.Tests.Flow;

public class GameStartTest : StartedGameTest
{
    static string[] LivingManagers() =>
        [.. ApplicationManager.Instance.Transform.Children.Select(child => $"{child.Owner.Name}: {child.Owner.Components[1].GetType().Name}")];

    static string[] ListedManagers() =>
        [.. Managers.First.Concat(Managers.Second).Select(template => $"{template.Name}: {template.Name}")];

    [Fact]
    public void AllManagersOfTheListsAreMadeInOrderAndNoneBySurprise()
    {
        Pass(1);
        Assert.Equal(ListedManagers(), LivingManagers());
        Assert.DoesNotContain(log.Entries, entry => entry.Text.StartsWith("Create singleton", StringComparison.Ordinal) || entry.Level == LogLevel.Error);
        Assert.Null(Scenes.FindObject("AutoSingletons"));

        Assert.True(Ui.uiCamera.IsAlive() && Ui.eventSystem.IsActive && Ui.touchManager.IsActive);
        Assert.All([AudioManager.Instance.musicSource1, AudioManager.Instance.uiSfxSource], source => Assert.NotNull(source.group));
    }

    [Fact]
    public void AMissingManagerIsToldAndTheOthersAreThere()
    {
        Restart();
        Resources.Register(Managers.First[1].Path, () => new object());
        Pass(1);

        Assert.NotEqual(ListedManagers(), LivingManagers());
        Assert.Equal(ListedManagers().Length - 1, LivingManagers().Length);
        Assert.Contains("Manager template in GameManager by index 1 is empty!", log.Texts(LogLevel.Error));
    }

    [Fact]
    public void TheLoadingScreenStaysForItsTimeAndLeavesTheMenu()
    {
        Pass(4.9f);
        Assert.NotNull(Scenes.FindFirst<LoaderScreen>());
        Assert.True(Scenes.IsLoaded("MenuScreenScene"));

        Pass(0.4f);
        Tap(((MenuScreen)Ui.ActiveScreens[0]).bottomBar.settingsButton!, 0.1f);
        Assert.True(Scenes.IsLoaded("LoaderScene") && Scenes.IsLoaded("SettingsPopupScene"));
        Pass(1);
        Assert.Equal("time runs at 0", Unrest("MenuScreenScene", "SettingsPopupScene"));
    }
}
