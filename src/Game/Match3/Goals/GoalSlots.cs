using Engine;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>Builds the row of goal slots that the level screen and the level popups show.</summary>
static class GoalSlots
{
    const float Height = 172;
    const float Spacing = 14;
    const float IconSize = 118;
    const float TickSize = 84;

    /// <summary>Four slots fit on the level screen.</summary>
    const float SlotWidth = 174;

    /// <summary>For how much is left of each goal: the count, or the tick, stands on the slot's lower right corner.</summary>
    internal static UiTargets AddGoals(this Component parent, float width)
    {
        var goals = AddRow(parent, width);
        var slot = goals.targetBlockSlotTemplate;
        slot.textLabel = slot.AddWhiteText("", TextSize.Title).Aligned(TextAlignment.Right | TextAlignment.Middle)
            .Sized(SlotWidth, 80).Anchored(Anchor.BottomRight).Pivoted(Anchor.Right).At(-4, 26);
        slot.doneIcon.Anchored(Anchor.BottomRight).At(-32, 28);
        return goals;
    }

    /// <summary>For "collected/needed", which lies across the slot's lower edge.</summary>
    internal static UiTargets AddGoalProgress(this Component parent, float width)
    {
        var goals = AddRow(parent, width);
        var slot = goals.targetBlockSlotTemplate;
        slot.textLabel = slot.AddWhiteText("", TextSize.Large).ShrinkToFit(TextSize.Small).Sized(170, 64).Anchored(Anchor.Bottom).At(0, 10);
        slot.doneIcon.Anchored(Anchor.TopRight).At(-26, -20);
        return goals;
    }

    static UiTargets AddRow(Component parent, float width)
    {
        var area = parent.AddGroup("goals").Sized(width, Height);
        var row = area.Owner.Add<Row>();
        row.Spacing = Spacing;
        row.Alignment = Anchor.Center;

        var goals = area.Owner.Add<UiTargets>();
        goals.targetBlocksSlotsTransform = area.Transform;
        goals.targetBlockSlotTemplate = AddTemplate(area);
        return goals;
    }

    static TargetItem AddTemplate(Component row)
    {
        var well = row.AddFrame("Interface/goalSlot", SlotWidth, Height);
        well.Owner.SetActive(false);
        var slot = well.Owner.Add<TargetItem>();
        slot.blockSprite = well.AddArea("icon", Color.White).Sized(IconSize, IconSize).At(0, 8);
        slot.blockSprite.KeepsAspect = true;
        slot.doneIcon = well.AddPicture("Interface/tick").Sized(TickSize, TickSize);
        slot.doneIcon.Owner.SetActive(false);
        return slot;
    }
}
