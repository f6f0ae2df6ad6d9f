namespace Modules.Story;

/// <summary>Looks up records by their keys.</summary>
public static class EnumElements
{
    /// <summary>The first record with that key, or null.</summary>
    public static T? Of<T, TEnum>(this List<T> records, TEnum key) where T : EnumElement<TEnum> where TEnum : struct, Enum =>
        records.Find(record => record.dataEnumType.Equals(key));
}
