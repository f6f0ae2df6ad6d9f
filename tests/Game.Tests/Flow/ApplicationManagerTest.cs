using Engine;
using Engine.Drawing;
using Engine.Platform;
using Modules.Saving;
using Quenlith.Services;

namespace Quenlith.Tests.Flow;

public class ApplicationManagerTest : GameTest
{
    protected override void Prepare() => Platform.Register(Platform.NameOf(nameof(QzActivity)), new RecordingPlatform());

    [Theory]
    [InlineData("", "1.2.0", "stars 5, gems 7", 0)]
    [InlineData("1.2.0", "1.2.0", "stars 5, gems 7", 0)]
    [InlineData("1.0.0", "1.1.0", "stars 5, gems 7", 1)]
    [InlineData("1.0.0", "1.2.0", "gems 7", 1)]
    [InlineData("1.0.0", "1.3.0", "", 1)]
    public void ANewerVersionForgetsWhatItsFirstRuleNames(string stored, string running, string left, int changes)
    {
        Application.Version = running;
        CustomPlayerPrefs.SetInt("stars", 5, false);
        CustomPlayerPrefs.SetInt("gems", 7, false);
        CustomPlayerPrefs.SetString("application_version", stored, false);
        var raised = 0;
        Scenes.Register("root", () => new SceneObject("root").Add<ApplicationManager>(manager =>
        {
            manager.ApplicationVersionChanged += () => raised++;
            manager.clearGamePreferences =
            [
                new ClearGamePreferences { applicationVersion = "1.2.0", gamePreferences = ["stars", "hearts"] },
                new ClearGamePreferences { applicationVersion = "1.2.0", clearAll = true },
                new ClearGamePreferences { applicationVersion = "1.3.0", clearAll = true },
            ];
        }));

        GameLoop.Start("root");

        string[] keys = ["stars", "gems"];
        Assert.Equal(left, string.Join(", ", keys.Where(CustomPlayerPrefs.HasKey).Select(key => $"{key} {CustomPlayerPrefs.GetInt(key)}")));
        Assert.Equal((running, changes), (CustomPlayerPrefs.GetString("application_version"), raised));
    }

    [Theory]
    [InlineData(480, "Try to set resolition to 1050x1866", 1866)]
    [InlineData(350, "Used resolution is 1440x2560", 2560)]
    public void AVeryFineDisplayIsDrawnWithFewerPixels(float dotsPerInch, string told, int rows)
    {
        Screen.DotsPerInch = dotsPerInch;
        Screen.Density = 1440f / Screen.Width;

        new SceneObject("root").Add<ApplicationManager>();

        Assert.Contains(told, log.Texts(LogLevel.Info));
        Assert.Equal(rows, MathF.Min(Screen.Density, Screen.MaxDensity) * Screen.Height, 0.01f);
    }
}
