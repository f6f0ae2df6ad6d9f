namespace Modules.Attributes;

/// <summary>An editing tool shows the field as a button.</summary>
public sealed class ButtonAttribute : FieldDrawerAttribute;
