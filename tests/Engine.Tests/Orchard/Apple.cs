/*
 * Plays an apple's life as one sequence begun at creation: it grows, shakes and falls, then Land
 * destroys it in the basket or starts Rot, which reports it and removes it a second later.
 */
using System.Numerics;
using Engine.Tweens;

namespace Engine.Tests.Orchard;

/// <summary>Ripens, falls, and ends in the basket or on the ground.</summary>
sealed class Apple : Component
{
    const float Ground = -600;

    protected override void OnCreated() => new Sequence()
        .Append(Transform.ScaleTo(1, 0.3f).From(Vector3.Zero).Ease(Ease.OutBack))
        .Append(Transform.ShakeRotation(0.2f, 10))
        .Append(Transform.MoveYTo(Ground, 0.6f).Ease(Ease.InQuad))
        .Call(Land)
        .WithTarget(Owner);

    void Land()
    {
        // Needs a living Basket when the apple lands.
        if (Scenes.FindFirst<Basket>()!.Catches(Transform.Position.X))
            Owner.Destroy();
        else
            StartRoutine(Rot());
    }

    IEnumerator<Wait> Rot()
    {
        Gardener.Report($"An apple lies at {Transform.Position.X:0.0}");
        yield return Wait.For(1);
        Owner.Destroy();
    }
}
