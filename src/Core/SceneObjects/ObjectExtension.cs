using System.Diagnostics.CodeAnalysis;
using Engine;

namespace Modules.SceneObjects;

/// <summary>A null test that knows about destroyed engine objects. Not used by the game.</summary>
public static class ObjectExtension
{
    /// <summary>True for null and for a destroyed engine object.</summary>
    public static bool IsNull([NotNullWhen(false)] this object? obj) => !obj.IsAlive();
}
