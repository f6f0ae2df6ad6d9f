namespace Quenlith.Services;

/// <summary>A platform-side class, whose static members are reached by name.</summary>
public interface IPlatformClass
{
    /// <summary>Calls a method. Throws for an unknown name or wrong arguments.</summary>
    object? Call(string methodName, object?[] args);

    /// <summary>Reads a field. Most classes have none.</summary>
    object? Get(string fieldName) => throw new MissingFieldException(GetType().Name, fieldName);
}
