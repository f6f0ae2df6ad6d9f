namespace Quenlith;

/// <summary>Something that can be bought for gems or stars.</summary>
public interface IProductEntity
{
    bool TryBuyAndApply(Action? successCallback, Action? failureCallback);
}
