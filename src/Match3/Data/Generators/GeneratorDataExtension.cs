using System.Diagnostics.CodeAnalysis;

namespace Modules.Match3.Data;

/// <summary>Extensions of generator data, which levels may leave out.</summary>
public static class GeneratorDataExtension
{
    /// <summary>Whether the data is missing or would make nothing, so that the kind's default data replaces it.</summary>
    public static bool IsNullOrEmpty([NotNullWhen(false)] this GeneratorData? data) =>
        data is not { UsedSlotsCount: > 0, Objects.Count: > 0 };
}
