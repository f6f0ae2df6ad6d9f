/*
 * Builds a column of text samples on one canvas, from the title at the top to the slider at the
 * bottom. A shared helper gives each label its font, size and color, and the section methods then
 * change what their sample is about. The looping tweens and the slider's handler keep the samples
 * moving after the build; only the mirror image needs work in each frame, and it reads the title
 * label kept in a field.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;
using Modules.SceneObjects;
using Modules.TextRendering;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>
/// Mesh text labels: outline and shadow, the three ways to appear, a frame that follows its typed text, a text that follows its
/// frame, whose width the slider sets, and a mirror image drawn by <see cref="SceneObjectExtension"/>.
/// </summary>
sealed class MeshTextScene : Component
{
    const string Paragraph = "A <color=#d02a5c>raspberry</color> gown with 10 000 stitches, a <color=#1f8a4c>green silk sash</color> "
        + "and <color=#2a62d0>blue</color> buttons keeps its colours on every line.";

    static readonly Color plum = new(0.34f, 0.13f, 0.26f);

    TextLabel mirrored = null!;

    [GallerySubject("Mesh text", "Interface/iconTextSize")]
    internal static void Build() => new SceneObject("Mesh text").Add<MeshTextScene>();

    protected override void OnCreated()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        mirrored = AddLabel(canvas.AddGroup("title").At(0, 790), "Mesh text", 110);
        AddEffects(canvas);
        AddVariants(canvas);
        AddTypedText(canvas);
        AddParagraph(canvas);
    }

    /// <summary>
    /// Draws the title's object again 90 units lower. The negative Y scale turns it upside down,
    /// and its size of 0.5 halves the height.
    /// </summary>
    protected override void OnFrame(float deltaTime) =>
        mirrored.Owner.Render(mirrored.Transform.Position - new Vector3(0, 90, 0), Quaternion.Identity, new Vector3(1, -0.5f, 1));

    static TextLabel AddLabel(Component holder, string text, int size)
    {
        var label = holder.Add<TextLabel>();
        label.Font = Font.Standard;
        label.Text = text;
        label.FontSize = size;
        label.Color = plum;
        label.SortingOrder = 1;
        return label;
    }

    static void AddEffects(Canvas canvas)
    {
        // Rows are 100 units apart, at 570, 470 and 370.
        foreach (var (row, effect) in new[] { TextEffect.Shadow, TextEffect.Outline, TextEffect.OutlineAndShadow }.Index())
        {
            var label = AddLabel(canvas.AddGroup("effect").At(0, 570 - row * 100), effect.ToString(), 72);
            label.Effect = effect;
            label.Color = new Color(1, 0.72f, 0.2f);
            label.OutlineColor = plum;
            label.OutlineSize = 3;
            label.ShadowOffset = new Vector2(6, -7);
        }
    }

    static void AddVariants(Canvas canvas)
    {
        foreach (var (row, variant) in Enum.GetValues<ShaderVariant>().Index())
        {
            var label = AddLabel(canvas.AddGroup("variant").At(0, 230 - row * 100), variant.ToString(), 72);
            label.FxVariant = variant;
            // Starts transparent so that the fade to 1 has something to reveal. Each round takes 3
            // seconds: 2 of fading and 1 of rest.
            label.Color = plum.WithAlpha(0);
            new Sequence().Append(label.DOFade(1, 2)).Wait(1).Looped().Play();
        }
    }

    static void AddTypedText(Canvas canvas)
    {
        var frame = canvas.AddGroup("typed").At(0, -170);
        frame.AddFrame("Interface/well", 0, 0).Stretched(-36);
        var label = AddLabel(frame, "The", 52);
        // The label sets the size of its group, which is why the group is given none; the well is
        // stretched over the group and grows with it.
        label.RectBind = RectBindMode.DriveSize;
        new Sequence().Append(label.DOText("The frame follows me", 2)).Wait(1).Looped().Play();
    }

    static void AddParagraph(Canvas canvas)
    {
        var frame = canvas.AddGroup("paragraph").Sized(700, 380).At(0, -530);
        frame.AddFrame("Interface/well", 0, 0).Stretched(-36);
        var label = AddLabel(frame, Paragraph, 48);
        label.IsRichText = true;
        label.SpacingY = 12;
        label.Horizontal = HorizontalAlignment.Left;
        label.Vertical = VerticalAlignment.Top;
        // The opposite direction to the typed text: the group keeps its own size and the label
        // adapts to it, so the slider only has to change the group.
        label.RectBind = RectBindMode.FitIn;
        AddWidthSlider(canvas, frame);
    }

    static void AddWidthSlider(Canvas canvas, RectTransform frame)
    {
        var slider = GalleryKit.AddSlider(canvas, 0, -850, 760);
        slider.SetRange(240, 960);
        // Set after the range, which contains the starting width of 700, and before the handler is
        // attached, so this first value resizes nothing.
        slider.Value = frame.Size.X;
        // Copies the size with a new width, so the height stays at 380.
        slider.Changed += width => frame.Size = frame.Size with { X = width };
    }
}
