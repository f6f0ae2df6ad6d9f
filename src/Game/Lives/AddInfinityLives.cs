namespace Quenlith;

/// <summary>Makes lives unlimited for a time, or extends that time.</summary>
public sealed class AddInfinityLives(float durationInSeconds) : ProductEntity(1)
{
    public TimeSpan Duration => TimeSpan.FromSeconds(durationInSeconds);

    public override void Apply() => LivesManager.Instance.StartOrExtendInfinityLivesMode(Duration);

    public override string GetName() => $"\"lives_infinity\": {Count}";
}
