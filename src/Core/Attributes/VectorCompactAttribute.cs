namespace Modules.Attributes;

/// <summary>An editing tool shows the vector on one line. Not used by the game.</summary>
public sealed class VectorCompactAttribute : FieldDrawerAttribute;
