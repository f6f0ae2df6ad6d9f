using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Modules.Match3;

/// <summary>Writes a pair of integers as {"x":1,"y":2} where the JSON package is used directly. Not used by the game.</summary>
public sealed class Vector2IntJsonConverter : JsonConverter<Vector2Int>
{
    public override void WriteJson(JsonWriter writer, Vector2Int value, JsonSerializer serializer) =>
        new JObject { ["x"] = value.x, ["y"] = value.y }.WriteTo(writer);

    public override Vector2Int ReadJson(
        JsonReader reader, Type objectType, Vector2Int existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        var members = JObject.Load(reader);
        return new Vector2Int(Member("x"), Member("y"));

        int Member(string name) => members[name]?.Value<int>() ?? throw new JsonSerializationException($"There is no \"{name}\" in {members.Path}.");
    }
}
