namespace Engine.Platform;

/// <summary>Holds the games service that is in use.</summary>
public static class Social
{
    static readonly Static<ISocialPlatform?> active = new(() => null);

    /// <summary>Null until one has been activated.</summary>
    public static ISocialPlatform? Active
    {
        get => active.Value;
        set => active.Value = value;
    }
}
