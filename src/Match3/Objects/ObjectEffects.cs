/*
 * Turns module events into animations on the owner's visual component, once ListenToModules has
 * subscribed to them. Apart from that, it starts and ends the fly effect and clears the children
 * of the particle root.
 */
using Engine;

namespace Modules.Match3;

/// <summary>Plays a board object's animations for its modules' events, and owns its particle effects.</summary>
sealed class ObjectEffects(BoardObject owner)
{
    SceneObject? flyParticle;

    /// <summary>
    /// Call once per owner, since a second call would subscribe the handlers again and run each
    /// reaction twice.
    /// </summary>
    public void ListenToModules()
    {
        owner.FallModule.StartedFall += PlayFallStart;
        owner.FallModule.FinishedFall += PlayFallEnd;
        owner.UseModule.PreUse += PlayUse;
    }

    public void RemoveAllParticles()
    {
        var particles = owner.ParticleRoot.Children;
        for (var i = 0; i < particles.Count; i++)
            particles[i].Owner.Destroy();
    }

    /// <summary>
    /// The splash is not stored, so DestroyFlyEffect leaves it alone.
    /// </summary>
    public void CreateFlyEffect()
    {
        var place = owner.Transform;
        if (owner.ObjectType == ObjectType.BigArtifact)
            Visuals.Library.Play(FxType.AquaSplash, null, place.Position);
        else if (owner.ObjectType == ObjectType.HiddenMask)
            KeepFlyEffect(Visuals.Library[FxType.RiseMask, place, place.Position]);
        else if (owner.CustomCreateCustomFlyParticle is { } create)
            KeepFlyEffect(create());
    }

    public void DestroyFlyEffect() => KeepFlyEffect(null);

    void KeepFlyEffect(SceneObject? effect)
    {
        flyParticle.Destroy();
        flyParticle = effect;
    }

    void PlayFallStart(FallModule fall)
    {
        // Kills a running bounce and restores the default scale, so its tweens do not compete with
        // the fall.
        owner.MoveModule.StopBounce();
        owner.VisualComponent.ProcessFallStart();
    }

    void PlayFallEnd(FallModule fall) => owner.VisualComponent.ProcessFallEnd(fall.Combo);

    void PlayUse()
    {
        owner.VisualComponent.SetObjectAnimation(AnimationType.Hit, false, false, false);
        // Without a logic the comparison is null == true, hence false, and no Idle follows the
        // Hit.
        if (owner.UseModule.ExternalLogic?.IsBigObjectPartsExist(owner) == true)
            owner.VisualComponent.AddObjectAnimation(AnimationType.Idle, true);
    }
}
