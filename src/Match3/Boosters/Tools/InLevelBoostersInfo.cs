namespace Modules.Match3;

/// <summary>Where an in-level tool may be used.</summary>
public sealed class InLevelBoostersInfo
{
    public InLevelBoosterType type;

    /// <summary>The kinds that it may strike only while a layer lies on them.</summary>
    public List<ObjectType> forbiddenObjectTypes = [];
}
