using System.Globalization;

namespace Modules.Json;

/// <summary>Dates and times, to the second: written in universal time and read back as local time.</summary>
public sealed class JSONDateTimeConverter : JSONCustomConverter
{
    public override bool IsCanBeDeserialized(string typeName) => typeName == "DateTime";

    public override bool IsCanBeDeserialized(Type type) => type == typeof(DateTime);

    public override object Serialize(object value) => new Dictionary<string, object>
    {
        ["__type"] = "DateTime",
        ["iso"] = ((DateTime)value).ToUniversalTime().ToString("yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture),
    };

    public override object Deserialize(object value) =>
        DateTime.Parse((string)((Dictionary<string, object?>)value)["iso"]!, CultureInfo.InvariantCulture);
}
