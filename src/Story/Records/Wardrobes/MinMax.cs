/*
 * Holds two bounds as given, without checking their order.
 */
namespace Modules.Story;

/// <summary>An inclusive range.</summary>
public struct MinMax<T>(T minValue, T maxValue)
{
    public T minValue = minValue;
    public T maxValue = maxValue;
}
