using System.Globalization;
using System.Text;
using Newtonsoft.Json;

namespace Engine.Storage;

/// <summary>A JSON writer that emits binary tokens. Values of types without a token are written as text.</summary>
sealed class BinaryTokenWriter(Stream stream) : JsonWriter
{
    readonly BinaryWriter output = new(stream, Encoding.UTF8, leaveOpen: true);
    readonly Dictionary<string, int> names = [];

    public override void Flush() => output.Flush();

    public override void WriteStartObject()
    {
        base.WriteStartObject();
        Put(BinaryToken.ObjectStart);
    }

    public override void WriteStartArray()
    {
        base.WriteStartArray();
        Put(BinaryToken.ArrayStart);
    }

    protected override void WriteEnd(JsonToken token) => Put(token == JsonToken.EndObject ? BinaryToken.ObjectEnd : BinaryToken.ArrayEnd);

    public override void WritePropertyName(string name)
    {
        base.WritePropertyName(name);
        Put(BinaryToken.Name);

        var number = names.GetValueOrDefault(name);
        output.Write7BitEncodedInt(number);
        if (number > 0)
            return;

        names.Add(name, names.Count + 1);
        output.Write(name);
    }

    public override void WritePropertyName(string name, bool escape) => WritePropertyName(name);

    public override void WriteNull()
    {
        base.WriteNull();
        Put(BinaryToken.Null);
    }

    public override void WriteValue(bool value)
    {
        base.WriteValue(value);
        Put(value ? BinaryToken.True : BinaryToken.False);
    }

    public override void WriteValue(float value)
    {
        base.WriteValue(value);
        Put(BinaryToken.Float);
        output.Write(value);
    }

    public override void WriteValue(double value)
    {
        base.WriteValue(value);
        Put(BinaryToken.Double);
        output.Write(value);
    }

    public override void WriteValue(long value)
    {
        base.WriteValue(value);
        Put(BinaryToken.Integer);
        output.Write7BitEncodedInt64(value << 1 ^ value >> 63);
    }

    public override void WriteValue(string? value)
    {
        if (value is null)
        {
            WriteNull();
            return;
        }

        base.WriteValue(value);
        Put(BinaryToken.Text);
        output.Write(value);
    }

    public override void WriteValue(int value) => WriteValue((long)value);
    public override void WriteValue(uint value) => WriteValue((long)value);
    public override void WriteValue(short value) => WriteValue((long)value);
    public override void WriteValue(ushort value) => WriteValue((long)value);
    public override void WriteValue(sbyte value) => WriteValue((long)value);
    public override void WriteValue(byte value) => WriteValue((long)value);
    public override void WriteValue(ulong value) => WriteValue(value.ToString(CultureInfo.InvariantCulture));
    public override void WriteValue(decimal value) => WriteValue(value.ToString(CultureInfo.InvariantCulture));
    public override void WriteValue(char value) => WriteValue(value.ToString());
    public override void WriteValue(DateTime value) => WriteValue(value.ToString("O", CultureInfo.InvariantCulture));
    public override void WriteValue(DateTimeOffset value) => WriteValue(value.ToString("O", CultureInfo.InvariantCulture));
    public override void WriteValue(TimeSpan value) => WriteValue(value.ToString());
    public override void WriteValue(Guid value) => WriteValue(value.ToString());
    public override void WriteValue(Uri? value) => WriteValue(value?.OriginalString);
    public override void WriteValue(byte[]? value) => WriteValue(value is null ? null : Convert.ToBase64String(value));

    void Put(BinaryToken token) => output.Write((byte)token);
}
