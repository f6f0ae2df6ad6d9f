using Engine;

namespace Modules.Match3;

/// <summary>
/// A visible part of a booster's effect, such as half a rocket. The game derives its own; each documents the settings that it takes.
/// This base shows nothing and arrives at once.
/// </summary>
public class BoosterObject : Component
{
    /// <summary>The resource under which the game registers the template that a kind of object sends flying.</summary>
    public static string PathOf(ObjectType kind) => $"Visuals/BoosterObject/{kind}";

    public virtual BoosterObject? Init(params object?[] settings) => null;

    /// <summary>Makes one move and calls back at its end.</summary>
    public virtual void Run(Action? callback, params object?[] settings) => callback?.Invoke();

    public virtual void Destroy(params object?[] settings) => Owner.Destroy();
}
