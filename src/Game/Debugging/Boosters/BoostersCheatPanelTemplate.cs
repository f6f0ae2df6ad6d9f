using Engine;
using Engine.Drawing;
using Engine.Interface;
using Modules.Match3;
using Modules.Match3.Blueprints;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Lays out the <see cref="BoostersCheatPanel"/> below the board: a row of colours, a row of objects and a close button.</summary>
static class BoostersCheatPanelTemplate
{
    const float SlotSize = 128;
    const float IconSize = 100;
    const float Pitch = 142;
    const int SlotsPerRow = 7;

    [ResourceBuilder(BoostersCheatPanel.TemplatePath)]
    internal static SceneObject Build()
    {
        var root = new SceneObject(nameof(BoostersCheatPanel));
        root.Add<RectTransform>().Stretch();
        var panel = root.Add<BoostersCheatPanel>();

        // Without it, every stroke would also swap pieces and fire the painted boosters.
        panel.AddArea("shield", Color.Clear).Stretched().CatchingTouches();

        var frame = panel.AddRaised("Interface/panel", 1060, 320).Anchored(Anchor.Bottom).At(0, 165);
        panel.colorsGroup = frame.AddGroup("colors").At(0, 74).Add<ToggleGroup>();
        foreach (var (index, color) in Enum.GetValues<ObjectColor>().Where(color => color != ObjectColor.None).Index())
            AddColor(panel, index, color);

        panel.boostersGroup = frame.AddGroup("boosters").At(0, -64).Add<ToggleGroup>();
        foreach (var (index, type) in BoostersCheatPanel.iconTypes.Index())
            AddBooster(panel, index, type);

        panel.boostersGroup.AddRoundButton(ButtonColor.Raspberry, "iconClose").At(XOf(SlotsPerRow - 1), 0);
        return root;
    }

    static float XOf(int index) => (index - (SlotsPerRow - 1) / 2f) * Pitch;

    static void AddColor(BoostersCheatPanel panel, int index, ObjectColor color)
    {
        var (toggle, icon) = AddToggle(panel.colorsGroup, index, color.ToString());
        toggle.Add<CheatPanelToggleColor>().ObjectColor = color;
        icon.Sprite = Library.TargetIconFor(ObjectType.Object, color);
    }

    static void AddBooster(BoostersCheatPanel panel, int index, ObjectType type)
    {
        var (toggle, icon) = AddToggle(panel.boostersGroup, index, type.ToString());
        toggle.Add<CheatPanelToggleBooster>().ObjectType = type;
        panel.boostersIcons.Add(icon);
    }

    static (Toggle Toggle, Image Icon) AddToggle(ToggleGroup group, int index, string name)
    {
        var toggle = group.AddFrame("Interface/well", SlotSize, SlotSize).At(XOf(index), 0).CatchingTouches().Add<Toggle>();
        toggle.Owner.Name = name;
        toggle.Group = group;
        var icon = toggle.AddArea("icon", Color.White).Sized(IconSize, IconSize);
        toggle.mark = toggle.AddPicture("Interface/tick").Sized(56, 56).Anchored(Anchor.BottomRight).At(-16, 16);
        return (toggle, icon);
    }
}
