using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The version of the operating system, under the name by which the game asks for it.</summary>
sealed class SystemVersion : IPlatformClass
{
    internal const string Name = "android.os.Build$VERSION";

    public object? Call(string methodName, object?[] args) => throw new MissingMethodException(Name, methodName);

    public object? Get(string fieldName) =>
        fieldName == "RELEASE" ? Environment.OSVersion.VersionString : throw new MissingFieldException(Name, fieldName);
}
