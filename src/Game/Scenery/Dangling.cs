using Engine;
using Engine.Touch;

namespace Quenlith.Scenery;

/// <summary>Hangs by its upper edge: it swings when it is moved to the side, and when it is knocked.</summary>
public sealed class Dangling : Component
{
    const float Gravity = 70;
    const float Friction = 2.2f;
    const float Inertia = 0.045f;

    /// <summary>Degrees a second that a knock gives it.</summary>
    const float KnockStrength = 26;

    const float Farthest = 9;

    float angle;
    float turning;
    float lastX;
    float lastSpeed;

    /// <summary>A finger touches it, and pushes the side that it touches back.</summary>
    public void Knock(Contact contact) => turning += contact.SeenFrom(Transform).X > 0 ? KnockStrength : -KnockStrength;

    protected override void OnEnabled()
    {
        lastX = Transform.Position.X;
        lastSpeed = 0;
    }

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
        lastX = x;
        lastSpeed = speed;
    }
}
