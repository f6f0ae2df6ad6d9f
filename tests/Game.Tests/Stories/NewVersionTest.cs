using Engine.Platform;
using Modules.Saving;
using Quenlith.Story;

namespace Quenlith.Tests.Stories;

public class NewVersionTest : StartedGameTest
{
    /// <summary>The stories' progress has been read by the time that the versions are compared.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AVersionThatForgetsEverythingForgetsTheStoriesToo(bool forgets)
    {
        Pass(1);
        SaveManager.Instance.Data.StoriesProgress.GetStoryDescriptor("velvet");
        SaveManager.Instance.SaveData();
        CustomPlayerPrefs.SetString("application_version", "0.0.1", true);

        Restart();
        var rule = new ClearGamePreferences { applicationVersion = Application.Version, clearAll = forgets };
        ApplicationManager.Instance.clearGamePreferences.Add(rule);
        Pass(1);
        SaveManager.Instance.SaveData();

        Assert.Equal(!forgets, SaveManager.Instance.Data.StoriesProgress.StoryWasPlayed("velvet"));
        Assert.Equal(!forgets, CustomPlayerPrefs.GetString("data.json").Contains("velvet"));
    }
}
