using Content.Clips;
using Content.Data;
using Content.Pictures;
using Content.Skeletons;
using Content.Texts;

namespace Content.Tests.Building;

public class MistakeTest
{
    /// <summary>The source, where its mistake stands, and what the message has to say of it.</summary>
    [Theory]
    [InlineData("art/A/a.svg", "<svg width='9' height='9'>\n<rect width='9' height='9' fill='url(#gold)'/></svg>", 2, "'gold'")]
    [InlineData("art/A/a.svg", "<svg width='9' height='9'>\n <cirlce r='9'/></svg>", 2, "'cirlce'")]
    [InlineData("art/A/a.svg", "<svg width='9' height='9'>\n<g id='a'/>\n<g id='a'/></svg>", 3, "'a'")]
    [InlineData("art/A/a.svg", "<svg width='9' height='9'>\n<g></svg>", 2, "'g'")]
    [InlineData("art/A/a.svg", "<svg/>", 1, "width and height")]
    [InlineData("art/A/a.svg", "<svg width='9' height='9'><rect x='20' width='9' height='9'/></svg>", 1, "visible")]
    [InlineData("art/A/box.json", "{}", 1, "'box.svg'")]
    [InlineData("art/A/folder.json", "{\n \"densty\": 2 }", 2, "density")]
    [InlineData("art/A/folder.json", "{\n \"pivot\": [1] }", 2, "two fractions")]
    [InlineData("art/S/skeleton.json", "{ \"bones\": [{ \"name\": \"root\" },\n{ \"name\": \"arm\", \"parent\": \"body\" }] }", 2, "'body'")]
    [InlineData("art/S/skeleton.json", "{ \"bones\": [{ \"name\": \"root\" }], \"slots\": [{ \"name\": \"s\", \"bone\": \"root\" }],\n\"skins\": [{ \"name\": \"new\", \"attachments\": [{ \"slot\": \"s\", \"name\": \"hat\" }] }] }", 2, "'S/hat'")]
    [InlineData("content/clips/nod.json", "{ \"curves\": [{ \"property\": \"CanvasGroup.Alpha\" },\n{ \"property\": \"rotaton\" }] }", 2, "instead of 'rotaton'")]
    [InlineData("content/clips/nod.json", "{ \"duration\": 1,\n\"events\": [{ \"time\": 0.5 },\n{ \"time\": 0.2 }] }", 3, "from 0.5 to 1")]
    [InlineData("content/texts/en.json", "{ \"terms\": { \"a\": \"A\",\n\"a\": \"B\" } }", 2, "'a'")]
    [InlineData("content/texts/de.json", "{ \"code\": \"de\",\n\"terms\": {} }", 2, "hello")]
    [InlineData("content/texts/de.json", "{ \"code\": \"de\", \"terms\": { \"hello\": \"Hallo\",\n\"hullo\": \"\" } }", 2, "'hullo'")]
    [InlineData("content/texts/en.shop.json", "{ \"terms\":\n{ \"hello\": \"Hi\" } }", 2, "another file")]
    [InlineData("content/Levels/1.json", "{ \"width\": 3,\n}}", 2, "")]
    public void TheMessageNamesFileAndLineAndWhatWasExpected(string file, string text, int line, string expected)
    {
        using var workshop = new Workshop()
            .Draw("art/A/right.svg", 9, 9, "<rect width='9' height='9'/>")
            .Write("content/texts/en.json", """{ "terms": { "hello": "Hello" } }""")
            .Write(file, text);

        var build = workshop.Build(new PicturePacker(), new SkeletonPacker(), new ClipPacker(), new TextsPacker(), new DataPacker());

        var message = Assert.Single(build.Mistakes).Message;
        Assert.StartsWith($"{workshop.PathOf(file)}({line},", message);
        Assert.Contains("): error CONTENT: ", message);
        Assert.Contains(expected, message);
    }

    [Fact]
    public void OneNameForTwoAssetsIsAMistake()
    {
        using var workshop = new Workshop()
            .Draw("art/Levels/one.svg", 9, 9, "<rect width='9' height='9'/>")
            .Write("content/Levels/one.json", "{}");

        Assert.Contains("'Levels/one'", Assert.Single(workshop.Build(new PicturePacker(), new DataPacker()).Mistakes).Message);
    }
}
