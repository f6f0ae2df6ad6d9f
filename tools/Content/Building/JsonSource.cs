using System.Reflection;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Content.Building;

/// <summary>A hand-written JSON file, read strictly: duplicate or unknown members and values of the wrong type are errors.</summary>
public sealed partial class JsonSource<T>
    where T : class
{
    static readonly JsonLoadSettings noDuplicates = new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error };

    readonly string file;
    readonly JToken text;

    public T Value { get; }

    public JsonSource(string file)
    {
        this.file = file;
        var serializer = new JsonSerializer { MissingMemberHandling = MissingMemberHandling.Error };
        try
        {
            using var reader = new JsonTextReader(new StreamReader(file)) { DateParseHandling = DateParseHandling.None };
            text = JToken.ReadFrom(reader, noDuplicates);
            if (reader.Read())
                throw new ContentException(file, reader.LineNumber, reader.LinePosition, "expected the end of the file");

            Value = text.ToObject<T>(serializer) ?? throw new ContentException(file, 1, 1, "expected an object");
        }
        catch (JsonReaderException e)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition, WithoutLocation(e.Message));
        }
        catch (JsonSerializationException e) when (UnknownMember().Match(e.Message) is { Success: true } unknown)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition,
                $"expected one of {MembersOf(unknown.Groups["type"].Value)} instead of {unknown.Groups["name"]}");
        }
        catch (JsonSerializationException e)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition, WithoutLocation(e.Message));
        }
    }

    /// <summary>An error located at a path such as "bones[2].parent", or at its nearest parent if the file omits that member.</summary>
    public ContentException Mistake(string path, string expected)
    {
        var token = text.SelectToken(path);
        while (token is null && path.Contains('.'))
        {
            path = path[..path.LastIndexOf('.')];
            token = text.SelectToken(path);
        }
        IJsonLineInfo location = token ?? text;
        return new ContentException(file, location.LineNumber, location.LinePosition, expected);
    }

    /// <summary>Checks that key times are ascending and within the animation's duration.</summary>
    public void CheckTimes(IEnumerable<float> times, float duration, string path)
    {
        var last = 0f;
        var i = 0;
        foreach (var time in times)
        {
            if (time < last || time > duration)
                throw Mistake($"{path}[{i}].time", $"expected a time from {last} to {duration} instead of {time}");
            last = time;
            i++;
        }
    }

    /// <summary>The field names of a record type from the same assembly as the root type.</summary>
    static string MembersOf(string type) => string.Join(", ", typeof(T).Assembly.GetTypes().First(known => known.Name == type)
        .GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => field.Name));

    [GeneratedRegex("^Could not find member (?<name>'.*') on object of type '(?<type>.*?)'")]
    private static partial Regex UnknownMember();

    static string WithoutLocation(string message) => message.Split(" Path '")[0];
}
