namespace Engine;

/// <summary>A number drawn anew each time, anywhere between two others.</summary>
public readonly record struct Between(float From, float To)
{
    internal float Draw() => From == To ? From : Chance.Range(From, To);

    public static implicit operator Between(float value) => new(value, value);
    public static implicit operator Between((float From, float To) limits) => new(limits.From, limits.To);
}
