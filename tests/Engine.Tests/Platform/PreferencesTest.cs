using System.Diagnostics;
using Engine.Platform;

namespace Engine.Tests.Platform;

public sealed class PreferencesTest : GameTest
{
    string StorePath => Path.Combine(folder, "preferences");

    [Fact]
    public void ValuesComeBackWithTheirTypesOnceSaved()
    {
        var hostileText = "a=b\\ \r\n\0 é \ud83d \uffff 日本\\n";
        var written = new Preferences(StorePath);
        written.SetInt("lives", int.MinValue);
        written.SetFloat("volume", 0.1f);
        written.SetFloat("endless", float.PositiveInfinity);
        written.SetString(hostileText, hostileText);
        written.SetString("empty", "");
        written.SetInt("gone", 1);
        written.DeleteKey("gone");
        Assert.Empty(Directory.GetFiles(folder));
        written.Save();

        var read = new Preferences(StorePath);

        Assert.Equal(int.MinValue, read.GetInt("lives"));
        Assert.Equal(0.1f, read.GetFloat("volume"));
        Assert.Equal(float.PositiveInfinity, read.GetFloat("endless"));
        Assert.Equal(hostileText, read.GetString(hostileText));
        Assert.True(read.HasKey("empty"));
        Assert.False(read.HasKey("gone"));
        Assert.Equal(7, read.GetInt("volume", 7));
        Assert.Equal("none", read.GetString("lives", "none"));
        Assert.Empty(log.Entries);
    }

    /// <summary>A payment changes two values: restoring only the damaged one would undo half of it.</summary>
    [Fact]
    public void AnyDamagedByteBringsBackTheWholeSaveBefore()
    {
        var store = new Preferences(StorePath);
        store.SetInt("stars", 3);
        store.SetString("answer", "none");
        store.SetString("removed", "text");
        store.Save();
        store.SetInt("stars", 0);
        store.SetString("answer", "the pearl clasp");
        store.DeleteKey("removed");
        store.Save();

        var whole = File.ReadAllBytes(StorePath);
        foreach (var flip in new byte[] { 0xff, 0x01, 0x20, 0x40 })
            for (var at = 0; at < whole.Length; at++)
            {
                var damaged = whole.ToArray();
                damaged[at] ^= flip;
                AssertLoadsTheSaveBefore(damaged);
            }

        for (var length = 0; length < whole.Length; length++)
            AssertLoadsTheSaveBefore(whole[..length]);
    }

    [Fact]
    public void WithADamagedBackupWhatCanStillBeReadIsLoadedAndTheDamagedFileKept()
    {
        var store = new Preferences(StorePath);
        store.SetInt("stars", 3);
        store.SetInt("gems", 5);
        store.Save();
        var damaged = File.ReadAllText(StorePath).Replace("gems", "gens");
        File.WriteAllText(StorePath, damaged);

        var read = new Preferences(StorePath);
        read.Save();

        Assert.Equal((3, 0), (read.GetInt("stars"), read.GetInt("gems")));
        Assert.Equal(damaged, File.ReadAllText(StorePath + ".damaged"));
    }

    [Fact]
    public void AnUnreadableBackupIsNotNeededAndAnUnreadableSaveIsLeftAlone()
    {
        var store = new Preferences(StorePath);
        store.SetInt("stars", 3);
        store.Save();

        Directory.CreateDirectory(StorePath + ".previous");
        Assert.Equal(3, new Preferences(StorePath).GetInt("stars"));

        File.Move(StorePath, StorePath + ".away");
        Directory.CreateDirectory(StorePath);
        Assert.Throws<IOException>(() => new Preferences(StorePath));
    }

    [Theory]
    [InlineData("")]
    [InlineData(null)]
    public void TheSaveBeforeStandsInForAnEmptyOrMissingFileAndIsSavedAgain(string? content)
    {
        var store = new Preferences(StorePath);
        store.SetInt("stars", 1);
        store.Save();
        store.SetInt("stars", 2);
        store.Save();
        File.Delete(StorePath);
        if (content is not null)
            File.WriteAllText(StorePath, content);

        new Preferences(StorePath).Save();
        File.Delete(StorePath + ".previous");

        Assert.Equal(1, new Preferences(StorePath).GetInt("stars"));
    }

    [Fact]
    public void AFailedSaveIsLoggedOnceAndTriedAgainSoonAndThenLessOften()
    {
        var store = new Preferences(StorePath);
        Preferences.Current = store;
        store.SetInt("stars", 1);
        Directory.CreateDirectory(StorePath + ".new");
        Assert.False(store.Save() || store.Save());
        Assert.True(store.IsSaveFailing);

        Pass(250);
        Assert.Single(log.Texts(LogLevel.Error));
        Assert.True(store.IsSaveFailing);

        Directory.Delete(StorePath + ".new");
        Pass(30);
        Assert.True(store.IsSaveFailing);
        Pass(31);

        Assert.False(store.IsSaveFailing);
        Assert.Equal(1, new Preferences(StorePath).GetInt("stars"));
    }

    /// <summary>Otherwise both files could be incomplete when the power fails. Of a save by an earlier run nothing is known.</summary>
    [Fact]
    public void OnlyASaveThatHasReachedTheDiskReplacesTheBackup()
    {
        Application.IsUserFolderTemporary = false;
        var first = new Preferences(StorePath);
        SaveStars(first, 1);
        SaveStars(first, 2);
        var second = new Preferences(StorePath);
        SaveStars(second, 3);
        Assert.Equal(1, StarsInBackup());

        // Only a save that isn't replaced at once gets there, after as long as the disk needs.
        var stars = 3;
        var pause = 1;
        WaitForBackground(() =>
        {
            Thread.Sleep(pause *= 2);
            SaveStars(second, ++stars);
            return StarsInBackup() > 1;
        });

        static void SaveStars(Preferences store, int stars)
        {
            store.SetInt("stars", stars);
            store.Save();
        }

        int StarsInBackup() => new Preferences(StorePath + ".previous").GetInt("stars");
    }

    [Fact]
    public void AProcessKilledWhileSavingLeavesAWholeSave()
    {
        const int Kills = 10;
        for (var kill = 0; kill < Kills; kill++)
        {
            using var saver = StartupHook.Start(EndlessSaver.Run, folder);
            var finished = new int[EndlessSaver.StoreCount];
            // Every store has its own place in its work at the one moment of the kill.
            var killAt = Stopwatch.StartNew();
            var delay = Random.Shared.Next(5, 60);
            while (saver.StandardOutput.ReadLine() is { } line)
            {
                if (line.Split(' ') is [var store, var generation, "."])
                    finished[int.Parse(store)] = int.Parse(generation);
                if (killAt.ElapsedMilliseconds > delay && finished.All(number => number > 0))
                    saver.Kill();
            }
            saver.WaitForExit();

            for (var store = 0; store < EndlessSaver.StoreCount; store++)
            {
                var generations = EndlessSaver.Read(folder, store);
                Assert.Single(generations);
                Assert.InRange(generations.Single(), finished[store], finished[store] + 1);
            }
        }
        Assert.Empty(log.Entries);
    }

    [Fact]
    public void ADamagedFileNeverReplacesTheSaveBefore()
    {
        var first = new Preferences(StorePath);
        first.SetInt("stars", 5);
        first.SetInt("gone", 1);
        first.Save();
        first.SetInt("gems", 2);
        first.Save();
        var previous = File.ReadAllText(StorePath + ".previous");
        File.WriteAllText(StorePath, "damaged");

        var second = new Preferences(StorePath);
        second.DeleteKey("gone");
        second.Save();

        Assert.Equal(previous, File.ReadAllText(StorePath + ".previous"));
        var third = new Preferences(StorePath);
        Assert.Equal(5, third.GetInt("stars"));
        Assert.False(third.HasKey("gone"));
    }

    [Fact]
    public void ADataFolderServesOneGameAtATime()
    {
        using (DataFolderLock.TryTake(folder))
            Assert.Null(DataFolderLock.TryTake(folder));
        using var again = DataFolderLock.TryTake(folder);
        Assert.NotNull(again);
    }

    [Fact]
    public async Task AGameThatIsStillEndingIsWaitedFor()
    {
        using var ending = DataFolderLock.TryTake(folder);
        var next = Task.Run(() => DataFolderLock.TryTake(folder, patience: TimeSpan.FromMinutes(1)));
        Assert.NotSame(next, await Task.WhenAny(next, Task.Delay(50, TestContext.Current.CancellationToken)));

        ending!.Dispose();
        using var taken = await next;
        Assert.NotNull(taken);
    }

    void AssertLoadsTheSaveBefore(byte[] content)
    {
        File.WriteAllBytes(StorePath, content);
        var read = new Preferences(StorePath);
        Assert.Equal((3, "none", "text"), (read.GetInt("stars"), read.GetString("answer"), read.GetString("removed")));
    }
}
