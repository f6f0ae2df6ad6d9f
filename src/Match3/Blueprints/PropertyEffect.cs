namespace Modules.Match3.Blueprints;

/// <summary>A layer's vote on what the thing below may do. One "no" beats every "yes".</summary>
public enum PropertyEffect
{
    None = 0,
    ForceTrue = 1,
    ForceFalse = 2,
}
