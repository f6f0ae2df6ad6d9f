/*
 * Sets up a canvas and an artificial font for the text tests. The constructor builds the font from
 * a record and makes it the standard one, and AddLabel then hangs labels of size 20 below the
 * canvas. The expected numbers in derived tests rest on these measures, so changing one of them
 * changes those numbers.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Formats;
using Engine.Text;

namespace Engine.Tests.Text;

/// <summary>A font whose characters are all half as wide as high, so that places can be counted.</summary>
public abstract class TextTest : GameTest
{
    protected readonly Font font;
    protected int outlineReads;
    protected readonly Canvas canvas = new SceneObject("canvas").Add<Canvas>();

    protected TextTest()
    {
        var record = new FontRecord { path = "Fonts/Grid", size = 10, spread = 1, ascent = 8, descent = 2, lineHeight = 12 };
        // The rectangle of 7 by 9 includes the spread of 1 on each side, so the ink is 5 by 7 and
        // begins at the pen. The blank has no area and is never drawn.
        for (var character = ' '; character <= '~'; character++)
            record.glyphs.Add(new GlyphRecord
            {
                codepoint = character,
                advance = 5,
                width = character == ' ' ? 0 : 7,
                height = character == ' ' ? 0 : 9,
                left = -1,
                top = 8,
            });
        // Only A before V moves closer, not V before A.
        record.kernings.Add(new KerningRecord { first = 'A', second = 'V', offset = -3 });
        Font.Standard = font = new Font(record, new Texture(64, 64, () => new Picture(64, 64)), () =>
        {
            outlineReads++;
            return [];
        });
    }

    /// <summary>Characters are 10 wide, lines 20 high and 24 apart.</summary>
    protected Label AddLabel(string text, float width = 200, float height = 100)
    {
        var label = canvas.Owner.AddChild("label").Add<Label>();
        label.Text = text;
        // Twice the size of the font record, so its measures count double.
        label.FontSize = 20;
        label.RectTransform.Size = new Vector2(width, height);
        return label;
    }
}
