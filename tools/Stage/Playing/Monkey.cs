using System.Numerics;
using Engine.Drawing;
using Engine.Touch;

namespace Stage;

/// <summary>Plays without understanding: the same seed does the same.</summary>
sealed class Monkey(int seed)
{
    /// <summary>Frames from one idea to the next.</summary>
    const int Pace = 3;

    readonly Random random = new(seed);

    /// <summary>The finger stays down until it goes down elsewhere: a touch is a tap unless the next idea is to move.</summary>
    internal void Play(int frame)
    {
        if (frame % Pace != 0)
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
