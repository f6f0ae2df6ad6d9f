/*
 * Pins down the JSON text that values are written as and what comes back when such text is read.
 * Serialize is compared with exact strings, Deserialize with values, both for a wanted type and
 * for plain object, where the look of the text decides the type. Unfit input has three outcomes
 * that the tests keep apart: a default that stays, a null, or an exception. The switch for
 * enumeration names is static and is used up by the next call to Serialize.
 */
using System.Numerics;
using Engine;
using Engine.Animation;
using Modules.Json;
using static Modules.Json.Json;

namespace Core.Tests.Json;

public class JsonTest
{
    /// <summary>
    /// Null fields are left out, so the title of Sample is missing, and inherited fields come after
    /// the type's own. Properties are not written, and several types without a form of their own
    /// end up as {}. Number keys and enumeration keys stand without quotes. Dates lose their
    /// fraction of a second: 999 milliseconds vanish. Floats are written with up to nine digits, as
    /// in 0.333333343, and 100000000 turns into 1E+08 while 12345678 keeps its digits.
    /// </summary>
    public static TheoryData<object?, string> WrittenTexts => new()
    {
        { null, "null" },
        { true, "true" },
        { new List<int> { 15, 3, 42 }, "[15,3,42]" },
        { new List<int>(), "[]" },
        { new[] { "ab", "cd" }, """["ab","cd"]""" },
        { "\"\\/\b\t\n\f\r\v\u007f é😀", """
            "\"\\/\b\t\n\f\r\u000b\u007f \u00e9\ud83d\ude00"
            """ },
        { 'x', "\"x\"" },
        { ulong.MaxValue, "18446744073709551615" },
        { (sbyte)-5, "-5" },
        { new Dictionary<int, string> { [1] = "a", [2] = "b" }, """{1:"a",2:"b"}""" },
        { new Dictionary<Kind, int> { [Kind.Second] = 1 }, "{2:1}" },
        { Sample.Written, """{"level":12,"progress":0.1,"kind":2,"ids":[1,2],"pos":{"x":1.5,"y":-2},"isBase":false}""" },
        { new Color(1, 0.5f, 0), """{"r":1,"g":0.5,"b":0,"a":1}""" },
        { new HashSet<int> { 1 }, "{}" },
        { TimeSpan.FromDays(1), "{}" },
        { new Vector2Int(1, 2), "{}" },
        { Guid.Parse("0F8FAD5B-D9CB-469F-A165-70867728950E"), "\"0f8fad5b-d9cb-469f-a165-70867728950e\"" },
        { new DateTime(2024, 5, 1, 9, 30, 0, 999, DateTimeKind.Utc), """{"__type":"DateTime","iso":"2024-05-01T09:30:00Z"}""" },
        {
            new Keyframe(0.5f, 1) { inWeight = 1 / 3f, outWeight = 1 / 3f },
            """{"inTangent":0,"outTangent":0,"inWeight":0.333333343,"outWeight":0.333333343,"weightedMode":0,"time":0.5,"value":1}"""
        },
        { 1f, "1" }, { 0.75f, "0.75" }, { 0.1f, "0.1" }, { 1 / 3f, "0.333333343" }, { 0.0001f, "0.0001" }, { 0.00001f, "1E-05" },
        { 1234567f, "1234567" }, { 100000000f, "1E+08" }, { 12345678f, "12345678" },
        { 0.1, "0.1" }, { 1 / 3d, "0.33333333333333331" }, { 1e15, "1E+15" }, { 2.50m, "2.5" },
        { float.NaN, "NaN" }, { double.NegativeInfinity, "-Infinity" },
    };

    /// <summary>
    /// The rows are read when the test runs and not at discovery, because the runner can't
    /// serialize all of these values.
    /// </summary>
    [Theory]
    [MemberData(nameof(WrittenTexts), DisableDiscoveryEnumeration = true)]
    public void EveryValueHasOneText(object? value, string text) => Assert.Equal(text, Serialize(value));

    [Fact]
    public void ALooseTreeComesBackInItsOrder()
    {
        var when = new DateTime(2024, 5, 1, 9, 30, 0, DateTimeKind.Utc);
        const string Text = """
            {"name":"Ann\n","level":12,"progress":0.75,"done":true,"when":{"__type":"DateTime","iso":"2024-05-01T09:30:00Z"},"tags":["a","b"]}
            """;
        Assert.Equal(Text, Serialize(new Dictionary<string, object>
        {
            ["name"] = "Ann\n",
            ["level"] = 12,
            ["progress"] = 0.75f,
            ["done"] = true,
            ["when"] = when,
            ["tags"] = new List<string> { "a", "b" },
        }));

        var read = Deserialize<Dictionary<string, object>>(Text)!;

        Assert.Equal(["name", "level", "progress", "done", "when", "tags"], read.Keys);
        // Without a wanted type, 12 becomes an int, 0.75 a float and a list an object array. The
        // moment was written in UTC and comes back as local time.
        Assert.Equal(["Ann\n", 12, 0.75f, true, when.ToLocalTime(), new object[] { "a", "b" }], read.Values);
        Assert.Equal(DateTimeKind.Local, ((DateTime)read["when"]).Kind);
    }

    /// <summary>
    /// A number takes a type that holds it: 3000000000 becomes a long and 1E+300 a double. A bad
    /// part spoils the whole, so [1,NaN] is null. Strings are more lenient: the unknown escape \q
    /// disappears and a missing end quote is accepted. Text after a complete value is ignored.
    /// </summary>
    [Theory]
    [InlineData("1E+08", 1e8f)]
    [InlineData("-25e-4", -2.5e-3f)]
    [InlineData("3000000000", 3000000000L)]
    [InlineData("1E+300", 1E+300)]
    [InlineData("-7", -7)]
    [InlineData("+7", null)]
    [InlineData(" null ", null)]
    [InlineData("  ", null)]
    [InlineData("NaN", null)]
    [InlineData("[1,NaN]", null)]
    [InlineData("[1:2]", null)]
    [InlineData("""{"a" 1}""", null)]
    [InlineData("{null:1}", null)]
    [InlineData("{a:1}", null)]
    [InlineData("\"\\q\\/\\u00E9\\u00e9\"", "/éé")]
    [InlineData("\"no end", "no end")]
    [InlineData("true, and what follows", true)]
    public void LooseValuesAreReadByTheirLook(string text, object? value) => Assert.Equal(value, Deserialize<object>(text));

    [Fact]
    public void RecordsTakeWhatFitsAndKeepTheirDefaults()
    {
        var same = Deserialize<Sample>(Serialize(Sample.Written))!;
        // The null title was never written, so the new record keeps its "untitled".
        Assert.Equal((12, "untitled", 0.1f, Kind.Second, new Vector2(1.5f, -2)),
            (same.level, same.title, same.progress, same.kind, same.pos));
        Assert.Equal([1, 2], same.ids!);

        var odd = Deserialize<Sample>(
            """{ "progress" : "high" , "level":2.5,"extra":[1,{"a":2}],"title":null,"kind":"First","isBase":true}""")!;
        // A word for a float leaves the default 0.5, but 2.5 for an int gives 0 and not the
        // default 7. The unknown field is skipped with all its nested content, which keeps the
        // later fields readable.
        Assert.Equal((0, "untitled", 0.5f, Kind.First, true), (odd.level, odd.title, odd.progress, odd.kind, odd.isBase));
        Assert.Equal(0.5f, Deserialize<Sample>("""{"progress":NaN}""")!.progress);
        // A missing colon gives up the whole record, unlike a value that doesn't fit.
        Assert.Null(Deserialize<Sample>("""{"progress" 1}"""));

        var kept = Deserialize<Unreadable>(
            Serialize(new Unreadable { small = 5, letter = 'b', exact = 5, set = [1], keyframe = new(1, 1) }))!;
        // These fields were written with other values, yet the defaults stay. The set was written
        // as {} and comes back as an empty one, not as null.
        Assert.Equal(((short)1, 'a', 1m, 0, 0f), (kept.small, kept.letter, kept.exact, kept.set!.Count, kept.keyframe.time));
    }

    [Fact]
    public void CollectionsComeBackAsTheTypeThatIsWanted()
    {
        Assert.Equal([15, 3, 42], Deserialize<List<int>>("[15,3,42]")!);
        Assert.Equal([1.5, 1e8], Deserialize<double[]>("[1.5,1E+08]")!);
        // The last of two equal keys wins, and its value is too large for an int.
        Assert.Equal(3000000000, Deserialize<Dictionary<string, long>>("""{"a":1,"a":3000000000}""")!["a"]);
        Assert.Equal("a", Deserialize<Dictionary<int, string>>("""{1:"a"}""")![1]);
        Assert.Equal("a", Deserialize<Dictionary<int, string>>("""{"1":"a"}""")![1]);
        Assert.Equal("a", Deserialize<Dictionary<string, string>>("""{1:"a"}""")!["1"]);
        Assert.Equal([Kind.First, Kind.Second], Deserialize<List<Kind>>("""[1,"Second"]""")!);
        // Whole seconds are used because the text holds no fractions.
        var moments = new List<DateTime> { new DateTime(2024, 5, 1).ToLocalTime() };
        Assert.Equal(moments, Deserialize<List<DateTime>>(Serialize(moments))!);

        var curve = Deserialize<AnimationCurve>(
            Serialize(new AnimationCurve(new Keyframe(0, 0.00001f), new Keyframe(1, 2, 3, 4))))!;
        Assert.Equal([new Keyframe(0, 0.00001f), new Keyframe(1, 2, 3, 4)], curve.keys);
    }

    [Theory]
    [InlineData("", typeof(object))]
    [InlineData("{", typeof(object))]
    [InlineData("[1,2", typeof(List<int>))]
    [InlineData("""{"a":""", typeof(Sample))]
    [InlineData("\"\\u00g0\"", typeof(string))]
    [InlineData("\"\\u00", typeof(string))]
    [InlineData("\"Third\"", typeof(Kind))]
    [InlineData("\"no identifier\"", typeof(Guid))]
    [InlineData("""{"__type":"DateTime"}""", typeof(object))]
    [InlineData("""{"__type":"DateTime","iso":"2024-05-01T09:30:00Z"}""", typeof(Dictionary<string, string>))]
    [InlineData("""{"abc":1}""", typeof(Dictionary<int, int>))]
    [InlineData("""["a"]""", typeof(List<int>))]
    [InlineData("{}", typeof(IDisposable))]
    public void WhatCannotBeReadIsAnError(string text, Type type) => Assert.ThrowsAny<Exception>(() => Deserialize(text, type));

    [Fact]
    public void ATextOfAnotherKindThanWantedIsAnError() => Assert.Throws<InvalidCastException>(() => Deserialize<Sample>("[1]"));

    [Fact]
    public void EnumerationsAreWrittenByNameForOneCall()
    {
        // The first Serialize below uses the switch up, so the second writes the number again.
        JSONSerializer.SerializeEnumAsString = true;

        Assert.Equal("[\"First\"]", Serialize(new[] { Kind.First }));
        Assert.Equal("[1]", Serialize(new[] { Kind.First }));
    }

    /// <summary>
    /// A real stack overflow can't be caught and would end the test process. This exception can be,
    /// and a million open brackets are enough to provoke it.
    /// </summary>
    [Fact]
    public void BottomlessNestingIsAnErrorAndNotTheEndOfTheProcess() =>
        Assert.Throws<InsufficientExecutionStackException>(() => Deserialize<object>(new string('[', 1_000_000)));
}
