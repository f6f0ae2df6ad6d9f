/*
 * Writes small scores to a file in the inherited folder, reads them back with ScoreReader and
 * checks either the mistake it throws or the notes it gives. The malformed scores pin the place
 * and the wording of the message. The valid ones run at tempo 60, where one beat lasts one second,
 * so note starts can be read as beats.
 */
using Content.Sound.Notation;

namespace Content.Tests.Sound;

public sealed class ScoreReaderTest : GameTest
{
    readonly string file;

    public ScoreReaderTest() => file = Path.Combine(folder, "Tune.sound");

    /// <summary>
    /// Lines and columns count from 1, and indentation counts too: in "  wave volume 3" the word
    /// volume stands in column 8. When something is missing at the end of a line, the column lies
    /// just past the text, as 9 does for "  p | c4".
    /// </summary>
    [Theory]
    [InlineData("loudnes -20", 1, 1, "loudness")]
    [InlineData("loudness loud", 1, 10, "a loudness such as -20")]
    [InlineData("loudness -20 -30", 1, 14, "the end of the line")]
    [InlineData("instrument a\n  wave volume 3", 2, 8, "level")]
    [InlineData("instrument a\n  struck modes 1:2", 2, 16, "3.98:-16:0.25")]
    [InlineData("part melody harp", 1, 13, "instruments/harp.instrument")]
    [InlineData("instrument a\npart p a\nsection s\n  q | c4 |", 4, 3, "the parts p")]
    [InlineData("instrument a\npart p a\nsection s\n  p | c4 h4 |", 4, 10, "a note such as f#4")]
    [InlineData("instrument a\npart p a\nsection s\n  p | c4 d4 e4 f4 g4 |", 4, 22, "even steps")]
    [InlineData("instrument a\npart p a\nsection s\n  p | c4", 4, 9, "'|' after the bar")]
    [InlineData("instrument a\npart p a\nsection s\n  p | % |", 4, 9, "begins with a note")]
    [InlineData("instrument a\npart p a\nsection s\n  p | 5 |", 4, 7, "no chords")]
    [InlineData("instrument a\npart p a\nsection s\n  chords | Gx |", 4, 12, "a chord such as G")]
    [InlineData("instrument a\npart p a\nsection s\n  p |", 4, 6, "a note")]
    [InlineData("clock beats 0", 1, 13, "whole beats")]
    [InlineData("loop\nloudness -20", 2, 10, "'play'")]
    [InlineData("section s\nplay s t", 2, 8, "one of the sections s")]
    public void AMistakeIsToldWithItsPlace(string text, int line, int column, string expected)
    {
        File.WriteAllText(file, text);

        var mistake = Assert.Throws<ContentException>(() => ScoreReader.Read(file));

        // Path, place and "error" follow the pattern that MSBuild recognizes in tool output, so
        // the prefix is checked exactly and the rest only for a telling fragment.
        Assert.StartsWith($"{file}({line},{column}): error CONTENT: expected ", mistake.Message);
        Assert.Contains(expected, mistake.Message);
    }

    [Fact]
    public void PartsFollowTheChordsAndShortRowsRepeat()
    {
        File.WriteAllText(file, """
            clock tempo 60 beats 4
            instrument a
                wave
            part high a low 60 pulse 0
            part deep a low 36 pulse 0
            part long a low 36 pulse 0 pedal 1
            section s
                chords | C       | G/B     |
                high   | * . *2 - |
                deep   | 1 5 8 10 |
                long   | x . x .   | % |
            section t like s
                deep   | c3      | -       |
            play s t
            """);

        var score = ScoreReader.Read(file);

        Assert.Equal(16, score.Length);
        // The row for high is one bar long and is used again under G/B, where the chord from 60
        // upwards is 62, 67, 71 and *2 picks its second note, 67.
        Assert.Equal("0:60 0:64 0:67 2:64 4:62 4:67 4:71 6:67", Notes(score, "high", 8));
        // The numbers count from the chord's bass: C gives 36, 43, 48, 52 and G/B starts on B at
        // 47. At 8 the section t has replaced this row with c3, which is 48.
        Assert.Equal("0:36 1:43 2:48 3:52 4:47 5:50 6:55 7:59 8:48", Notes(score, "deep", 9));
        Assert.Equal("0:60 2:60 4:60 6:60", Notes(score, "long", 4));
        // The dash in the second bar holds c3 on, so it lasts both bars of four beats.
        Assert.Equal(8, score.Parts["deep"].Notes[8].Length);
        // With the pedal both notes ring until the bar ends at 4: from 0 that is 4, from 2 it is
        // 2.
        Assert.Equal([4, 2], score.Parts["long"].Notes.Take(2).Select(note => note.Length));
    }

    [Fact]
    public void ASectionSlowsDownAndTheNextIsInTempo()
    {
        File.WriteAllText(file, """
            clock tempo 60 beats 4
            instrument a
                wave
            part p a
            section s
                slow 0.5 1
                p | c4 d4 e4 f4 | g4 a4 b4 c5 |
            play s s
            """);

        var starts = ScoreReader.Read(file).Parts["p"].Notes.Select(note => note.Start).ToList();

        Assert.Equal([0, 1, 2, 3, 4], starts[..5]);
        // Only the last bar slows. A tempo falling evenly from 1 to 0.5 over four beats makes the
        // first last 8 ln(8/7), about 1.07, and the fourth 8 ln(5/4), about 1.79.
        Assert.InRange(starts[5] - starts[4], 1.05, 1.1);
        Assert.InRange(starts[8] - starts[7], 1.75, 1.8);
        Assert.Equal(1, starts[9] - starts[8], 6);
    }

    static string Notes(Score score, string part, int count) =>
        string.Join(' ', score.Parts[part].Notes.Take(count).Select(note => $"{note.Start}:{note.Pitch}"));
}
