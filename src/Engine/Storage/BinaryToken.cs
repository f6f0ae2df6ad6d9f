namespace Engine.Storage;

/// <summary>The byte that stands before each value of the binary form.</summary>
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

    /// <summary>A member's name: 0 and its letters the first time, from then on its number, counted from 1.</summary>
    Name,
}
