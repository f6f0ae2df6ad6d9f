namespace Modules.Story;

/// <summary>A record that is looked up by a value of an enumeration.</summary>
public class EnumElement<TEnum> where TEnum : struct, Enum
{
    public TEnum dataEnumType;

    public EnumElement() { }

    public EnumElement(TEnum key) => dataEnumType = key;

    public EnumElement(EnumElement<TEnum> other) : this(other.dataEnumType) { }
}
