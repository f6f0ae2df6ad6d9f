using System.Diagnostics.CodeAnalysis;
using Engine;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>Ties the tweens of the board's view to their scene.</summary>
static class SceneTweens
{
    /// <summary>Registers a tween under the component's scene, so that unloading the scene kills it.</summary>
    [return: NotNullIfNotNull(nameof(tween))]
    internal static Tween? Registered(this Component component, Tween? tween)
    {
        if (tween is not null)
            Match3TweenManager.AddTween(tween, component.Owner.Scene);
        return tween;
    }
}
