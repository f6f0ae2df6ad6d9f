using Modules.Match3;
using Modules.Match3.Data;

namespace Stage.Bot;

/// <summary>What it is worth to hit a layer or to lay carpet, by the goals that are still open.</summary>
sealed class LayerValues(Board board, float stoppedSpreadWorth)
{
    /// <summary>A tile that is no goal and hides no toy.</summary>
    const float BareTileWorth = 0.5f;

    /// <summary>Whether a goal still wants webs or oil gone.</summary>
    internal bool IsSpreading { get; } = Array.Exists(board.TargetManager.LevelProgress,
        static goal => goal is ProtectionTargetData { ProtectionType: ProtectionType.Web or ProtectionType.Oil, IsTargetDone: false });

    /// <summary>A hit on the top layer of a cell or an object; nothing when that layer does not take this kind of damage.</summary>
    internal float WorthOfHit(ProtectableObject owner, DamageType damage)
    {
        if (owner.GetHighestPriorityProtection() is not { } layer || (layer.DamageType & damage) == 0)
            return 0;

        var worth = IsNeeded(layer) || CoversGoal(owner, layer) ? MatchValues.GoalWorth
            : layer.ProtectionType == ProtectionType.Tile ? BareTileWorth
            : MatchValues.ObstacleWorth;
        return layer.ProtectionType is ProtectionType.Web or ProtectionType.Oil ? worth + stoppedSpreadWorth : worth;
    }

    /// <summary>The carpet that a match on these cells lays.</summary>
    internal float WorthOfCarpet(HashSet<Cell> cells)
    {
        if (board.CarpetManager is not { } carpet || !IsOpen(static goal => goal is ProtectionTargetData { ProtectionType: ProtectionType.Carpet }))
            return 0;

        var laid = 0;
        var touchesCarpet = false;
        foreach (var cell in cells)
        {
            touchesCarpet |= carpet.IsCellAllowToSpreadCarpet(cell);
            if (carpet.IsCellAllowToAcceptCarpet(cell, mustBeEmptyCell: false, ignoreAlreadyCarpeted: false))
                laid++;
        }
        return touchesCarpet ? laid * MatchValues.GoalWorth : 0;
    }

    /// <summary>Like a player, the bot does not know which crates hold the masks, and values all that may.</summary>
    bool CoversGoal(ProtectableObject owner, Protection layer) => (owner, layer) switch
    {
        (_, { ProtectionType: ProtectionType.Crate, Color: ObjectColor.None })
            when IsOpen(static goal => goal is ObjectTargetData { ObjectType: ObjectType.HiddenMask }) => true,
        (BoardObject content, _) => content.ObjectType != ObjectType.Object && IsNeeded(content),
        (Cell { UnderTileObject: { } toy }, _) => IsNeeded(toy),
        _ => false,
    };

    bool IsNeeded(ITarget target)
    {
        foreach (var goal in board.TargetManager.LevelProgress)
            if (!goal.IsTargetDone && target.IsTarget(goal))
                return true;
        return false;
    }

    bool IsOpen(Predicate<TargetData> isKind) => Array.Find(board.TargetManager.LevelProgress, isKind) is { IsTargetDone: false };
}
