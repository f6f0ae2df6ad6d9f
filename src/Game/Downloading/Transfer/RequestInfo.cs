namespace Quenlith.Downloading;

/// <summary>The response to a request. The status code is 0 without a response, and the tag is empty without that header.</summary>
public sealed record RequestInfo(string Url, string Etag, long ResponseCode);
