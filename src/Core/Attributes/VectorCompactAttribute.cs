namespace Modules.Attributes;

/// <summary>An editing tool shows the vector on one line.</summary>
public sealed class VectorCompactAttribute : FieldDrawerAttribute;
