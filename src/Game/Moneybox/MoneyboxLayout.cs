using Engine;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the moneybox where it is seen outside its own popup.</summary>
static class MoneyboxLayout
{
    const string Picture = "Shop/moneybox";

    /// <summary>For the finale: the box and what it holds, 206 wide.</summary>
    internal static MoneyboxFilling AddMoneyboxFilling(this Component parent)
    {
        var place = parent.AddGroup("moneybox");
        var gem = place.AddPicture("Interface/gem").Sized(76, 76);
        gem.Owner.SetActive(false);
        var box = place.AddPicture(Picture).Sized(206, 160);
        var value = place.AddGemAmount(TextSize.Large, y: -96);
        return place.Owner.Add<MoneyboxFilling>(filling =>
        {
            filling.box = box.Transform;
            filling.valueLabel = value;
            filling.gemTemplate = gem.Transform;
        });
    }

    /// <summary>For the win popup: a line with the box and the gems that the win has put in.</summary>
    internal static (RectTransform Line, Label Gems) AddMoneyboxLine(this Component parent)
    {
        var line = parent.AddGroup("moneybox").Sized(700, 110);
        line.AddPicture(Picture).Sized(154, 120).At(-236, 0);
        line.AddText("ui.win.moneybox", TextSize.Body).ShrinkToFit(TextSize.Small).Sized(300, 80).At(0, 0);
        var gems = line.AddGemAmount(TextSize.Large);
        gems.Transform.Parent!.At(236, 0);
        return (line, gems);
    }

    /// <summary>For the menu: a button that appears when the box can be emptied.</summary>
    internal static MoneyboxSign AddMoneyboxSign(this Component parent)
    {
        var place = parent.AddGroup("moneyboxSign");
        var button = place.AddPicture(Picture).Sized(250, 194).CatchingTouches().Owner.Add<Button>();
        button.Owner.Name = "moneybox";
        button.AddTag("Gold", "ui.moneybox.sign", width: 230).Tag.At(0, -92);
        return place.Owner.Add<MoneyboxSign>(sign => sign.button = button);
    }
}
