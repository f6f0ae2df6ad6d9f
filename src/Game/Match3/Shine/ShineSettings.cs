using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>One recurring sweep of light.</summary>
public class ShineSettings
{
    public ShineType shineType = ShineType.Object;

    /// <summary>The kind that an object sweep lights.</summary>
    public ObjectType objectType = ObjectType.None;

    /// <summary>The band's width, as a fraction of what it sweeps across.</summary>
    public float width = 0.1f;

    public float strength = 0.5f;
    public float incline;

    /// <summary>Seconds of one sweep.</summary>
    public float time = 1;

    /// <summary>Seconds before each sweep.</summary>
    public float delayTime = 1;
}
