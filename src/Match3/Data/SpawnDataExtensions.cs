using System.Diagnostics.CodeAnalysis;

namespace Modules.Match3.Data;

public static class SpawnDataExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this SpawnData? data) => data == null || data.IsEmptyObjects;
}
