namespace Engine;

/// <summary>A range from which a random number is drawn at each use.</summary>
public readonly record struct FloatRange(float From, float To)
{
    internal float Sample() => From == To ? From : Chance.Range(From, To);

    public static implicit operator FloatRange(float value) => new(value, value);
    public static implicit operator FloatRange((float From, float To) limits) => new(limits.From, limits.To);
}
