using System.Numerics;
using Engine;
using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Match3;

/// <summary>A row of goal slots. On the level screen they count what arrives in them, not what has left the board.</summary>
public class UiTargets : Component
{
    /// <summary>A row of more goals is scaled down to the width of so many.</summary>
    public float slotsAtFullSize = 4;

    public Transform targetBlocksSlotsTransform = null!;
    public TargetItem targetBlockSlotTemplate = null!;

    readonly List<TargetItem> targetBlocksSlots = [];

    public IReadOnlyList<TargetItem> Slots => targetBlocksSlots;

    public void Init(IEnumerable<TargetData> targets)
    {
        targetBlocksSlots.ForEach(slot => slot.Owner.Destroy());
        targetBlocksSlots.Clear();
        foreach (var goal in targets)
        {
            var slot = targetBlockSlotTemplate.Instantiate(targetBlocksSlotsTransform);
            slot.Owner.SetActive(true);
            slot.Init(goal, goal.TargetCount, targetBlocksSlotsTransform);
            targetBlocksSlots.Add(slot);
        }

        targetBlocksSlotsTransform.LocalScale = new Vector3(Math.Min(1, slotsAtFullSize / targetBlocksSlots.Count));
    }

    /// <summary>Shows how far the goals of a running level have come.</summary>
    public void InitWithProgress(Board board)
    {
        Init(board.TargetManager.LevelProgress);
        targetBlocksSlots.ForEach(slot => slot.WriteProgress());
    }

    public TargetItem? GetTargetBlockSlot(ITarget target)
    {
        foreach (var slot in targetBlocksSlots)
            if (target.IsTarget(slot.BaseTargetData))
                return slot;

        return null;
    }

    public Transform? GetTargetBlockSpriteTransform(ITarget target) => GetTargetBlockSlot(target)?.BlockSprite.Transform;

    /// <summary>Returns whether the goal is done.</summary>
    public bool DecrementTargetCount(ITarget target)
    {
        if (GetTargetBlockSlot(target) is not { } slot)
            return false;

        slot.Count--;
        if (IsDrawingsBox(slot.BaseTargetData))
            RaiseToBoardCount(slot);
        ChangeTargetSlotVisual(slot, slot.Count <= 0);
        return slot.Count <= 0;
    }

    public void IncrementTargetCount(ITarget target, int neededCount)
    {
        if (GetTargetBlockSlot(target) is { } slot)
            ChangeTargetSlotVisual(slot, ++slot.Count >= neededCount);
    }

    /// <summary>Sets the count, or without one takes a single step towards the goal.</summary>
    public void ChangeTargetCount(ITarget target, int? count)
    {
        if (GetTargetBlockSlot(target) is not { } slot)
            return;

        var growing = slot.BaseTargetData is ProtectionTargetData { IsIncreasable: true } goal ? goal : null;
        if (count is { } exact)
        {
            slot.Count = exact;
            ChangeTargetSlotVisual(slot, growing is null ? exact <= 0 : exact >= growing.TargetMaxCount);
        }
        else if (growing is null)
            DecrementTargetCount(target);
        else
            IncrementTargetCount(target, growing.TargetMaxCount);
    }

    public void ChangeTargetSlotVisual(TargetItem slot, bool isTargetDone)
    {
        slot.Bump();
        if (isTargetDone)
            slot.ShowDone();
        else
            slot.WriteCount();
    }

    static bool IsDrawingsBox(TargetData goal) => goal is ObjectTargetData { ObjectType: ObjectType.DrawingsBox };

    /// <summary>Not every part of a box of drawings counts for the goal, so the slot never shows less than the board's count.</summary>
    static void RaiseToBoardCount(TargetItem slot)
    {
        var goals = Match3Manager.Instance.Board?.TargetManager.LevelProgress;
        if (goals?.FirstOrDefault(goal => IsDrawingsBox(goal) && goal.TargetCount > slot.Count) is { } ahead)
            slot.Count = ahead.TargetCount;
    }
}
