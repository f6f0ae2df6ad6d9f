using System.Reflection;

namespace Engine;

/// <summary>The copies made so far in one operation, which preserves shared and circular references.</summary>
sealed class CopyContext
{
    Dictionary<object, object>? records;

    /// <summary>The field whose value is being copied.</summary>
    internal FieldInfo? Field { get; set; }

    internal object? Find(object record) => records?.GetValueOrDefault(record);

    internal void Add(object record, object copy) =>
        (records ??= new Dictionary<object, object>(ReferenceEqualityComparer.Instance))[record] = copy;
}
