using System.Numerics;
using System.Reflection;

namespace Serialization;

/// <summary>
/// Resolves stored type names. Only basic types, collections and the game's own types are allowed, so a file cannot name others.
/// </summary>
static class StorableTypes
{
    static readonly IReadOnlyDictionary<string, Type> plain = new Type[]
    {
        typeof(object), typeof(string), typeof(bool), typeof(byte), typeof(short), typeof(int), typeof(long), typeof(float), typeof(double),
        typeof(sbyte), typeof(uint), typeof(ulong), typeof(Guid),
        typeof(DateTime), typeof(Vector2), typeof(Vector3), typeof(Vector4), typeof(Quaternion),
        typeof(List<>), typeof(Dictionary<,>), typeof(HashSet<>),
    }.ToDictionary(type => type.FullName!);

    internal static Type Find(string name) => name == ""
        ? typeof(object)
        : Type.GetType(name, static _ => typeof(object).Assembly, static (_, name, _) => plain.GetValueOrDefault(name) ?? FindOwn(name))
            ?? throw new InvalidDataException($"'{name}' is not a type that can be stored.");

    /// <summary>The game's own assemblies are this one, and those that it builds on or that build on it.</summary>
    static Type? FindOwn(string name)
    {
        var here = typeof(StorableTypes).Assembly;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => assembly == here || assembly == typeof(Engine.Asset).Assembly || Uses(assembly, here))
            .Select(assembly => assembly.GetType(name))
            .FirstOrDefault(type => type is not null);
    }

    static bool Uses(Assembly assembly, Assembly other) =>
        !assembly.IsDynamic && assembly.GetReferencedAssemblies().Any(reference => reference.Name == other.GetName().Name);
}
