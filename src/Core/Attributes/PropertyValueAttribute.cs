namespace Modules.Attributes;

/// <summary>An editing tool writes the field through the named property.</summary>
public sealed class PropertyValueAttribute(string propertySetter) : FieldDrawerAttribute
{
    public string PropertyName { get; } = propertySetter;
}
