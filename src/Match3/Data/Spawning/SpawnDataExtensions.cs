using System.Diagnostics.CodeAnalysis;

namespace Modules.Match3.Data;

/// <summary>Extensions of spawn tables, which levels may leave out.</summary>
public static class SpawnDataExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this SpawnData? data) => data is null || data.IsEmptyObjects;
}
