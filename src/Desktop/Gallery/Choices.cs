/*
 * Turns a list of names into toggles of which the group keeps one on. Add builds the empty
 * scrolling row, and Offer fills it, as often as the names change. Each toggle restyles its own
 * label when it changes and raises Chosen when it goes on, so a listener must subscribe before
 * Offer to hear of the first name.
 */
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>A horizontally scrolling row of names, one of which is selected.</summary>
sealed class Choices : Component
{
    Row row = null!;

    /// <summary>Raised with the name, also for the first one when names are offered.</summary>
    internal event Action<string>? Chosen;

    internal static Choices Add(Component parent, float y)
    {
        var view = GalleryKit.AddView(parent, 1040, 160).At(0, y);
        view.isHorizontal = true;
        view.isVertical = false;
        var choices = view.Owner.Add<Choices>();
        choices.row = view.content!.Add<Row>();
        choices.row.FitsWidth = true;
        choices.row.Spacing = -28;
        return choices;
    }

    /// <summary>
    /// Needs at least one name, since the first is switched on. The row's children include the
    /// previous group, so that goes with its toggles.
    /// </summary>
    internal void Offer(IEnumerable<string> names)
    {
        foreach (var old in row.Transform.Children)
            old.Owner.Destroy();

        // The old toggles still exist until the end of the frame.
        var group = row.Owner.AddChild("group").Add<ToggleGroup>();
        var toggles = names.Select(name => AddToggle(name, group)).ToList();
        // Comes after AddToggle has attached its handler, so this selection restyles the label and
        // raises Chosen too.
        toggles[0].IsOn = true;
    }

    Toggle AddToggle(string name, ToggleGroup group)
    {
        var toggle = row.AddRaised("Interface/buttonCream", 200, 112).CatchingTouches().Owner.Add<Toggle>();
        toggle.Owner.Name = name;
        toggle.onSprite = Sprite.Named("Interface/buttonRaspberry");
        toggle.offSprite = Sprite.Named("Interface/buttonCream");
        toggle.Group = group;

        var label = toggle.AddText("", 38).Stretched(40).At(0, 6);
        label.Text = name;
        // Grows with the text but not below 200: a label 60 wide would need 190 and gets 200, one
        // of 100 gets 230.
        toggle.Get<Image>().Sized(Math.Max(200, label.PreferredWidth + 130), 160);
        var cream = label.Color;
        toggle.Changed += isOn =>
        {
            // Runs for the toggle that goes off as well, which gives it back the cream button's
            // text colour.
            label.Color = isOn ? Color.White : cream;
            label.Style = isOn ? Labels.Outlined : new TextStyle();
            if (isOn)
                Chosen?.Invoke(name);
        };
        return toggle;
    }
}
