using System.Diagnostics.CodeAnalysis;
using Engine;

namespace Modules.SceneObjects;

/// <summary>The test for what is absent.</summary>
public static class ObjectExtension
{
    /// <summary>None, or a thing of the engine that was destroyed. Any other object is there.</summary>
    public static bool IsNull([NotNullWhen(false)] this object? obj) => !obj.IsAlive();
}
