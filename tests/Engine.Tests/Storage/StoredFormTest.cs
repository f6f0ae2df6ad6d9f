using Engine.Storage;

namespace Engine.Tests.Storage;

/// <summary>The text and the binary form hold the same, and neither can be made to do more than fill in values.</summary>
public class StoredFormTest
{
    const string Text =
        """
        {"wood":700,"drawers":2,"width":1.0,"bought":"2024-05-17T08:30:00Z","place":{"x":3,"y":-1},"size":{"x":1.0,"y":0.5,"z":2.0},
        "paint":null,"label":"2024-05-17T08:30:00Z","grid":[[1,2,3],[4,5,6]],"knobs":{"3":4},
        "things":[{"$type":"Engine.Tests.Storage.Book, Attic","name":"","pages":12},{"$type":"Engine.Tests.Storage.Cup, Attic","name":""}],
        "inner":null}
        """;

    static readonly string line = Text.ReplaceLineEndings("");

    [Fact]
    public void BothFormsHoldTheSame()
    {
        var drawer = new Drawer();
        drawer.Open();

        Assert.Equal(line, StoredText.Write(drawer));
        Assert.Equal(line, StoredText.Write(StoredText.Read<Drawer>(line)));
        Assert.Equal(line, StoredText.Write(StoredBinary.Read<Drawer>(StoredBinary.Write(drawer))));
        Assert.False(StoredText.Read<Drawer>(line).WasOpened);
    }

    [Fact]
    public void MissingMembersKeepTheConstructorsValuesAndUnknownOnesAreIgnored()
    {
        var drawer = StoredText.Read<Drawer>("""{ "shine": { "$type": "Polish, Shop", "coats": [3] }, "width": 2, "things": [] }""");

        Assert.Equal((2f, 2, (byte)4), (drawer.width, drawer.Drawers, drawer.knobs[Wood.Oak]));
        Assert.Empty(drawer.things);
    }

    [Theory]
    [InlineData("a class from elsewhere", """{ "things": [{ "$type": "System.IO.FileInfo, System.Runtime", "fileName": "x" }] }""")]
    [InlineData("a known record in the wrong place", """{ "inner": { "$type": "Engine.Tests.Storage.Cup, Attic" } }""")]
    [InlineData("no kind where one is needed", """{ "things": [{ "name": "a" }] }""")]
    [InlineData("a record inside itself", """{ "$id": "1", "inner": { "$ref": "1" } }""")]
    [InlineData("a grid with uneven rows", """{ "grid": [[1, 2], [3]] }""")]
    [InlineData("a number that does not fit", """{ "knobs": { "3": 256 } }""")]
    [InlineData("more text behind the record", "{} {}")]
    [InlineData("a cut-off text", """{ "width": 1""")]
    [InlineData("nothing", "")]
    public void WhatDoesNotFitIsRefused(string what, string text)
    {
        var fault = Assert.Throws<InvalidDataException>(() => StoredText.Read<Drawer>(text));
        Assert.False(string.IsNullOrWhiteSpace(fault.Message), what);
    }

    [Fact]
    public void DamagedBytesAreRefusedAndTakeLittleMemory()
    {
        var data = StoredBinary.Write(new Drawer());
        for (var i = 0; i < data.Length; i++)
        {
            var flipped = (byte[])data.Clone();
            flipped[i] ^= (byte)(1 << i % 8);
            Assert.Throws<InvalidDataException>(() => StoredBinary.Read<Drawer>(flipped));
            Assert.Throws<InvalidDataException>(() => StoredBinary.Read<Drawer>(data[..i]));
        }

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < data.Length - 12; i++)
            for (var value = 0; value < 256; value += 15)
                ReadWithValidChecksum(data, 12 + i, (byte)value);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 200_000_000);
    }

    [Fact]
    public void AGridOfMostlyEmptyRowsDoesNotTakeGigabytes()
    {
        var text = $$"""{ "grid": [[{{string.Join(',', new int[30_000])}}]{{string.Concat(Enumerable.Repeat(",[]", 30_000))}}] }""";

        var before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Throws<InvalidDataException>(() => StoredText.Read<Drawer>(text));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 20_000_000);
    }

    /// <summary>A file with one changed byte whose sender counted the checksum anew: refused, or read as some other drawer.</summary>
    static void ReadWithValidChecksum(byte[] data, int position, byte value)
    {
        var changed = (byte[])data.Clone();
        changed[position] = value;
        StoredBinary.Seal(changed);
        try
        {
            StoredBinary.Read<Drawer>(changed);
        }
        catch (InvalidDataException)
        {
            return;
        }
    }
}
