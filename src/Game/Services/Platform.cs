using Engine;

namespace Quenlith.Services;

/// <summary>The registry of platform-side classes by full name. The launcher fills it.</summary>
public static class Platform
{
    static readonly Static<Dictionary<string, IPlatformClass>> classes = new(() => []);

    /// <summary>The full name of the class that a service is reached through.</summary>
    public static string NameOf(string className) => $"com.pexanor.{className}.{className}";

    public static void Register(string fullName, IPlatformClass platformClass) => classes.Value[fullName] = platformClass;

    public static IPlatformClass? TryFind(string fullName) => classes.Value.GetValueOrDefault(fullName);

    public static IPlatformClass Find(string fullName) =>
        TryFind(fullName) ?? throw new InvalidOperationException($"The platform has no class '{fullName}'.");
}
