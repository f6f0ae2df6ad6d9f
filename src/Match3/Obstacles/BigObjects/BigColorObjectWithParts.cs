using Engine.Animation;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The logic of a box whose parts have colours. The hammer knocks two of them off.</summary>
public sealed class BigColorObjectWithParts : BigObjectWithParts
{
    public override bool IsRandomGeneratePartColor => PartsSettings.IsRandomGeneratePartColor;

    protected override BigColorObjectWithPartsSettings PartsSettings => Settings.Match3.BigColorObjectWithPartsSettings;

    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        base.Execute(board, x, y, damageInfo, isCarpetNeeded);
        if (damageInfo?.inLevelBoosterType == InLevelBoosterType.Hammer && board[x, y].Content is { } content)
            TryKnockPart(board, content);
    }

    public override Sprite? GetRandomSpriteByColor(ObjectColor color) =>
        PartsSettings.PartsVisualType == VisualType.Sprite && PartsSettings.ColorSpritesInfo.TryGetValue(color, out var sprites)
            ? Match3LevelsManager.Instance.GetRandomObjectFrom(sprites)
            : null;

    public override SkeletonData? GetRandomSkeletonAnimation() =>
        PartsSettings.PartsVisualType == VisualType.Animation ? Match3LevelsManager.Instance.GetRandomObjectFrom(PartsSettings.Animations) : null;

    public override BoardObjectLogic Clone() => new BigColorObjectWithParts();

    /// <summary>The part paints pieces in its colour.</summary>
    public override bool MadeSpecialAction(Board board, BigObjectPart partData, Action? callback)
    {
        if (partData.PartInfo.objectColor is not { } color)
            return false;

        SetAnimation(partData.Part, AnimationType.Hit);
        new PaintSpray(board, partData.Part, color).Play(PartsSettings.FinalRecoloringCount, callback);
        return true;
    }

    public override bool IsSpecialKnockingPartAvailable(DamageInfo damageInfo) =>
        PartsSettings.IsKnockOnlySameColor && damageInfo.damageType is DamageType.NeighborMatch or DamageType.ColorBallAoe;
}
