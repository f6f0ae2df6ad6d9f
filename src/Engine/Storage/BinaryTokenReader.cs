using System.Buffers.Binary;
using System.Text;
using Newtonsoft.Json;

namespace Engine.Storage;

/// <summary>Reads what <see cref="BinaryTokenWriter"/> wrote. Every length is checked against the remaining bytes.</summary>
sealed class BinaryTokenReader(byte[] data, int position) : JsonReader
{
    readonly List<string> names = [];

    public override bool Read()
    {
        if (position == data.Length)
        {
            if (Depth > 0)
                throw new InvalidDataException("The data ends in the middle of a record.");
            SetToken(JsonToken.None);
            return false;
        }

        switch ((BinaryToken)data[position++])
        {
            case BinaryToken.Null: SetToken(JsonToken.Null); break;
            case BinaryToken.False: SetToken(JsonToken.Boolean, false); break;
            case BinaryToken.True: SetToken(JsonToken.Boolean, true); break;
            case BinaryToken.Integer: SetToken(JsonToken.Integer, TakeInteger()); break;
            case BinaryToken.Float: SetToken(JsonToken.Float, (double)BinaryPrimitives.ReadSingleLittleEndian(Take(4))); break;
            case BinaryToken.Double: SetToken(JsonToken.Float, BinaryPrimitives.ReadDoubleLittleEndian(Take(8))); break;
            case BinaryToken.Text: SetToken(JsonToken.String, TakeText()); break;
            case BinaryToken.ObjectStart: SetToken(JsonToken.StartObject); break;
            case BinaryToken.ObjectEnd: SetToken(JsonToken.EndObject); break;
            case BinaryToken.ArrayStart: SetToken(JsonToken.StartArray); break;
            case BinaryToken.ArrayEnd: SetToken(JsonToken.EndArray); break;
            case BinaryToken.Name: SetToken(JsonToken.PropertyName, TakeName()); break;
            default: throw new InvalidDataException($"Unknown token at byte {position - 1}.");
        }
        return true;
    }

    long TakeInteger()
    {
        var bits = TakeNumber();
        return (long)(bits >> 1) ^ -(long)(bits & 1);
    }

    string TakeText() => Encoding.UTF8.GetString(Take(TakeCount(data.Length - position)));

    string TakeName()
    {
        var number = TakeCount(names.Count);
        if (number > 0)
            return names[number - 1];

        names.Add(TakeText());
        return names[^1];
    }

    int TakeCount(int max)
    {
        var count = TakeNumber();
        return count <= (ulong)max ? (int)count : throw new InvalidDataException($"The count before byte {position} is too large.");
    }

    /// <summary>Reads a variable-length integer: groups of seven bits, lowest first.</summary>
    ulong TakeNumber()
    {
        var number = 0ul;
        for (var shift = 0; shift < 64; shift += 7)
        {
            var part = Take(1)[0];
            number |= (ulong)(part & 127) << shift;
            if (part < 128)
                return number;
        }
        throw new InvalidDataException($"The variable-length integer before byte {position} is too long.");
    }

    ReadOnlySpan<byte> Take(int count)
    {
        if (count > data.Length - position)
            throw new InvalidDataException("The data ends in the middle of a value.");
        position += count;
        return data.AsSpan(position - count, count);
    }
}
