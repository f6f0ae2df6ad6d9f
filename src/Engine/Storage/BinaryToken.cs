namespace Engine.Storage;

/// <summary>The tag byte that precedes each value in the binary format.</summary>
enum BinaryToken : byte
{
    Null,
    False,
    True,
    Integer,
    Float,
    Double,
    Text,
    ObjectStart,
    ObjectEnd,
    ArrayStart,
    ArrayEnd,

    /// <summary>A member name: 0 and the text on first use, and after that its 1-based index.</summary>
    Name,
}
