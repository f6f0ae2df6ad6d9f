namespace Quenlith.Downloading;

/// <summary>How a request ended. "Not modified" is a status of 304, or an aborted transfer.</summary>
public readonly record struct TransferResult(bool Completed, bool NotModified, RequestInfo Info);
