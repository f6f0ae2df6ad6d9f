using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The counter of gems, for screens and popups.</summary>
public static class GemsBarLayout
{
    const float Width = 300;
    const float Height = 92;

    /// <summary>A counter of 300 x 92 with a plus, all of which opens the bank.</summary>
    public static GemsBar Add(Component parent)
    {
        var (counter, label) = AddCounter(parent);
        var plus = counter.AddPicture("Interface/roundGreen").Sized(112, 112).Anchored(Anchor.Right).At(-52, 0);
        plus.AddPicture("Interface/iconPlus").Sized(66, 66).At(0, 3);
        label.At(0, 1).Sized(150, 70);

        var button = counter.CatchingTouches().Owner.Add<Button>();
        return counter.Owner.Add<GemsBar>(bar =>
        {
            bar.gemsCounterLabel = label;
            bar.gemsButton = button;
            bar.currencyBankButtonSfxPath = Sounds.Click;
        });
    }

    /// <summary>A counter that only shows the balance.</summary>
    public static GemsBar AddWithoutButton(Component parent)
    {
        var (counter, label) = AddCounter(parent);
        return counter.Owner.Add<GemsBar>(bar => bar.gemsCounterLabel = label);
    }

    /// <summary>The counter alone, with the label to write the balance into.</summary>
    internal static (Image Counter, Label Label) AddCounter(Component parent)
    {
        var counter = parent.AddRaised("Interface/counter", Width, Height);
        counter.Owner.Name = "gems";
        counter.AddPicture("Interface/gem").Sized(116, 116).Anchored(Anchor.Left).At(54, 0);
        return (counter, counter.AddText("", TextSize.Large).ShrinkToFit(TextSize.Small).Sized(200, 70).At(28, 1));
    }
}
