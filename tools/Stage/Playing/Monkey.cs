using System.Numerics;
using Engine.Drawing;
using Engine.Touch;

namespace Stage;

/// <summary>A monkey tester: random input, reproducible from its seed.</summary>
sealed class Monkey(int seed)
{
    /// <summary>Frames between two actions.</summary>
    const int Interval = 3;

    readonly Random random = new(seed);

    /// <summary>The finger stays down until the next press, so a touch is a tap unless the next action is a move.</summary>
    internal void Play(int frame)
    {
        if (frame % Interval != 0)
            return;

        switch (random.Next(10))
        {
            case 0:
                Input.Press(Key.Escape);
                break;
            case < 4:
                Input.MoveTo(AnyPoint());
                break;
            default:
                Input.Lift();
                Input.Press(AnyPoint());
                break;
        }
    }

    Vector2 AnyPoint() => new(random.NextSingle() * Screen.Width, random.NextSingle() * Screen.Height);
}
