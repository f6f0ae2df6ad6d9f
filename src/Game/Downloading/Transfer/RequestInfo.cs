namespace Quenlith.Downloading;

/// <summary>What came back for a request. The status code is 0 without an answer, and the tag empty without that header.</summary>
public sealed record RequestInfo(string Url, string Etag, long ResponseCode);
