using System.Numerics;
using Engine;
using Engine.Particles;

namespace Modules.Match3;

/// <summary>Scales what an effect emits along its way when it starts, and can fit its box emitters to an object of several cells.</summary>
public sealed class FxSpawnIncreaser : Component
{
    /// <summary>Multiplies the emission rate over distance.</summary>
    public float increaseCoefficiend = 1;

    /// <summary>Stretches every box emitter over the cells of a hidden toy, if one is given.</summary>
    public void ResizeEffect(UnderTileObject? underTileObject)
    {
        if (underTileObject is not { Size: var size })
            return;

        foreach (var system in Owner.FindAllInChildren<ParticleSystem>())
            if (system.shape == EmitterShape.Box)
                system.shapeScale *= new Vector3(size.x, size.y, 1);
    }

    protected override void OnStarted()
    {
        IncreaseParticleSpawns();
        ResizeEffect(Owner.FindInParents<UnderTileObject>());
    }

    void IncreaseParticleSpawns()
    {
        foreach (var system in Owner.FindAllInChildren<ParticleSystem>())
            system.distanceRate *= increaseCoefficiend;
    }
}
