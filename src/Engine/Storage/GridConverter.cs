using Newtonsoft.Json;

namespace Engine.Storage;

/// <summary>
/// Serializes two-dimensional arrays as arrays of rows. Row lengths are checked before allocating, since one long row among thousands
/// of empty ones would otherwise take gigabytes.
/// </summary>
sealed class GridConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType.IsArray && objectType.GetArrayRank() == 2;

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        var grid = (Array)value!;
        var element = grid.GetType().GetElementType();

        writer.WriteStartArray();
        for (var i = 0; i < grid.GetLength(0); i++)
        {
            writer.WriteStartArray();
            for (var j = 0; j < grid.GetLength(1); j++)
                serializer.Serialize(writer, grid.GetValue(i, j), element);
            writer.WriteEndArray();
        }
        writer.WriteEndArray();
    }

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var element = objectType.GetElementType()!;
        if (serializer.Deserialize(reader, element.MakeArrayType().MakeArrayType()) is not Array[] rows)
            return null;

        var columns = rows.Length == 0 ? 0 : rows[0]?.Length;
        if (rows.Any(row => row?.Length != columns))
            throw new InvalidDataException("The rows of a grid differ in length.");

        var grid = Array.CreateInstance(element, rows.Length, columns ?? 0);
        for (var i = 0; i < rows.Length; i++)
            for (var j = 0; j < columns; j++)
                grid.SetValue(rows[i].GetValue(j), i, j);
        return grid;
    }
}
