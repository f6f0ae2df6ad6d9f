using System.Text;
using Engine;
using Engine.Storage;
using Modules.Match3;
using Modules.Match3.Checks;
using Modules.Match3.Data;
using Quenlith.Match3;
using static Modules.Match3.Match3LevelsManager;

namespace Quenlith.Tests.Match3;

public sealed class LevelReaderTest : GameTest
{
    const string Path = "Levels/Main/level-0001";

    static readonly LevelsInfo[] forms =
    [
        new() { isBinary = true },
        new() { isBinary = true, compression = Compression.Zlib },
        new() { isBinary = false },
        new() { isBinary = false, compression = Compression.Zlib },
    ];

    protected override void Prepare() => Match3Assets.Register();

    [Fact]
    public void EveryLevelComesBackTheSameFromAllFourForms()
    {
        var sources = Directory.GetFiles(System.IO.Path.Combine(AppContext.BaseDirectory, "Levels"), "*.level", SearchOption.AllDirectories);
        Assert.NotEmpty(sources);

        foreach (var source in sources)
        {
            var level = LevelPacker.ReadFile(source);
            var text = StoredText.Write(level);
            foreach (var form in forms)
                Assert.Equal(text, StoredText.Write(LevelReader.Decode(LevelPacker.Pack(level, form), form)));
        }
    }

    [Fact]
    public void WhatIsNoLevelIsRefusedWithOneEntryInTheLog()
    {
        var text = StoredText.Write(Level());
        var data = StoredBinary.Write(Level());
        (byte[] data, LevelsInfo form)[] files =
        [
            (Encoding.UTF8.GetBytes(text.Replace(nameof(ObjectTargetData), "Process")), forms[2]),
            (Encoding.UTF8.GetBytes(text.Replace("\"Width\":6", "\"Width\":60000")), forms[2]),
            (data[..^1], forms[0]),
            ([.. data, 0], forms[0]),
            (data, forms[1]),
            (LevelPacker.Pack(Level(), forms[1])[..100], forms[1]),
            ([], forms[0]),
            (LevelPacker.Pack(Level(level => level.SpawnChances = [0, 0, 1, 0, 0, 0, 0]), forms[0]), forms[0]),
            (LevelPacker.Pack(Level(level => level.LevelParts = [new() { TopRightCellCoordinates = new(6, 6) }]), forms[0]), forms[0]),
        ];

        foreach (var (file, form) in files)
            AssertRefused(file, form);
    }

    [Fact]
    public void ALevelThatOnlyCannotBeWonIsLoggedAndPlayed()
    {
        var level = Level(level => level.Targets = [new ObjectTargetData(ObjectType.Object, ObjectColor.DarkBlue, 10)]);
        Resources.Register(Path, () => new TextAsset(LevelPacker.Pack(level, forms[0])));

        Assert.NotNull(LevelReader.ReadLevel(Path, forms[0]));
        Assert.Contains("goal 0: Supply", Assert.Single(log.Entries).Text);
    }

    /// <summary>Small files that would grow large, or many.</summary>
    [Fact]
    public void FilesMadeToFillTheMemoryDoNot()
    {
        var forever = ZlibDataCompressing.CompressZlib(new byte[300 << 20]);
        AssertRefused(forever, forms[1]);
        AssertRefused(forever, forms[3]);

        string[] parts = ["{},", "[],", "null,", "0,", "{\"Protections\":[{}]},", "{\"Content\":{}},"];
        string[] places = ["{\"Targets\":[", "{\"Board\":{\"Cells\":[", "{\"Board\":{\"VerticalCellObjectDatas\":[", "{\"LevelParts\":[", "{\"Else\":["];
        foreach (var place in places)
            foreach (var part in parts)
                AssertRefused(Encoding.UTF8.GetBytes(place + string.Concat(Enumerable.Repeat(part, 500_000 / part.Length))), forms[2]);
    }

    [Fact]
    public void GoalsAndPartsThatWouldTakeForeverToCheckAreRefused()
    {
        var level = Level();
        level.Board = new BoardData(100, 100) { HorizontalCellObjectDatas = null, VerticalCellObjectDatas = null };
        level.LevelParts = [.. Enumerable.Repeat(new LevelPartData { TopRightCellCoordinates = new Vector2Int(99, 99) }, 500)];
        level.Targets = [.. Enumerable.Repeat(level.Targets![0], 500)];

        AssertRefused(LevelPacker.Pack(level, forms[1]), forms[1]);
        Assert.Contains("more than 100 goals or parts", log.Entries.Single().Text);
    }

    [Fact]
    public void TenThousandDamagedFilesGiveNoLevelOrAPlayableOne()
    {
        var chance = new System.Random(1);
        var packed = forms.Select(form => LevelPacker.Pack(Level(), form)).ToArray();
        var timeBefore = Environment.CpuUsage.TotalTime;
        var survivors = 0;

        for (var i = 0; i < 10_000; i++)
        {
            var form = forms[i % forms.Length];
            var file = i % 3 == 0 ? WithNewChecksum(Damage(StoredBinary.Write(Level()), chance)) : Damage(packed[i % forms.Length], chance);
            if (i % 3 == 0)
                (file, form) = chance.Next(2) == 0 ? (file, forms[0]) : (ZlibDataCompressing.CompressZlib(file), forms[1]);
            if (Read(file, form) is { } level)
            {
                survivors++;
                Assert.DoesNotContain(LevelCheck.Run(level), finding => finding.IsFatal);
            }
        }

        Assert.InRange(survivors, 100, 9_000);
        // The processor's time, which other programs don't lengthen.
        Assert.InRange((Environment.CpuUsage.TotalTime - timeBefore).TotalSeconds, 0, 60);
    }

    static LevelData Level(Action<LevelData>? change = null)
    {
        var board = new BoardData(6, 6);
        board.Foreach(cell => cell.Content = new BoardObjectData(ObjectType.RandomColored));
        foreach (var spawner in board.Cells![30..])
        {
            spawner.HaveSpawner = true;
            spawner.Content = null;
        }
        board.Cells[7].Content = new BoardObjectData(ObjectType.Gift) { externalData = new GiftGeneratorDataCreator().CreateDefault() };

        var level = new LevelData
        {
            Board = board,
            MaxMoves = 20,
            SpawnChances = [1, 1, 1, 1, 0, 0, 0],
            Targets = [new ObjectTargetData(ObjectType.Object, ObjectColor.Red, 10)],
        };
        change?.Invoke(level);
        return level;
    }

    static byte[] Damage(byte[] file, System.Random chance)
    {
        var damaged = file.ToList();
        for (var left = chance.Next(1, 5); left > 0; left--)
        {
            var place = chance.Next(damaged.Count);
            switch (chance.Next(4))
            {
                case 0: damaged.RemoveRange(place, Math.Min(chance.Next(1, 40), damaged.Count - place - 1)); break;
                case 1: damaged.InsertRange(place, damaged.GetRange(place / 2, Math.Min(40, damaged.Count - place / 2))); break;
                default: damaged[place] = (byte)chance.Next(256); break;
            }
        }
        return [.. damaged];
    }

    static byte[] WithNewChecksum(byte[] file)
    {
        if (file.Length < 12)
            return file;
        StoredBinary.Seal(file);
        return file;
    }

    void AssertRefused(byte[] file, LevelsInfo form) => Assert.Null(Read(file, form));

    /// <summary>Reads as the game does, and sees to it that one refusal takes one entry and little memory.</summary>
    LevelData? Read(byte[] file, LevelsInfo form)
    {
        Resources.Register(Path, () => new TextAsset(file));
        var (entries, memory) = (log.Entries.Count, GC.GetAllocatedBytesForCurrentThread());

        var level = LevelReader.ReadLevel(Path, form);

        Assert.Equal(level is null || LevelCheck.Run(level).Count > 0 ? 1 : 0, log.Entries.Count - entries);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - memory, 0, 100 << 20);
        return level;
    }
}
