using Engine;

namespace Quenlith;

/// <summary>The template of a manager: an object whose first component is the manager.</summary>
sealed record ManagerTemplate(string Name, Func<SceneObject> Build)
{
    /// <summary>The path by which it is loaded.</summary>
    internal string Path => $"Managers/{Name}";

    /// <summary>A template for manager T, with an optional action that sets its fields.</summary>
    internal static ManagerTemplate Of<T>(Action<T>? set = null) where T : Component, new() => new(typeof(T).Name, () =>
    {
        var owner = new SceneObject(typeof(T).Name);
        owner.Add<T>(manager => set?.Invoke(manager));
        return owner;
    });
}
