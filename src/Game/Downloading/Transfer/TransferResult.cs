namespace Quenlith.Downloading;

/// <summary>How a request ended. "Not modified" is a status of 304, or a transfer that was cut off.</summary>
public readonly record struct TransferResult(bool Completed, bool NotModified, RequestInfo Info);
