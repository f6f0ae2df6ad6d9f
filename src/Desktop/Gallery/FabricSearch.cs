using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>A field to write in, and beside it a choice of all fabrics that begin with what is written.</summary>
static class FabricSearch
{
    static readonly string[] fabrics = ["Silk", "Linen", "Velvet", "Tulle", "Wool", "Satin", "Lace", "Denim"];

    internal static void AddTo(Canvas canvas)
    {
        var field = canvas.AddFrame("Interface/well", 480, 110).At(-240, 300).CatchingTouches().Owner.Add<InputField>();
        var room = field.AddArea("room", Color.Clear).Sized(410, 90);
        room.Add<ClipRectangle>();
        field.placeholder = AddLine(room, "Find a fabric");
        field.placeholder.Alpha = 0.5f;
        field.label = AddLine(room, "");

        var choice = canvas.AddFrame("Interface/buttonCream", 470, 160).At(250, 300).CatchingTouches().Owner.Add<DropDown>();
        choice.Owner.Name = "choice";
        choice.caption = GalleryKit.AddText(choice, "", 44).Sized(300, 90).At(-30, 6);
        choice.AddPicture("Interface/arrowDown").Sized(60, 60).At(160, 6);
        choice.list = AddList(choice);
        choice.SetOptions(fabrics);
        field.Changed += text => choice.SetOptions(fabrics.Where(name => name.StartsWith(text, StringComparison.OrdinalIgnoreCase)));
    }

    static Label AddLine(Component parent, string text) => GalleryKit.AddText(parent, text, 44).Stretched().Aligned(TextAlignment.Left);

    static DropDownList AddList(DropDown choice)
    {
        var frame = choice.AddFrame("Interface/panel", 470, 560).Pivoted(Anchor.Top).At(0, -60).CatchingTouches();
        frame.Owner.SetActive(false);
        var list = frame.Owner.Add<DropDownList>();
        list.view = GalleryKit.AddView(list, 0, 0);
        list.view.Get<RectTransform>().Stretch(45, 50, 45, 45);

        list.view.content!.Size = new Vector2(380, 0);
        list.view.content.Add<Column>().FitsHeight = true;
        list.line = list.view.content.AddArea("line", Color.Clear).Sized(380, 90).CatchingTouches().Owner.Add<Toggle>();
        list.line.Owner.SetActive(false);
        list.line.mark = list.line.AddPicture("Interface/tick").Sized(60, 60).At(140, 0);
        GalleryKit.AddText(list.line, "", 44).Sized(260, 80).At(-30, 0);
        return list;
    }
}
