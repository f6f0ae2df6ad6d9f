using Engine.Platform;

namespace Engine.Tests.Platform;

public sealed class ApplicationTest : GameTest
{
    /// <summary>The game can be played without saving, and says so itself.</summary>
    [Fact]
    public void AHomeThatCannotBeWrittenStillHasAUserFolder()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only there a variable names the folder.");
        const string Variable = "XDG_DATA_HOME";
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        var before = Environment.GetEnvironmentVariable(Variable);
        Environment.SetEnvironmentVariable(Variable, file);
        try
        {
            StaticState.Reset();

            Assert.StartsWith(file, Application.UserFolder);
            Assert.NotNull(DataFolderLock.TryTake(Application.UserFolder));
            Preferences.Current.SetInt("stars", 1);
            Assert.False(Preferences.Current.Save());
        }
        finally
        {
            Environment.SetEnvironmentVariable(Variable, before);
        }
    }
}
