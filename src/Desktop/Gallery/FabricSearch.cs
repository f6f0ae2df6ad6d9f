using Engine.Drawing;
using Engine.Interface;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>An input field, and a drop-down of the fabrics that begin with its text.</summary>
static class FabricSearch
{
    static readonly string[] fabrics = ["Silk", "Linen", "Velvet", "Tulle", "Wool", "Satin", "Lace", "Denim"];

    internal static void AddTo(Canvas canvas)
    {
        var field = GalleryKit.AddInputField(canvas, "Find a fabric", 480).At(-240, 300);
        var choice = GalleryKit.AddDropDown<DropDown>(canvas, 470).At(250, 300);
        choice.SetOptions(fabrics);
        field.Changed += text => choice.SetOptions(fabrics.Where(name => name.StartsWith(text, StringComparison.OrdinalIgnoreCase)));
    }
}
