using System.Numerics;
using Engine;
using Engine.Touch;

namespace Modules.Match3;

/// <summary>Reports taps on the picture behind the board.</summary>
[Requires(typeof(TapGesture))]
public sealed class BackgroundImage : Component
{
    public event Action? OnBackgroundImageTap;

    protected override void OnEnabled() => Get<TapGesture>().Tapped += OnTapped;

    protected override void OnDisabled()
    {
        if (Find<TapGesture>() is { } gesture)
            gesture.Tapped -= OnTapped;
    }

    void OnTapped(Vector2 position) => OnBackgroundImageTap?.Invoke();
}
