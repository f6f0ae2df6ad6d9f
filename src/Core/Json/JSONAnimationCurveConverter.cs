/*
 * Writes a curve as a tagged dictionary that holds its keyframes, and rebuilds it by adding them
 * one by one to an empty curve in their stored order.
 */
using Engine.Animation;

namespace Modules.Json;

/// <summary>Animation curves as the list of their keyframes.</summary>
public sealed class JSONAnimationCurveConverter : JSONCustomConverter
{
    /// <summary>
    /// Deserialize calls this directly, so the entries of "keys" must still be plain dictionaries
    /// there, not finished keyframes.
    /// </summary>
    static readonly JSONKeyFrameConverter keyframes = new();

    public override bool IsCanBeDeserialized(string typeName) => typeName == "AnimationCurve";

    public override bool IsCanBeDeserialized(Type type) => type == typeof(AnimationCurve);

    public override object Serialize(object value) => new Dictionary<string, object>
    {
        ["__type"] = "AnimationCurve",
        ["keys"] = ((AnimationCurve)value).keys,
    };

    public override object Deserialize(object value)
    {
        var curve = new AnimationCurve();
        foreach (var key in (object[])((Dictionary<string, object?>)value)["keys"]!)
            curve.Add((Keyframe)keyframes.Deserialize(key));
        return curve;
    }
}
