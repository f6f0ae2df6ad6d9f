using Engine;
using Engine.Touch;

namespace Quenlith.Scenery;

/// <summary>Hangs by its upper edge: it swings when it is moved to the side, and when a finger knocks against it.</summary>
public sealed class Dangling : Component, IPressReceiver
{
    const float Gravity = 70;
    const float Friction = 2.2f;
    const float Inertia = 0.045f;

    /// <summary>Degrees a second that a finger gives it.</summary>
    const float Knock = 26;

    const float Farthest = 9;

    float angle;
    float turning;
    float lastX;
    float lastSpeed;

    protected override void OnEnabled() => (lastX, lastSpeed) = (Transform.Position.X, 0);

    protected override void OnFrame(float deltaTime)
    {
        var seconds = Time.RealDelta;
        if (seconds <= 0)
            return;

        var x = Transform.Position.X;
        var speed = (x - lastX) / seconds;
        turning += (lastSpeed - speed) * Inertia - (Gravity * angle + Friction * turning) * seconds;
        angle = Math.Clamp(angle + turning * seconds, -Farthest, Farthest);
        Transform.LocalAngle = angle;
        (lastX, lastSpeed) = (x, speed);
    }

    void IPressReceiver.OnPressed(Contact contact) =>
        turning += contact.SeenFrom(Transform).X > 0 ? Knock : -Knock;

    void IPressReceiver.OnReleased(Contact contact) { }
}
