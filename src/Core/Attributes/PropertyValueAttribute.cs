namespace Modules.Attributes;

/// <summary>An editing tool writes the field through the named property. Not used by the game.</summary>
public sealed class PropertyValueAttribute(string propertySetter) : FieldDrawerAttribute
{
    public string PropertyName { get; } = propertySetter;
}
