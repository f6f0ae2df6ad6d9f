namespace Modules.Attributes;

/// <summary>Marks a field as an override, for editing tools. It doesn't change how the field is drawn.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OverrideAttribute : Attribute;
