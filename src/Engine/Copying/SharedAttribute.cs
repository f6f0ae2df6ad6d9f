namespace Engine;

/// <summary>Marks a stored field whose value a copy shares with its template. Replace such a value; never change it in place.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SharedAttribute : Attribute;
