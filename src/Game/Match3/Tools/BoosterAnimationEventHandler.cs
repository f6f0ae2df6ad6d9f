using Engine;

namespace Quenlith.Match3;

/// <summary>Passes on the moment of impact from a tool's clip.</summary>
public class BoosterAnimationEventHandler : Component
{
    public event Action? Hit;

    public void HitHandler() => Hit?.Invoke();
}
