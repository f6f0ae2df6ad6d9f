namespace Modules.Match3;

/// <summary>What a kind of booster is worth when the hint chooses between pairs of boosters.</summary>
public struct BoosterPriorityInfo(ObjectType boosterType, int boosterPriority)
{
    public ObjectType boosterType = boosterType;
    public int boosterPriority = boosterPriority;
}
