using Engine;

namespace Quenlith;

/// <summary>A manager as it is made at the start: an object on which the manager is the first component.</summary>
sealed record ManagerTemplate(string Name, Func<SceneObject> Build)
{
    /// <summary>The path by which it is loaded.</summary>
    internal string Path => $"Managers/{Name}";

    /// <summary>A manager on an object of its own, with the values that are given to it.</summary>
    internal static ManagerTemplate Of<T>(Action<T>? set = null) where T : Component, new() => new(typeof(T).Name, () =>
    {
        var owner = new SceneObject(typeof(T).Name);
        owner.Add<T>(manager => set?.Invoke(manager));
        return owner;
    });
}
