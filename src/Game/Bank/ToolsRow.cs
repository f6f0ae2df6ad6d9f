using Engine;
using Engine.Drawing;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Shows the tools that a store item grants beside its gems, each with its count.</summary>
public class ToolsRow : Component
{
    /// <summary>An inactive icon with a label in it.</summary>
    public Image iconTemplate = null!;

    /// <summary>The icons are stacked by the layout of the parent.</summary>
    internal static ToolsRow AddTo(Component layout, float iconSize)
    {
        var icon = layout.AddPicture("Tools/hammer").Sized(iconSize, iconSize);
        icon.AddWhiteText("", TextSize.Small).Anchored(Anchor.BottomRight).At(4, 16).Sized(80, 44);
        icon.Owner.SetActive(false);
        return layout.Owner.Add<ToolsRow>(row => row.iconTemplate = icon);
    }

    /// <summary>Shows the item's tools; without any, hides the row and returns false.</summary>
    public bool Show(ShopItem item)
    {
        var tools = item.Products.OfType<AddInLevelBoosterProduct>().ToList();
        Owner.SetActive(tools.Count > 0);
        foreach (var tool in tools)
        {
            var icon = iconTemplate.Instantiate(Transform);
            icon.Owner.SetActive(true);
            icon.Sprite = BoosterIcons.Of(tool.BoosterType);
            icon.Owner.FindInChildren<Label>()!.Text = $"×{tool.Count}";
        }

        return tools.Count > 0;
    }
}
