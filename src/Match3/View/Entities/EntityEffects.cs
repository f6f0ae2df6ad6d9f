using System.Numerics;
using Engine;

namespace Modules.Match3;

/// <summary>The effects of a <see cref="VisualComponent"/>. Those that it keeps are destroyed when others replace them.</summary>
sealed class EntityEffects(VisualComponent visual)
{
    const float BoneEffectDepth = -45;
    const float BoneEffectAngle = -90;

    readonly List<SceneObject> idleEffects = [];
    List<ObjectAnimationFxInfo>? animationFxInfo;
    List<string>? specialEvents;
    SceneObject? idleVfx;
    SceneObject? specialDamageFx;
    SceneObject? specialRegenerationFx;
    SceneObject? preDestroyFx;

    IMatch3Entity Entity => visual.Entity;

    VisualSettings Look => visual.Look;

    /// <summary>The parent of effects: the transform that blast waves push, if the entity has one.</summary>
    Transform Parent => (Entity as BoardObject)?.VisualAffectComponent?.Transform ?? visual.Transform;

    /// <summary>Destroys the effects left from before the entity was reused.</summary>
    internal void Begin()
    {
        animationFxInfo = Look.GetObjectAnimationFxInfos(Entity.Health);
        specialEvents = Look.GetObjectSpecialEvents(Entity.Health);
        Replace(ref specialDamageFx, null);
        Replace(ref specialRegenerationFx, null);
        Replace(ref preDestroyFx, null);
    }

    internal void RefreshIdle()
    {
        DeleteIdle();
        if (!Entity.IsEnabledIdleVfx)
            return;

        if (Look.GetObjectAnimationIdleFxInfos(Entity.Health) is { Count: > 0 } infos)
            infos.ForEach(InitIdleParticle);
        else if (Look.GetSpecialIdleVfx(Parent, Entity.Health) is { } effect)
            idleEffects.Add(effect);
    }

    internal void DeleteIdle()
    {
        foreach (var effect in idleEffects)
            effect.Destroy();
        idleEffects.Clear();
    }

    /// <summary>Spawns the effect that a skeleton event fires, and returns its record; null when the event has none.</summary>
    internal ObjectAnimationFxInfo? ShowForEvent(string name)
    {
        var info = animationFxInfo?.Find(candidate => candidate.eventName == name);
        if (info is not null)
            InitIdleParticle(info);
        return info;
    }

    internal bool IsSpecialEvent(string name) => name.Length > 0 && specialEvents?.Contains(name) == true;

    internal void ShowDamage(bool isTotalDestroy, BoardObject? boardObject, bool isBoosterDamage)
    {
        var health = isTotalDestroy ? 1 : Entity.Health;
        var effect = isBoosterDamage && Look.HasBoosterDamageVfx ? Look.GetBoosterDamageVfx(Parent, health) : Look.GetDamageVfx(Parent, health);
        Look.PlayColorDamageVfx(Parent, Entity.Color, health);
        if (Entity is BoardObject && Look.BindVfxToParent)
            Replace(ref specialDamageFx, effect);
        CreateSpecialEffect(FxCaseType.Damage, isTotalDestroy, boardObject);
    }

    internal void ShowRegeneration()
    {
        Replace(ref specialRegenerationFx, Look.GetSpecialRegenerationVfx(visual.Transform, Entity.Health));
        Replace(ref specialDamageFx, null);
    }

    internal void SetPreDestroy(SceneObject? template)
    {
        Replace(ref preDestroyFx, template?.Instantiate(null, Parent.Position));
        preDestroyFx?.Transform.SetParent(Parent);
    }

    /// <summary>The nearly broken crate over a hidden object is a paper box, with effects of its own.</summary>
    internal void CreateSpecialEffect(FxCaseType occasion, bool isTotalDestroy, BoardObject? covered)
    {
        if (Entity is not Protection { ProtectionType: ProtectionType.Crate } crate || covered?.ObjectType != ObjectType.HiddenMask)
            return;
        if (!isTotalDestroy && crate.Health is not (1 or 2))
            return;

        var isLastHit = occasion == FxCaseType.Damage && crate.Health == 1;
        if (isLastHit)
            RemovePaperBoxIdle();
        var kind = occasion == FxCaseType.Tap ? FxType.PaperBoxTap : isLastHit ? FxType.PaperBoxExplosion1 : FxType.PaperBoxExplosion2;
        Visuals.Library.Play(kind, null, crate.Transform.Position);
    }

    internal void ShowPaperBoxIdle()
    {
        if (Entity is not BoardObject { ObjectType: ObjectType.HiddenMask } hidden)
            return;

        RemovePaperBoxIdle();
        if (hidden.GetProtection(ProtectionType.Crate) is not { Health: 1 or 2 } crate)
            return;
        var kind = crate.Health == 1 ? FxType.PaperBoxIdleFirst : FxType.PaperBoxIdleSecond;
        idleVfx = Visuals.Library[kind, crate.Transform, crate.Transform.Position];
    }

    internal void RemovePaperBoxIdle() => Replace(ref idleVfx, null);

    static void Replace(ref SceneObject? held, SceneObject? effect)
    {
        held.Destroy();
        held = effect;
    }

    /// <summary>Only one effect at a bone lives at a time: each replaces the idle effects before it.</summary>
    void InitIdleParticle(ObjectAnimationFxInfo info)
    {
        var bone = visual.GetBone(info.boneName);
        DeleteIdle();
        if (bone is null || info.vfx is null)
            return;

        var effect = info.vfx.Instantiate(bone.Transform);
        effect.Transform.LocalScale = Vector3.One;
        effect.Transform.LocalPosition = new Vector3(0, 0, BoneEffectDepth);
        effect.Transform.LocalAngle = BoneEffectAngle;
        idleEffects.Add(effect);
    }
}
