/*
 * Holds two integers that compare by value and convert to and from text. ToString puts two spaces
 * between the numbers, and the explicit conversion reads that form back, as it drops the empty
 * words between spaces.
 */
using System.Globalization;
using System.Numerics;

namespace Modules.Geometry;

/// <summary>An integer vector with the text form "3  -4". Not used by the game.</summary>
public struct Vector2i(int x, int y) : IEquatable<Vector2i>
{
    public static readonly Vector2i zero = new(0, 0);
    public static readonly Vector2i one = new(1, 1);
    public static readonly Vector2i left = new(-1, 0);
    public static readonly Vector2i right = new(1, 0);
    public static readonly Vector2i up = new(0, 1);
    public static readonly Vector2i down = new(0, -1);

    public int x = x;
    public int y = y;

    /// <summary>The Manhattan distance.</summary>
    public static int Distance(Vector2i v1, Vector2i v2) => Math.Abs(v1.x - v2.x) + Math.Abs(v1.y - v2.y);

    public readonly Vector3 ConvertToV3() => new(x, y, 0);

    public static bool operator ==(Vector2i a, Vector2i b) => a.Equals(b);
    public static bool operator !=(Vector2i a, Vector2i b) => !a.Equals(b);
    public static Vector2i operator +(Vector2i a, Vector2i b) => new(a.x + b.x, a.y + b.y);

    /// <summary>Parses two numbers separated by spaces. One that doesn't parse gives 0; any other number of words gives (0, 0).</summary>
    public static explicit operator Vector2i(string? text)
    {
        // Null becomes an empty text, which has no words and so gives zero. "3  -4" gives the
        // words "3" and "-4".
        var words = (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return words.Length == 2 ? new Vector2i(Parse(words[0]), Parse(words[1])) : zero;
    }

    /// <summary>
    /// A number outside the range of int doesn't parse either, so "3 9999999999" becomes (3, 0).
    /// </summary>
    static int Parse(string word) => int.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public readonly bool Equals(Vector2i other) => x == other.x && y == other.y;
    public override readonly bool Equals(object? other) => other is Vector2i vector && Equals(vector);
    /// <summary>
    /// Equal vectors get equal hashes, as dictionaries and sets need, but swapped components
    /// collide: (1, 2) and (2, 1) both give 3.
    /// </summary>
    public override readonly int GetHashCode() => x ^ y;
    public override readonly string ToString() => string.Create(CultureInfo.InvariantCulture, $"{x}  {y}");
}
