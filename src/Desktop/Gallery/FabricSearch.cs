using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Desktop.Gallery;

/// <summary>A field to write in, and beside it a choice of all fabrics that begin with what is written.</summary>
static class FabricSearch
{
    static readonly string[] fabrics = ["Silk", "Linen", "Velvet", "Tulle", "Wool", "Satin", "Lace", "Denim"];

    internal static void AddTo(Canvas canvas)
    {
        var field = Set.AddImage(canvas, "Interface/well", -240, 300, 480, 110, DrawMode.Sliced).Owner.Add<InputField>();
        var room = Set.AddImage(field, null, 0, 0, 410, 90);
        room.Alpha = 0;
        room.Add<ClipRectangle>();
        field.placeholder = AddLine(room, "Find a fabric");
        field.placeholder.Alpha = 0.5f;
        field.label = AddLine(room, "");

        var choice = Set.AddImage(canvas, "Interface/buttonCream", 250, 300, 470, 160, DrawMode.Sliced).Owner.Add<DropDown>();
        choice.Owner.Name = "choice";
        choice.caption = Set.AddLabel(choice, "", -30, 6, 300, 90, 44);
        Set.AddImage(choice, "Interface/arrowDown", 160, 6, 60, 60);
        choice.list = AddList(choice);
        choice.SetOptions(fabrics);
        field.Changed += text => choice.SetOptions(fabrics.Where(name => name.StartsWith(text, StringComparison.OrdinalIgnoreCase)));
    }

    static Label AddLine(Component parent, string text)
    {
        var label = Set.AddLabel(parent, text, 0, 0, 0, 0, 44);
        label.RectTransform.Stretch();
        label.Alignment = TextAlignment.Left;
        return label;
    }

    static DropDownList AddList(DropDown choice)
    {
        var frame = Set.AddImage(choice, "Interface/panel", 0, -60, 470, 560, DrawMode.Sliced);
        frame.RectTransform.Pivot = new Vector2(0.5f, 1);
        frame.Owner.SetActive(false);
        var list = frame.Owner.Add<DropDownList>();
        list.view = Set.AddView(list, 0, 0);
        list.view.Get<RectTransform>().Stretch(45, 50, 45, 45);

        list.view.content!.Size = new Vector2(380, 0);
        list.view.content.Add<Column>().FitsHeight = true;
        list.line = Set.AddImage(list.view.content, null, 0, 0, 380, 90).Owner.Add<Toggle>();
        list.line.Owner.SetActive(false);
        list.line.Get<Image>().Alpha = 0;
        list.line.mark = Set.AddImage(list.line, "Interface/tick", 140, 0, 60, 60);
        Set.AddLabel(list.line, "", -30, 0, 260, 80, 44);
        return list;
    }
}
