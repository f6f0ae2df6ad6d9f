namespace Quenlith.Services;

/// <summary>A class on the platform's side. Its static members go by their names.</summary>
public interface IPlatformClass
{
    /// <summary>Calls a method. An unknown one, or one that takes other arguments, is a mistake of the caller.</summary>
    object? Call(string methodName, object?[] args);

    /// <summary>Reads a field. Most classes have none.</summary>
    object? Get(string fieldName) => throw new MissingFieldException(GetType().Name, fieldName);
}
