namespace Quenlith;

/// <summary>The whole numbers from a start up to an end, without the end.</summary>
public readonly record struct ValueRange(int startValue, int endValue);
