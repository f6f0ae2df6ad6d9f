using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace Modules.Json;

/// <summary>
/// Reads one value in one pass, guided by the requested type. A malformed member, pair or element makes the enclosing object or
/// array null; truncated text throws.
/// </summary>
public sealed class JSONParser
{
    enum Token
    {
        NONE,
        CURLY_OPEN,
        CURLY_CLOSE,
        SQUARED_OPEN,
        SQUARED_CLOSE,
        COLON,
        COMMA,
        STRING,
        NUMBER,
        TRUE,
        FALSE,
        NULL,
    }

    readonly string text;
    int position;

    JSONParser(string text) => this.text = text;

    bool IsAtEnd => position == text.Length;

    char Next => IsAtEnd ? throw new FormatException("The JSON text ends too early") : text[position];

    public static object? Parse(string text, Type type) => new JSONParser(text).ReadValue(type);

    char Take()
    {
        var character = Next;
        position++;
        return character;
    }

    /// <summary>Identifies the next token. Closing brackets, commas and words are consumed; all else is left to be read.</summary>
    Token TakeToken()
    {
        while (char.IsWhiteSpace(Next))
        {
            position++;
            if (IsAtEnd)
                return Token.NONE;
        }

        switch (Next)
        {
            case '{': return Token.CURLY_OPEN;
            case '[': return Token.SQUARED_OPEN;
            case '"': return Token.STRING;
            case ':': return Token.COLON;
            case '-' or (>= '0' and <= '9'): return Token.NUMBER;
            case '}': position++; return Token.CURLY_CLOSE;
            case ']': position++; return Token.SQUARED_CLOSE;
            case ',': position++; return Token.COMMA;
        }

        return TakeWord() switch
        {
            "true" => Token.TRUE,
            "false" => Token.FALSE,
            "null" => Token.NULL,
            _ => Token.NONE,
        };
    }

    string TakeWord()
    {
        var start = position;
        while (!IsAtEnd && !char.IsWhiteSpace(text[position]) && !"{}[],:\"".Contains(text[position]))
            position++;
        return text[start..position];
    }

    object? ReadValue(Type type)
    {
        var token = TakeToken();
        var isConverted = token == Token.CURLY_OPEN && Json.JsonConverters.ContainsKey(type);
        return Read(token, isConverted ? typeof(object) : type);
    }

    object? Read(Token token, Type type)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        return token switch
        {
            Token.CURLY_OPEN => ReadObject(type),
            Token.SQUARED_OPEN => ReadArray(type),
            Token.STRING => ReadString(type),
            Token.NUMBER => ReadNumber(type),
            Token.TRUE => true,
            Token.FALSE => false,
            _ => null,
        };
    }

    object? ReadObject(Type type)
    {
        if (type.IsGenericType && type.IsAssignableTo(typeof(IDictionary)))
            return ReadDictionary(type);
        // A DateTime has no public fields: its "__type" tag converts the dictionary.
        if (type == typeof(object) || type == typeof(DateTime))
            return ReadDictionary(typeof(Dictionary<string, object?>));
        return ReadRecord(type);
    }

    object? ReadDictionary(Type type)
    {
        var types = type.GetGenericArguments();
        var dictionary = (IDictionary)Activator.CreateInstance(type)!;
        Take();
        while (true)
        {
            var token = TakeToken();
            if (token == Token.COMMA)
                continue;
            if (token == Token.CURLY_CLOSE)
                break;
            if (token == Token.NONE || Read(token, types[0]) is not { } key || !TakeColon())
                return null;

            dictionary[ToKey(key, types[0])] = ReadValue(types[1]);
        }

        var isTagged = dictionary.Contains("__type") && dictionary["__type"] is string;
        return isTagged && Json.JsonConvertersString.TryGetValue((string)dictionary["__type"]!, out var converter)
            ? converter.Deserialize(dictionary)
            : dictionary;
    }

    static object ToKey(object key, Type type) =>
        type.IsInstanceOfType(key) ? key : Convert.ChangeType(key, type, CultureInfo.InvariantCulture);

    object? ReadRecord(Type type)
    {
        var fields = RecordField.Of(type);
        var record = Activator.CreateInstance(type)!;
        while (true)
        {
            switch (TakeToken())
            {
                case Token.NONE: return null;
                case Token.CURLY_CLOSE: return record;
                case Token.COMMA: continue;
                case Token.CURLY_OPEN: Take(); continue;
            }

            var name = TakeString();
            if (!TakeColon())
                return null;
            var field = Array.Find(fields, field => field.Name == name)?.Field;
            var value = ReadValue(field?.FieldType ?? typeof(object));

            // A value of another kind than the field's leaves the field as it was.
            if (value is not null && (field?.FieldType == value.GetType() || field?.FieldType == typeof(object)))
                field.SetValue(record, value);
        }
    }

    object? ReadArray(Type type)
    {
        var elementType = type.IsGenericType ? type.GetGenericArguments()[0] : type.GetElementType() ?? typeof(object);
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(elementType))!;
        Take();
        while (true)
        {
            var token = TakeToken();
            if (token == Token.COMMA)
                continue;
            if (token == Token.SQUARED_CLOSE)
                break;
            if (token is Token.NONE or Token.COLON)
                return null;

            list.Add(Read(token, elementType));
        }

        if (type.IsGenericType)
            return list;
        var array = Array.CreateInstance(elementType, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    bool TakeColon()
    {
        if (TakeToken() != Token.COLON)
            return false;
        Take();
        return true;
    }

    object ReadString(Type type)
    {
        var content = TakeString();
        if (type.IsEnum)
            return Enum.Parse(type, content);
        return type == typeof(Guid) ? Guid.Parse(content) : content;
    }

    /// <summary>Reads a quoted string; an unterminated one runs to the end of the text.</summary>
    string TakeString()
    {
        var content = new StringBuilder();
        Take();
        while (!IsAtEnd && Take() is not '"' and var character)
            if (character != '\\')
                content.Append(character);
            else if (!IsAtEnd)
                AppendEscaped(content, Take());
        return content.ToString();
    }

    /// <summary>Appends the character of an escape sequence; unknown escapes are dropped.</summary>
    void AppendEscaped(StringBuilder content, char character)
    {
        switch (character)
        {
            case '"' or '\\' or '/': content.Append(character); break;
            case 'b': content.Append('\b'); break;
            case 'f': content.Append('\f'); break;
            case 'n': content.Append('\n'); break;
            case 'r': content.Append('\r'); break;
            case 't': content.Append('\t'); break;
            case 'u':
                var code = string.Concat(Take(), Take(), Take(), Take());
                content.Append((char)ushort.Parse(code, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture));
                break;
        }
    }

    object ReadNumber(Type type)
    {
        var word = TakeWord();
        if (type.IsEnum)
            return Enum.ToObject(type, Parse<int>(word));

        return Type.GetTypeCode(type) switch
        {
            TypeCode.Int32 => Parse<int>(word),
            TypeCode.UInt32 => Parse<uint>(word),
            TypeCode.Int64 => Parse<long>(word),
            TypeCode.UInt64 => Parse<ulong>(word),
            TypeCode.Byte => Parse<byte>(word),
            TypeCode.SByte => Parse<sbyte>(word),
            TypeCode.Single => Parse<float>(word),
            TypeCode.Double => Parse<double>(word),
            _ => ParseUntyped(word),
        };
    }

    /// <summary>An int or a float; a long or a double where those are too small.</summary>
    static object ParseUntyped(string word)
    {
        if (word.AsSpan().ContainsAny('.', 'E', 'e'))
            return Parse<float>(word) is var single && float.IsFinite(single) ? single : (object)Parse<double>(word);

        return Parse<long>(word) is var whole && whole == (int)whole ? (int)whole : (object)whole;
    }

    /// <summary>Parses a number; 0 if the word is not a valid one of that type.</summary>
    static T Parse<T>(string word) where T : struct, ISpanParsable<T> =>
        T.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : default;
}
