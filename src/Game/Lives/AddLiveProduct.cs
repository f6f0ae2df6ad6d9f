namespace Quenlith;

/// <summary>Sets the lives to its count. It does not add to them: a count of 1 would take lives away.</summary>
public sealed class AddLiveProduct(int count) : ProductEntity(count)
{
    public override void Apply() => LivesManager.Instance.FillLivesCount(Count);

    public override string GetName() => $"\"lives_refill\": {Count}";
}
