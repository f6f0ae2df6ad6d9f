using Engine;
using Modules.Saving;

namespace Quenlith.Tests.Progress;

public sealed class UnsavedSignTest : StartedGameTest
{
    [Fact]
    public void TheSignIsThereForAsLongAsSavingFails()
    {
        Pass(StartTime);
        var sign = Scenes.FindFirst<UnsavedSign>()!;
        Assert.Equal(0, sign.plate.Alpha);

        var obstacle = Directory.CreateDirectory(Path.Combine(folder, "preferences.new"));
        CustomPlayerPrefs.SetInt("stars", 7, isSaveImmediately: true);
        Pass(1);
        Assert.Equal(1, sign.plate.Alpha);

        obstacle.Delete();
        Pass(5);
        Assert.Equal(0, sign.plate.Alpha);
    }
}
