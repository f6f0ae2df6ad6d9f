using System.Reflection;

namespace Modules.Match3;

/// <summary>Marks a string that is chosen among the constants of a class and of all classes derived from it. Not used by the game.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StringsDropdownAttribute(Type? sourceClassConstFields) : Attribute
{
    readonly Type[] listSourceClasses = sourceClassConstFields is null
        ? []
        : [.. AppDomain.CurrentDomain.GetAssemblies().SelectMany(assembly => assembly.GetTypes())
            .Where(type => !type.IsGenericTypeDefinition && type.IsAssignableTo(sourceClassConstFields))];

    /// <summary>The strings to choose from.</summary>
    public string[] Values => [.. listSourceClasses
        .SelectMany(type => type.GetFields(BindingFlags.Public | BindingFlags.Static))
        .Where(constant => constant.IsLiteral)
        .Select(constant => constant.GetRawConstantValue()?.ToString() ?? "")];
}
