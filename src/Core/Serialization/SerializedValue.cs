/*
 * Keeps a value in the field that parameterType selects, and reads or writes it as an object
 * through Value. The type must therefore be set before Value, as both constructors with arguments
 * do. Changing the type neither converts nor clears the fields: after Integer 5, a switch to Float
 * reads floatValue, and a switch back reads 5 again.
 */
using System.Numerics;
using Engine;

namespace Serialization;

/// <summary>A named value of one of a few types. It has a field for each type and uses only one. Not used by the game.</summary>
public class SerializedValue
{
    /// <summary>
    /// Looked up by exact type, so a concrete enum or a subclass of EngineObject isn't matched by
    /// its base entry here.
    /// </summary>
    static readonly IReadOnlyDictionary<Type, SerializedType> typeDict = new Dictionary<Type, SerializedType>
    {
        [typeof(bool)] = SerializedType.Boolean,
        [typeof(int)] = SerializedType.Integer,
        [typeof(float)] = SerializedType.Float,
        [typeof(string)] = SerializedType.String,
        [typeof(EngineObject)] = SerializedType.ObjectReference,
        [typeof(Vector2)] = SerializedType.Vector2,
        [typeof(Vector3)] = SerializedType.Vector3,
        [typeof(Enum)] = SerializedType.Integer,
    };

    public bool boolValue;
    public int intValue;
    public float floatValue;
    public string? stringValue;
    public EngineObject? objectValue;
    public Vector2 vector2Value;
    public Vector3 vector3Value;
    /// <summary>
    /// Zero, which is no named member, until a type is set; Value then reads as null.
    /// </summary>
    public SerializedType parameterType;
    public string? parameterName;

    public SerializedValue() { }

    /// <summary>The value's own type must be one of the known ones.</summary>
    public SerializedValue(object value, string name) : this(value.GetType(), name) => Value = value;

    public SerializedValue(Type type, string name)
    {
        SetParameterType(type);
        parameterName = name;
    }

    public object? Value
    {
        get => parameterType switch
        {
            SerializedType.Boolean => boolValue,
            SerializedType.Integer => intValue,
            SerializedType.Float => floatValue,
            SerializedType.String => stringValue,
            SerializedType.ObjectReference => objectValue,
            SerializedType.Vector2 => vector2Value,
            SerializedType.Vector3 => vector3Value,
            _ => null,
        };
        // Unboxing needs the exact type: an int assigned while the type is Float throws
        // InvalidCastException, and null throws for the value types. Types without a case ignore
        // the assignment.
        set
        {
            switch (parameterType)
            {
                case SerializedType.Boolean: boolValue = (bool)value!; break;
                case SerializedType.Integer: intValue = (int)value!; break;
                case SerializedType.Float: floatValue = (float)value!; break;
                case SerializedType.String: stringValue = (string?)value; break;
                case SerializedType.ObjectReference: objectValue = (EngineObject?)value; break;
                case SerializedType.Vector2: vector2Value = (Vector2)value!; break;
                case SerializedType.Vector3: vector3Value = (Vector3)value!; break;
            }
        }
    }

    /// <summary>
    /// Throws KeyNotFoundException for an unlisted type and leaves the old one in place.
    /// </summary>
    public void SetParameterType(Type type) => parameterType = typeDict[type];
}
