namespace Quenlith.Downloading;

/// <summary>The class of an HTTP status, by its first digit.</summary>
public enum ResponseCodeType
{
    None = 0,
    Information = 1,
    Success = 2,
    Redirection = 3,
    ClientError = 4,
    ServerError = 5,
}
