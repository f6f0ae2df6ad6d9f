/*
 * Turns a keyframe into a dictionary of its members and back. Both directions spell out the same
 * member names, so a name changed in one must change in the other, and data stored under the old
 * name then no longer loads.
 */
using System.Globalization;
using Engine.Animation;

namespace Modules.Json;

/// <summary>Keyframes. They carry no tag, so only the curve that holds them reads them back.</summary>
public sealed class JSONKeyFrameConverter : JSONCustomConverter
{
    public override bool IsCanBeDeserialized(string typeName) => typeName == "Keyframe";

    public override bool IsCanBeDeserialized(Type type) => type == typeof(Keyframe);

    public override object Serialize(object value)
    {
        var key = (Keyframe)value;
        return new Dictionary<string, object>
        {
            ["inTangent"] = key.inTangent,
            ["outTangent"] = key.outTangent,
            ["inWeight"] = key.inWeight,
            ["outWeight"] = key.outWeight,
            ["weightedMode"] = key.weightedMode,
            ["time"] = key.time,
            ["value"] = key.value,
        };
    }

    public override object Deserialize(object value)
    {
        var members = (Dictionary<string, object?>)value;
        return new Keyframe
        {
            inTangent = Number("inTangent"),
            outTangent = Number("outTangent"),
            inWeight = Number("inWeight"),
            outWeight = Number("outWeight"),
            weightedMode = Convert.ToInt16(members["weightedMode"], CultureInfo.InvariantCulture),
            time = Number("time"),
            value = Number("value"),
        };

        // Convert accepts whichever number type the value is boxed as, where a cast from object to
        // float would throw for a boxed int or double. A member that is present but null gives 0.
        float Number(string name) => Convert.ToSingle(members[name], CultureInfo.InvariantCulture);
    }
}
