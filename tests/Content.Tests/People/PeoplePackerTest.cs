using Content.People;

namespace Content.Tests.People;

public class PeoplePackerTest
{
    const string File = "art/People/woman.pen";

    const string Rig = """
        bone root 0,100
        bind whole root
        slot top whole

        """;

    /// <summary>What follows the rig's three lines, the line of its mistake, and what the message has to name.</summary>
    [Theory]
    [InlineData("skin A\n  part hat", 5, "'hat'")]
    [InlineData("skin A\n  part top\n    fill tael.base 0,0 9,0 9,9", 6, "'tael'")]
    [InlineData("skin A\n  part top\n    fill #ff0000 $outline", 6, "'$outline'")]
    [InlineData("skin A\n  part top\n    fill #ff0000 0,0\n    + 9,o 9,9", 6, "'o'")]
    [InlineData("skin A\nskin A", 5, "'A'")]
    [InlineData("motion Nod\n  turn head 4", 5, "'head'")]
    [InlineData("define again\n  again\nagain", 5, "contains itself")]
    public void AMistakeIsReportedWithItsLine(string text, int line, string expected)
    {
        using var workshop = new Workshop().Write(File, Rig + text);

        var message = workshop.Build(new PeoplePacker()).Mistakes.First().Message;

        Assert.StartsWith($"{workshop.PathOf(File)}({line},", message);
        Assert.Contains(expected, message);
    }

    [Fact]
    public void OnlyTheAtlasOfAChangedPartIsPaintedAgain()
    {
        using var workshop = new Workshop();
        Assert.Equal(3, Build(hatColor: "#ff0000").Count);
        Assert.Empty(Build(hatColor: "#ff0000"));
        Assert.Equal(["atlas People/woman/hats", "skeleton People/woman"], Build(hatColor: "#0000ff").Order());

        IReadOnlyCollection<string> Build(string hatColor) => workshop.Write(File, Rig + $"""
            define patch color
              part top
                fill $color 0,0 20,0 20,20
            skin Plain
              patch #00ff00
            atlas hats
            skin Hat
              patch {hatColor}
            """).Build(new PeoplePacker()).Made;
    }
}
