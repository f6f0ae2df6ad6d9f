using System.Numerics;
using Engine;
using Engine.Particles;

namespace Modules.Match3;

/// <summary>Scales what an effect emits along its way when it starts, and can fit its box emitters to an object of several cells.</summary>
public sealed class FxSpawnIncreaser : Component
{
    /// <summary>Multiplies the emission rate over distance.</summary>
    public float increaseCoefficiend = 1;

    /// <summary>Stretches every box emitter over so many cells.</summary>
    public void ResizeEffect(Vector2Int size)
    {
        foreach (var system in Owner.FindAllInChildren<ParticleSystem>())
            if (system.shape == EmitterShape.Box)
                system.shapeScale *= new Vector3(size.x, size.y, 1);
    }

    protected override void OnStarted()
    {
        foreach (var system in Owner.FindAllInChildren<ParticleSystem>())
            system.distanceRate *= increaseCoefficiend;
        if (Owner.FindInParents<UnderTileObject>() is { } toy)
            ResizeEffect(toy.Size);
    }
}
