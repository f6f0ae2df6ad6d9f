/*
 * Puts a particle system on the stage as a story object; Initialize creates the controller that
 * poses and moves it, so Driver is null until then.
 */
using Engine;
using Engine.Particles;

namespace Modules.Story;

/// <summary>A particle effect on the stage. It plays from the moment it is shown.</summary>
public class ParticleSystemObject : StoryObject<ParticleSystemObject, SceneParticleSystemObjectData, StateParticleSystemObjectData>
{
    public ParticleSystem particleSystem = null!;

    ParticleSystemObjectController controller = null!;

    protected override ParticleSystemObjectController Driver => controller;

    public static ParticleSystemObject Create(Transform parent, SceneParticleSystemObjectData sceneData) => Create(sceneData.type, parent, sceneData);

    public override void Initialize(SceneParticleSystemObjectData sceneData)
    {
        base.Initialize(sceneData);
        // An object that is initialized again gets a new controller, so nothing held in the
        // earlier one carries over.
        controller = new ParticleSystemObjectController(this);
    }
}
