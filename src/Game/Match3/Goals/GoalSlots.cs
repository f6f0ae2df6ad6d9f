using Engine;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>Builds the row of goal slots that the level screen and the level popups show.</summary>
static class GoalSlots
{
    const float Height = 180;
    const float Spacing = 14;
    const float IconSize = 114;
    const float TickSize = 84;
    const float SlotWidth = 174;
    const float CompactSlotWidth = 154;

    /// <summary>The dark band along the slot's lower edge, which holds the count.</summary>
    const float BandHeight = 56;
    const float BandPadding = 10;

    /// <summary>For how much is left of each goal: the tick takes the count's place.</summary>
    internal static UiTargets AddGoals(this Component parent, float width, float slotWidth = SlotWidth)
    {
        var goals = AddRow(parent, width, slotWidth);
        var slot = goals.targetBlockSlotTemplate;
        slot.textLabel = AddCount(slot, TextSize.Large);
        slot.doneIcon.Anchored(Anchor.Bottom).At(0, BandHeight / 2 + 8);
        return goals;
    }

    /// <summary>For the level screen: narrower slots, in a rectangle that hugs them for the spotlight.</summary>
    internal static UiTargets AddCompactGoals(this Component parent, float width)
    {
        var goals = parent.AddGoals(width, CompactSlotWidth);
        goals.Get<Row>().FitsWidth = true;
        return goals;
    }

    /// <summary>For "collected/needed": the tick stands on the slot's upper right corner.</summary>
    internal static UiTargets AddGoalProgress(this Component parent, float width)
    {
        var goals = AddRow(parent, width, SlotWidth);
        var slot = goals.targetBlockSlotTemplate;
        slot.textLabel = AddCount(slot, TextSize.Body).ShrinkToFit(TextSize.Small);
        slot.doneIcon.Anchored(Anchor.TopRight).At(-26, -20);
        return goals;
    }

    static Label AddCount(Component slot, float fontSize) =>
        slot.AddWhiteText("", fontSize).Sized(SlotWidth - 2 * BandPadding, BandHeight).Anchored(Anchor.Bottom).At(0, BandHeight / 2 + 2);

    static UiTargets AddRow(Component parent, float width, float slotWidth)
    {
        var area = parent.AddGroup("goals").Sized(width, Height);
        var row = area.Owner.Add<Row>();
        row.Spacing = Spacing;
        row.Alignment = Anchor.Center;

        var goals = area.Owner.Add<UiTargets>();
        goals.targetBlocksSlotsTransform = area.Transform;
        goals.targetBlockSlotTemplate = AddTemplate(area, slotWidth);
        goals.slotsAtFullSize = (width + Spacing) / (slotWidth + Spacing);
        return goals;
    }

    static TargetItem AddTemplate(Component row, float width)
    {
        var well = row.AddPicture("Interface/goalTile").Sized(width, Height);
        well.Owner.SetActive(false);
        var slot = well.Owner.Add<TargetItem>();
        slot.blockSprite = well.AddArea("icon", Color.White).Sized(IconSize, IconSize).At(0, BandHeight / 2 - 2);
        slot.blockSprite.KeepsAspect = true;
        slot.doneIcon = well.AddPicture("Interface/tick").Sized(TickSize, TickSize);
        slot.doneIcon.Owner.SetActive(false);
        return slot;
    }
}
