using Engine;
using Engine.Animation;

namespace Modules.Json;

/// <summary>The game's own small JSON library. Saved values must stay readable, so its format is fixed exactly, oddities included.</summary>
public static class Json
{
    /// <summary>The converters by the type that they write.</summary>
    public static readonly IReadOnlyDictionary<Type, JSONCustomConverter> JsonConverters =
        new Dictionary<Type, JSONCustomConverter>
        {
            [typeof(DateTime)] = new JSONDateTimeConverter(),
            [typeof(AnimationCurve)] = new JSONAnimationCurveConverter(),
            [typeof(Keyframe)] = new JSONKeyFrameConverter(),
        };

    /// <summary>The converters by their "__type" tag.</summary>
    public static readonly IReadOnlyDictionary<string, JSONCustomConverter> JsonConvertersString =
        new Dictionary<string, JSONCustomConverter>
        {
            ["DateTime"] = JsonConverters[typeof(DateTime)],
            ["AnimationCurve"] = JsonConverters[typeof(AnimationCurve)],
            ["Keyframe"] = JsonConverters[typeof(Keyframe)],
        };

    public static string Serialize(object? value) => JSONSerializer.Serialize(value);

    /// <summary>
    /// Reads a value of the type; <see cref="object"/> yields a tree of dictionaries, arrays and primitives. Malformed members keep
    /// their defaults and malformed objects become null; truncated text throws.
    /// </summary>
    public static object? Deserialize(string? text, Type type) => text is null ? null : JSONParser.Parse(text, type);

    public static T? Deserialize<T>(string? text) => (T?)Deserialize(text, typeof(T));

    /// <summary>Logs a value's round trip through JSON.</summary>
    public static void SerializeTest<T>(T value)
    {
        var text = Serialize(value);
        Log.Info(text);
        var read = Deserialize<T>(text);
        Log.Info($"{read} {read?.GetType()}");
        Log.Info(Serialize(read));
    }
}
