/*
 * Drives an InputField by taps and simulated keys and compares its text, its label and the events
 * it raises. The constructor builds the field with its label and placeholder, and both of its
 * events write into the shared notes. Input is queued first and takes effect in a step, so Step or
 * Tap comes before the asserts. Reading Notes() also empties them, so each check sees what came
 * since the last.
 */
using Engine.Drawing;
using Engine.Interface;
using Engine.Tests.Touch;
using Engine.Text;
using Engine.Touch;

namespace Engine.Tests.Interface;

/// <summary>A field that a name is written into.</summary>
public class WritingTest : TouchTest
{
    readonly InputField field;
    readonly Label label;

    public WritingTest()
    {
        Font.Standard = GlyphMaker.FallbackFont();
        field = AddImage(canvas, "field", 0, 0, 300, 80).Owner.Add<InputField>();
        label = field.Owner.AddChild("text").Add<Label>();
        label.Alignment = TextAlignment.Left;
        label.RectTransform.Stretch();
        field.label = label;
        field.placeholder = AddImage(field, "placeholder");
        field.Changed += text => notes.Add(text);
        field.Ended += text => notes.Add($"ended:{text}");
    }

    [Theory]
    [InlineData("Lily", "Lily")]
    [InlineData("Lilly Back", "Lill")]
    [InlineData("Lila Left Back y", "Liya")]
    [InlineData("ily Home L", "Lily")]
    [InlineData("Lily Home Right Delete a", "Laly")]
    [InlineData("Lily Left Left End s", "Lilys")]
    [InlineData("🧵🪡 Back Left x", "x🧵")]
    [InlineData("🧵🪡 Home Delete Delete Delete Back", "")]
    [InlineData("Lily-of-the-valley", "Lily-of-")]
    public void IsWrittenWithTheKeyboard(string keys, string text)
    {
        field.limit = 8;
        Tap();
        // A word that names a Key is pressed, any other is typed. "Lila Left Back y" puts the
        // caret before the last a, removes the l and writes y there: "Liya".
        foreach (var key in keys.Split(' '))
            if (Enum.TryParse<Key>(key == "Back" ? "Backspace" : key, out var named))
                Input.Press(named);
            else
                Input.Type(key);
        Step();
        Assert.Equal((text, text), (field.Text, label.Text));
    }

    [Fact]
    public void TheWritingEndsWithEnterATouchElsewhereOrItsField()
    {
        Input.Type("lost");
        Tap();
        Assert.True(field.placeholder!.Enabled);
        Input.Type("a");
        Input.Press(Key.Enter);
        Input.Type("lost");
        Input.Press(Key.Escape);
        Step();
        Assert.Equal("a ended:a", Notes());
        Assert.True(Keys.WentDown(Key.Escape) && !field.placeholder.Enabled);

        Tap();
        // While the field is written into, it keeps Escape for itself, so Keys must not report it;
        // above, after Enter, the same key did come through.
        Input.Press(Key.Escape);
        Step();
        Assert.False(Keys.WentDown(Key.Escape));
        Assert.Equal("ended:a", Notes());
        Tap();
        Assert.Equal("ended:a", Tap(0, 300));
        Tap();
        field.Owner.SetActive(false);
        Assert.Equal("ended:a", Notes());
        Assert.Null(Keys.Receiver);
    }

    [Fact]
    public void TheCaretGoesWhereTheFingerPointsAndIsAlwaysSeen()
    {
        field.Text = "A needle and a long, long, long thread";
        Assert.Equal(0, label.RectTransform.AnchoredPosition.X);
        // The field spans -150 to 150, so this points just behind the eighth character, the end of
        // "A needle".
        Tap(-150 + label.WidthBefore(8) + 2);
        Input.Type("s");
        Step();
        Assert.StartsWith("A needles and", field.Text);

        Input.Press(Key.End);
        Step();
        var caret = label.Owner.FindInChildren<Image>()!;
        Assert.InRange(caret.Transform.Position.X, 140, 150);
        Input.Press(Key.Home);
        Step();
        Assert.InRange(caret.Transform.Position.X, -150, -140);
        Assert.True(caret.Enabled);
        // The caret shows right after a key and is off 31 steps later, as it blinks.
        Step(31);
        Assert.False(caret.Enabled);
    }
}
