using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Text;
using Engine.Tweens;

namespace Desktop.Gallery;

/// <summary>
/// Text from 12 to 120 units, white numbers with outline and shadow, one of them half faded, a sign that swings in the world with
/// letters drawn on demand, all alignments, and a line that is typed again and again without its words moving.
/// </summary>
static class TextScene
{
    static readonly int[] sizes = [12, 16, 20, 26, 34, 46, 64, 88, 120];

    internal static void Build()
    {
        var canvas = Set.AddCanvas(Set.AddCamera());
        AddSizes(canvas);
        AddSign();
        AddNumbers(canvas);
        AddAlignments(canvas);
        AddTyping(canvas);
    }

    static void AddSizes(Canvas canvas)
    {
        var y = 930f;
        foreach (var size in sizes)
        {
            y -= size * 1.25f;
            Set.AddLabel(canvas, $"Silk, size {size}", 0, y + size * 0.6f, 1040, size * 1.25f, size).Alignment = TextAlignment.Left;
        }
    }

    static void AddSign()
    {
        var sign = Set.AddCanvas(null, order: 1);
        sign.IsInWorld = true;
        sign.Transform.LocalPosition = new Vector3(330, 760, 0);
        sign.Owner.Add<Motion>(motion => (motion.reach, motion.turn) = (new Vector3(0, 20, 0), -5));
        Set.AddImage(sign, "Interface/panel", 0, 0, 360, 200, DrawMode.Sliced);
        Set.AddLabel(sign, "«Шёлк и нитки»\nна углу…", 0, 0, 320, 160, 34);
    }

    static void AddNumbers(Canvas canvas)
    {
        var style = new TextStyle
        {
            Boldness = 0.02f,
            Outline = 0.065f,
            OutlineColor = new Color(0.5f, 0.12f, 0.35f),
            ShadowColor = Set.plum.WithAlpha(0.4f),
        };
        Set.AddImage(canvas, "Interface/movesDisc", -380, 240, 220, 220);
        AddWhite("Moves", -380, 296, 40);
        AddWhite("23", -380, 225, 96);
        Set.AddImage(canvas, "Interface/buttonRaspberry", 30, 240, 560, 168, DrawMode.Sliced);
        AddWhite("Wear the velvet gown", 30, 250, 40);
        AddWhite("78", 430, 240, 120).Alpha = 0.5f;

        Label AddWhite(string text, float x, float y, float size)
        {
            var label = Set.AddLabel(canvas, text, x, y, 600, 160, size);
            label.Color = Color.White;
            label.Style = style;
            label.CharacterSpacing = 0.01f;
            return label;
        }
    }

    static void AddAlignments(Canvas canvas)
    {
        TextAlignment[] across = [TextAlignment.Left, TextAlignment.Center, TextAlignment.Right, TextAlignment.Justified];
        TextAlignment[] upright = [TextAlignment.Top, TextAlignment.Middle, TextAlignment.Bottom];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 4; column++)
            {
                var (x, y) = ((column - 1.5f) * 260, 20 - row * 170);
                Set.AddImage(canvas, "Interface/well", x, y, 250, 160, DrawMode.Sliced);
                var label = Set.AddLabel(canvas, "A <u>needle</u> and a <color=#d02a5c>long</color> thread", x, y, 210, 130, 26);
                label.Alignment = across[column] | upright[row];
            }
    }

    static void AddTyping(Canvas canvas)
    {
        Set.AddImage(canvas, "Interface/panel", 0, -640, 960, 360, DrawMode.Sliced);
        var label = Set.AddLabel(canvas, "The fashion show is <b>tonight</b>, and the dress is still in pieces! What now?", 0, -640, 840, 280, 52);
        label.Alignment = TextAlignment.Left;
        label.VisibleCharacters = 0;
        new Sequence().Append(label.RevealTo(label.CharacterCount, 3)).Wait(1).Looped().Play();
    }
}
