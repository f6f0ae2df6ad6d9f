using System.Diagnostics.CodeAnalysis;

namespace Modules.Strings;

/// <summary>The negation of <see cref="StringExtension.IsNullOrEmpty"/>. Not used by the game.</summary>
public static class StringExtensionMethods
{
    public static bool NotIsNullOrEmpty([NotNullWhen(true)] this string? text) => !string.IsNullOrEmpty(text);
}
