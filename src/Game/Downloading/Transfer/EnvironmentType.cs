namespace Quenlith.Downloading;

/// <summary>Which of the content server's two folders is read.</summary>
public enum EnvironmentType
{
    Dev = 0,
    Prod = 1,
}
