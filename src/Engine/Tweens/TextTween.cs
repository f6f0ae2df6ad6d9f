using System.Text;

namespace Engine.Tweens;

/// <summary>
/// Types a text over the current one, character by character, so that a common prefix never flickers. Tags are kept whole and take no
/// time.
/// </summary>
public sealed class TextTween(Func<string> read, Action<string> write, string text, float duration) : ValueTween(duration)
{
    const string Letters = "abcdefghijklmnopqrstuvwxyz";
    const string Capitals = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    const string Digits = "0123456789";

    readonly StringBuilder builder = new();
    string start = "";
    string noise = "";
    int length;
    int shown;

    /// <summary>When false, tags are typed like any other characters.</summary>
    public bool HasTags { get; init; } = true;

    /// <summary>Shows random characters for those that aren't typed yet.</summary>
    public TextTween Scrambled(Scramble scramble, string custom = "")
    {
        noise = scramble switch
        {
            Scramble.All => Capitals + Letters + Digits,
            Scramble.Uppercase => Capitals,
            Scramble.Lowercase => Letters,
            Scramble.Numerals => Digits,
            Scramble.Custom => custom,
            _ => "",
        };
        return this;
    }

    protected override void ReadStart()
    {
        start = read();
        length = noise.Length > 0 ? Count(text) : Math.Max(Count(text), Count(start));
        shown = -1;
    }

    protected override void Write(float progress, int times)
    {
        var count = (int)MathF.Round(Math.Clamp(progress, 0, 1) * length);
        if (count == shown && (noise.Length == 0 || count == length))
            return;

        shown = count;
        write(count == length ? text : count == 0 && noise.Length == 0 ? start : Compose(count));
    }

    string Compose(int count)
    {
        builder.Clear();
        Append(text, 0, count);
        if (noise.Length == 0)
            Append(start, count, length);
        else
            for (var i = count; i < length; i++)
                builder.Append(noise[(int)(Noise.At(Time.Frame, i) * noise.Length)]);

        return builder.ToString();
    }

    /// <summary>Adds the characters of a range, with all tags around them.</summary>
    void Append(string source, int from, int to)
    {
        var visible = 0;
        for (var i = 0; i < source.Length; i++)
        {
            var end = TagEnd(source, i);
            if (end > i)
                builder.Append(source, i, end - i);
            else if (visible++ is var index && index >= from && index < to)
                builder.Append(source[i]);
            i = Math.Max(i, end - 1);
        }
    }

    int Count(string source)
    {
        var count = 0;
        for (var i = 0; i < source.Length; i++)
            if (TagEnd(source, i) is var end && end > i)
                i = end - 1;
            else
                count++;

        return count;
    }

    /// <summary>The index after the tag that begins at the index, or the index itself if none does.</summary>
    int TagEnd(string source, int index) =>
        HasTags && source[index] == '<' && source.IndexOf('>', index) is > 0 and var end ? end + 1 : index;
}
