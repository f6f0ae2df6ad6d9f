using System.Numerics;
using Engine.Drawing;
using Engine.Touch;

namespace Engine.Tests.Orchard;

/// <summary>Follows the finger at its own pace and counts what falls into it.</summary>
sealed class Basket : Component
{
    const float Pace = 900;
    const float HalfWidth = 150;

    float goal;

    internal int Count { get; private set; }

    protected override void OnCreated() => Get<DragGesture>().Dragged += point => goal = point.X - Screen.Width / 2;

    protected override void OnFrame(float deltaTime)
    {
        var way = Math.Clamp(goal - Transform.Position.X, -Pace * deltaTime, Pace * deltaTime);
        Transform.Position += new Vector3(way, 0, 0);
    }

    protected override void OnDestroyed() => ScoreBoard.Last = Count;

    internal bool Catches(float x)
    {
        if (MathF.Abs(Transform.Position.X - x) > HalfWidth)
            return false;

        Gardener.Report($"Apple {++Count} is in the basket");
        return true;
    }
}
