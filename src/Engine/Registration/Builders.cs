using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Finds the builders of scenes and resources by their attributes, so that each feature registers its own.</summary>
public static class Builders
{
    const BindingFlags StaticMethods = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConditionalWeakTable<Assembly, (MethodInfo Method, BuilderAttribute Attribute)[]> found = [];

    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (method, attribute) in found.GetValue(assembly, Scan))
            attribute.Register(method);
    }

    /// <summary>The builder attributes of one kind in an assembly.</summary>
    public static IEnumerable<T> In<T>(Assembly assembly) where T : BuilderAttribute =>
        found.GetValue(assembly, Scan).Select(builder => builder.Attribute).OfType<T>();

    static (MethodInfo, BuilderAttribute)[] Scan(Assembly assembly) =>
    [
        .. from type in assembly.GetTypes()
           where type is { IsClass: true, IsNested: false }
           from method in type.GetMethods(StaticMethods)
           from attribute in method.GetCustomAttributes<BuilderAttribute>(inherit: false)
           select (method, attribute),
    ];
}
