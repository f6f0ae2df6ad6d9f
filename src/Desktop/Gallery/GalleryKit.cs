/*
 * Assembles cameras, sprites and controls from the kit's pictures and groups, and sets the parts
 * each control needs, such as a slider's fill and knob. The larger builders rest on the smaller:
 * AddScrollView and the drop-down's list both use AddView, and AddText supplies the literal
 * labels. Values, ranges, options and handlers are left to the callers.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>Builders shared by the gallery's scenes.</summary>
static class GalleryKit
{
    /// <summary>A full-screen camera with a plain background.</summary>
    internal static Camera AddCamera()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.LocalPosition = new Vector3(0, 0, -1000);
        camera.clearColor = new Color(0.98f, 0.93f, 0.88f);
        return camera;
    }

    /// <summary>
    /// The camera may be null, as for the gallery's way back, which must not depend on a scene's
    /// camera.
    /// </summary>
    internal static Canvas AddCanvas(Camera? camera, string layer = "Default", int order = 0)
    {
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        canvas.SortingLayerName = layer;
        canvas.SortingOrder = order;
        canvas.Camera = camera;
        return canvas;
    }

    /// <summary>
    /// The path names both the picture and the object. With a parent, the position counts from that
    /// parent.
    /// </summary>
    internal static SpriteRenderer AddSprite(string path, float x, float y, float z = 0, Transform? parent = null)
    {
        var sprite = new SceneObject(path, parent).Add<SpriteRenderer>();
        sprite.Sprite = Sprite.Named(path);
        sprite.Transform.LocalPosition = new Vector3(x, y, z);
        return sprite;
    }

    /// <summary>A label with a literal text instead of a localization term.</summary>
    internal static Label AddText(Component parent, string text, float size)
    {
        var label = parent.AddText("", size);
        label.Text = text;
        return label;
    }

    /// <summary>A scroll view with a scroll bar that shows only when there is something to scroll.</summary>
    internal static ScrollView AddScrollView(Component parent, float x, float y, float width, float height)
    {
        var view = AddView(parent, width, height).At(x, y);
        // Sits beside the view, not in it, so it does not scroll along: a view 900 wide at -14 has
        // its bar at -14 + 450 + 24 = 460.
        var bar = parent.AddFrame("Interface/scrollTrack", 24, height - 40).At(x + width / 2 + 24, y).CatchingTouches().Owner.Add<ScrollBar>();
        bar.view = view;
        bar.knob = bar.AddFrame("Interface/scrollKnob", 0, 0).Rect();
        return view;
    }

    /// <summary>A button of the game, named by its text.</summary>
    internal static Button AddButton(Component parent, ButtonColor color, string text, float width = 272)
    {
        var button = parent.AddButton(color, "", width);
        // The kit's button is made with an empty text, and its label is then found and given the
        // literal one. The search includes inactive objects, so it also works below a hidden
        // parent.
        button.Owner.Name = button.Owner.FindInChildren<Label>(withInactive: true)!.Text = text;
        return button;
    }

    /// <summary>
    /// Comes without a range or a value. Track and knob both catch touches, so a press on either
    /// reaches the slider.
    /// </summary>
    internal static Slider AddSlider(Component parent, float x, float y, float width)
    {
        var slider = parent.AddFrame("Interface/sliderTrack", width, 36).At(x, y).CatchingTouches().Owner.Add<Slider>();
        slider.fill = slider.AddFrame("Interface/sliderFill", 0, 0).Stretched().Rect();
        slider.knob = slider.AddPicture("Interface/sliderKnob").Sized(96, 96).CatchingTouches().Rect();
        return slider;
    }

    /// <summary>A scroll view whose content is anchored at its upper left.</summary>
    internal static ScrollView AddView(Component parent, float width, float height)
    {
        var view = parent.AddGroup("view").Sized(width, height).Owner.Add<ScrollView>();
        // Starts as large as the view. A Row or Column that callers add to it can then resize it,
        // and with anchor and pivot at the upper left it grows to the right and downwards.
        view.content = view.AddGroup("content").Anchored(Anchor.TopLeft).Pivoted(Anchor.TopLeft).Sized(width, height);
        return view;
    }

    internal static InputField AddInputField(Component parent, string placeholder, float width)
    {
        var field = parent.AddFrame("Interface/well", width, 110).CatchingTouches().Owner.Add<InputField>();
        // Leaves 35 free on each side. The clip rectangle cuts off text that is longer than the
        // field, and both labels lie in it so that typed text appears where the placeholder was.
        var viewport = field.AddArea("room", Color.Clear).Sized(width - 70, 90);
        viewport.Add<ClipRectangle>();
        field.placeholder = AddText(viewport, placeholder, TextSize.Body).Stretched().Aligned(TextAlignment.Left);
        field.placeholder.Alpha = 0.5f;
        field.label = AddText(viewport, "", TextSize.Body).Stretched().Aligned(TextAlignment.Left);
        return field;
    }

    /// <summary>
    /// The type parameter lets a scene use its own kind of DropDown with the same looks. At a width
    /// of 470 the caption gets 300 and the arrow sits at 160, to its right.
    /// </summary>
    internal static T AddDropDown<T>(Component parent, float width) where T : DropDown, new()
    {
        var choice = parent.AddFrame("Interface/buttonCream", width, 160).CatchingTouches().Owner.Add<T>();
        choice.Owner.Name = "choice";
        choice.caption = AddText(choice, "", TextSize.Body).Sized(width - 170, 90).At(-30, 6);
        choice.AddPicture("Interface/arrowDown").Sized(60, 60).At(width / 2 - 75, 6);
        choice.list = AddList(choice, width);
        return choice;
    }

    /// <summary>
    /// Builds the list closed: the frame is inactive and hangs from its upper edge below the
    /// button's middle.
    /// </summary>
    static DropDownList AddList(DropDown choice, float width)
    {
        var frame = choice.AddFrame("Interface/panel", width, 560).Pivoted(Anchor.Top).At(0, -60).CatchingTouches();
        frame.Owner.SetActive(false);
        var list = frame.Owner.Add<DropDownList>();
        // The size of 0 does not last, as the next line stretches the view to the frame less its
        // margins.
        list.view = AddView(list, 0, 0);
        list.view.Get<RectTransform>().Stretch(45, 50, 45, 45);

        // Less the margins of 45 at the left and right.
        var lineWidth = width - 90;
        list.view.content!.Size = new Vector2(lineWidth, 0);
        list.view.content.Add<Column>().FitsHeight = true;
        // A pattern for the options' lines, with a tick as mark and a label. It is inactive, so it
        // takes no part in the list itself.
        list.line = list.view.content.AddArea("line", Color.Clear).Sized(lineWidth, 90).CatchingTouches().Owner.Add<Toggle>();
        list.line.Owner.SetActive(false);
        list.line.mark = list.line.AddPicture("Interface/tick").Sized(60, 60).At(lineWidth / 2 - 50, 0);
        // Narrower than the line by 120 and moved left by 30, which keeps the text clear of the
        // tick: of 380, the text takes 260 and ends at 100, and the tick begins at 110.
        AddText(list.line, "", TextSize.Body).Sized(lineWidth - 120, 80).At(-30, 0);
        return list;
    }
}
