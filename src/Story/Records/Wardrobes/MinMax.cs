namespace Modules.Story;

/// <summary>A range with both its ends.</summary>
public struct MinMax<T>(T minValue, T maxValue)
{
    public T minValue = minValue;
    public T maxValue = maxValue;
}
