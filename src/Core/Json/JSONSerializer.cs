using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;
using Engine;

namespace Modules.Json;

/// <summary>Writes a value as compact text.</summary>
public sealed class JSONSerializer
{
    static readonly Static<bool> serializeEnumAsString = new(() => false);

    /// <summary>Whether enums are written by name. It applies to the next call of <see cref="Serialize"/> only.</summary>
    public static bool SerializeEnumAsString
    {
        get => serializeEnumAsString.Value;
        set => serializeEnumAsString.Value = value;
    }

    readonly StringBuilder text = new();

    JSONSerializer() { }

    public static string Serialize(object? value)
    {
        try
        {
            var serializer = new JSONSerializer();
            serializer.Write(value);
            return serializer.text.ToString();
        }
        finally
        {
            SerializeEnumAsString = false;
        }
    }

    void Write(object? value)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        while (value is not null && Json.JsonConverters.TryGetValue(value.GetType(), out var converter))
            value = converter.Serialize(value);

        switch (value)
        {
            case null: text.Append("null"); break;
            case string content: WriteString(content); break;
            case bool isTrue: text.Append(isTrue ? "true" : "false"); break;
            case IList list: WriteList(list); break;
            case IDictionary dictionary: WriteDictionary(dictionary); break;
            case char character: WriteString(character.ToString()); break;
            case float number: text.Append(TextOf(number)); break;
            case sbyte or byte or short or ushort or int or uint or long or ulong: WriteInteger((IFormattable)value); break;
            case double or decimal: text.Append(TextOf(Convert.ToDouble(value, CultureInfo.InvariantCulture))); break;
            case Enum when SerializeEnumAsString: WriteString(value.ToString()!); break;
            case Enum: WriteInteger((int)value); break;
            case Guid identifier: WriteString(identifier.ToString()); break;
            default: WriteRecord(value); break;
        }
    }

    void WriteInteger(IFormattable number) => text.Append(number.ToString(null, CultureInfo.InvariantCulture));

    void WriteList(IList list)
    {
        text.Append('[');
        var separator = "";
        foreach (var item in list)
        {
            text.Append(separator);
            Write(item);
            separator = ",";
        }
        text.Append(']');
    }

    /// <summary>Keys are written like any other value, so only string keys are quoted.</summary>
    void WriteDictionary(IDictionary dictionary)
    {
        text.Append('{');
        var separator = "";
        foreach (DictionaryEntry entry in dictionary)
        {
            text.Append(separator);
            Write(entry.Key);
            text.Append(':');
            Write(entry.Value);
            separator = ",";
        }
        text.Append('}');
    }

    void WriteRecord(object record)
    {
        var members = new Dictionary<string, object>();
        foreach (var (name, field) in RecordField.Of(record.GetType()))
            if (field.GetValue(record) is { } value)
                members.TryAdd(name, value);
        WriteDictionary(members);
    }

    void WriteString(string content)
    {
        text.Append('"');
        foreach (var character in content)
            switch (character)
            {
                case '"': text.Append("\\\""); break;
                case '\\': text.Append("\\\\"); break;
                case '\b': text.Append("\\b"); break;
                case '\t': text.Append("\\t"); break;
                case '\n': text.Append("\\n"); break;
                case '\f': text.Append("\\f"); break;
                case '\r': text.Append("\\r"); break;
                case >= ' ' and <= '~': text.Append(character); break;
                default: text.Append("\\u").Append(((int)character).ToString("x4", CultureInfo.InvariantCulture)); break;
            }
        text.Append('"');
    }

    /// <summary>The shorter of two forms, if it reads back exactly.</summary>
    static string TextOf(float number)
    {
        var text = number.ToString("G7", CultureInfo.InvariantCulture);
        var isExact = float.Parse(text, CultureInfo.InvariantCulture) == number;
        return isExact ? text : number.ToString("G9", CultureInfo.InvariantCulture);
    }

    static string TextOf(double number)
    {
        var text = number.ToString("G15", CultureInfo.InvariantCulture);
        var isExact = double.Parse(text, CultureInfo.InvariantCulture) == number;
        return isExact ? text : number.ToString("G17", CultureInfo.InvariantCulture);
    }
}
