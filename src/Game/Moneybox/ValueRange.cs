namespace Quenlith;

/// <summary>A range of integers from a start (inclusive) to an end (exclusive).</summary>
public readonly record struct ValueRange(int startValue, int endValue);
