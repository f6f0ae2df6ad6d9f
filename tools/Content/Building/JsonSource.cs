using System.Reflection;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Content.Building;

/// <summary>A JSON file written by hand, read strictly: a doubled or unknown member or a value of another kind is a mistake.</summary>
public sealed partial class JsonSource<T>
    where T : class
{
    static readonly JsonLoadSettings noDoubles = new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error };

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
            text = JToken.ReadFrom(reader, noDoubles);
            if (reader.Read())
                throw new ContentException(file, reader.LineNumber, reader.LinePosition, "expected the end of the file");

            Value = text.ToObject<T>(serializer) ?? throw new ContentException(file, 1, 1, "expected an object");
        }
        catch (JsonReaderException e)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition, WithoutPlace(e.Message));
        }
        catch (JsonSerializationException e) when (UnknownMember().Match(e.Message) is { Success: true } unknown)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition,
                $"expected one of {MembersOf(unknown.Groups["type"].Value)} instead of {unknown.Groups["name"]}");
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
        while (token is null && path.Contains('.'))
        {
            path = path[..path.LastIndexOf('.')];
            token = text.SelectToken(path);
        }
        IJsonLineInfo place = token ?? text;
        return new ContentException(file, place.LineNumber, place.LinePosition, expected);
    }

    /// <summary>Keys stand in order and within the animation that they belong to.</summary>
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

    /// <summary>A record's parts are declared beside it.</summary>
    static string MembersOf(string type) => string.Join(", ", typeof(T).Assembly.GetTypes().First(known => known.Name == type)
        .GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => field.Name));

    [GeneratedRegex("^Could not find member (?<name>'.*') on object of type '(?<type>.*?)'")]
    private static partial Regex UnknownMember();

    static string WithoutPlace(string message) => message.Split(" Path '")[0];
}
