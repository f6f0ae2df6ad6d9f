namespace Modules.Attributes;

/// <summary>Base of the markers that tell an editing tool how to present a field. The running game ignores them.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class FieldDrawerAttribute : Attribute;
