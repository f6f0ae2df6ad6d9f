namespace Modules.Match3.Tests;

public sealed class FilesUtilsTest : GameTest
{
    [Fact]
    public void AMoveThatFailsLeavesTheOldFile()
    {
        var (source, target) = (Path.Combine(folder, "new"), Path.Combine(folder, "level"));
        File.WriteAllText(target, "old");

        Assert.Throws<FileNotFoundException>(() => FilesUtils.MoveFile(source, target));
        Assert.Equal("old", File.ReadAllText(target));

        File.WriteAllText(source, "new");
        FilesUtils.MoveFile(source, target);
        Assert.Equal("new", File.ReadAllText(target));
        Assert.False(File.Exists(source));
    }
}
