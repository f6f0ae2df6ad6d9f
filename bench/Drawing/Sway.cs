using Engine;

namespace Bench.Drawing;

/// <summary>Keeps a piece moving, so that nothing can be cached between frames.</summary>
sealed class Sway : Component
{
    protected override void OnFrame(float deltaTime) => Transform.LocalAngle = 4 * MathF.Sin((float)Time.Now * 3 + Id);
}
