using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Content.Building;

/// <summary>A JSON file written by hand, read strictly: a doubled or unknown member or a value of another kind is a mistake.</summary>
public sealed class JsonSource<T>
    where T : class
{
    static readonly JsonLoadSettings NoDoubles = new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error };

    readonly string file;
    readonly JToken text;

    public T Value { get; }

    public JsonSource(string file)
    {
        this.file = file;
        try
        {
            using var reader = new JsonTextReader(new StreamReader(file)) { DateParseHandling = DateParseHandling.None };
            text = JToken.ReadFrom(reader, NoDoubles);
            if (reader.Read())
                throw new ContentException(file, reader.LineNumber, reader.LinePosition, "expected the end of the file");

            Value = text.ToObject<T>(Serializer()) ?? throw new ContentException(file, 1, 1, "expected an object");
        }
        catch (JsonReaderException e)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition, WithoutPlace(e.Message));
        }
        catch (JsonSerializationException e)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition, WithoutPlace(e.Message));
        }
    }

    /// <summary>A mistake in the value at a path such as "bones[2].parent", or in what surrounds it when that is left out.</summary>
    public ContentException Mistake(string path, string expected)
    {
        var token = text.SelectToken(path);
        while (token == null && path.Contains('.'))
        {
            path = path[..path.LastIndexOf('.')];
            token = text.SelectToken(path);
        }
        IJsonLineInfo place = token ?? text;
        return new ContentException(file, place.LineNumber, place.LinePosition, expected);
    }

    JsonSerializer Serializer()
    {
        var serializer = new JsonSerializer { MissingMemberHandling = MissingMemberHandling.Error };
        serializer.Error += (_, mistake) =>
        {
            if (mistake.ErrorContext.Error is JsonSerializationException e && e.Message.StartsWith("Could not find member", StringComparison.Ordinal))
                throw new ContentException(file, e.LineNumber, e.LinePosition, $"unknown member '{mistake.ErrorContext.Member}'; expected {MembersOf(mistake.CurrentObject)}");
        };
        return serializer;
    }

    static string MembersOf(object? owner) =>
        string.Join(", ", owner?.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => field.Name) ?? []);

    static string WithoutPlace(string message) => message.Split(" Path '")[0];
}
