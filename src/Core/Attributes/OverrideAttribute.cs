namespace Modules.Attributes;

/// <summary>Marks a field as an override, for editing tools. It doesn't change how the field is drawn. Not used by the game.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OverrideAttribute : Attribute;
