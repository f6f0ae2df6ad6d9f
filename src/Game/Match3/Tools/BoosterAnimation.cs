using System.Numerics;
using Engine;
using Engine.Animation;
using Modules.Match3;
using Modules.SceneObjects;
using Modules.Story;

namespace Quenlith.Match3;

/// <summary>A tool's stroke over its cell, which removes itself. This kind hits at the end of its animation.</summary>
public class BoosterAnimation : Component, IBoosterAnimation
{
    public const string HitTriggerName = "HitTrigger";
    public const string HitStateName = "HitState";

    static readonly int hitTrigger = Animator.IdOf(HitTriggerName);

    public Animator boosterAnimator = null!;
    public BoosterAnimationEventHandler? eventHandler;

    Action? hitAction;

    public InLevelBoosterType Type { get; private set; }

    protected List<SceneObject> IdleEffects => Visuals.Library[Type].IdleEffects ?? [];

    public virtual void Initialize(Vector3 position) => Transform.Position = position;

    public virtual bool Hit(Action hitAction)
    {
        boosterAnimator.SetTrigger(hitTrigger);
        boosterAnimator.Play(HitStateName);
        this.hitAction = hitAction;
        return true;
    }

    public virtual void SetBoosterType(InLevelBoosterType type) => Type = type;

    protected override void OnEnabled()
    {
        eventHandler?.Hit += EventHandler_Hit;
        CustomAnimationState.StateExit += CustomAnimationState_OnStateExit;
    }

    protected override void OnDisabled()
    {
        eventHandler?.Hit -= EventHandler_Hit;
        CustomAnimationState.StateExit -= CustomAnimationState_OnStateExit;
    }

    protected virtual void CustomAnimationState_OnStateExit(Animator animator)
    {
        if (animator != boosterAnimator)
            return;

        Strike();
        Owner.Destroy();
    }

    /// <summary>The clip has reached its moment of impact.</summary>
    protected virtual void EventHandler_Hit() { }

    /// <summary>Lets the board take the hit, unless it has already.</summary>
    protected void Strike()
    {
        var action = hitAction;
        hitAction = null;
        action?.Invoke();
    }

    /// <summary>A copy of an effect on the tool's cell, which goes with the animation.</summary>
    protected Transform Place(SceneObject effect)
    {
        var copy = effect.Instantiate(Transform, Transform.Position);
        copy.SetLayerRecursively(Owner.Layer);
        return copy.Transform;
    }
}
