using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Match3;
using Quenlith.Match3;

namespace Quenlith.Tutorial;

/// <summary>The base of the pointers that draw the eye to a control or a move. Each kind ignores the calls that it has no use for.</summary>
public class TutorialNotifier : Component
{
    protected const float FadeDuration = 0.133f;
    protected const float ScaleDuration = 0.25f;
    protected const float ScaleMultiplier = 0.8f;

    /// <summary>Seconds of pause in each loop.</summary>
    public float activityInterval = 1;

    /// <summary>Seconds for which a press is held.</summary>
    public float holdInterval;

    public Image image = null!;

    protected Sequence? sequence;
    float currentActivityInterval = -1;

    public float CurrentHoldInterval { get => holdInterval; set => holdInterval = value; }

    /// <summary>Null before the first level.</summary>
    public static Match3GameScreen? Match3GameScreen => TarvoMatch3ExternalManager.Instance.Match3GameScreen;

    protected float Pause => currentActivityInterval < 0 ? activityInterval : currentActivityInterval;

    public virtual void Initialize(Vector3 firstPosition, Vector3 secondPosition) { }

    public virtual void Initialize(Transform parent) { }

    public virtual void Initialize(Transform parent, Vector2 offset) { }

    public virtual void Initialize(IReadOnlyList<Transform> parents, Vector2 offset) { }

    public virtual void ShiftPosition(Vector3 positionShift) { }

    public virtual void ChangePosition(Vector3 position) { }

    public virtual void ChangePosition(Vector3 position, Direction direction) { }

    public virtual void ChangeActivityInterval(float newActivityInterval) => currentActivityInterval = newActivityInterval;

    public virtual void ChangeHoldInterval(float newHoldInterval) => holdInterval = newHoldInterval;

    /// <summary>Stops the pointer's loop.</summary>
    public virtual void StopDynamic(bool complete)
    {
        sequence?.Kill(complete);
        sequence = null;
    }

    protected override void OnDestroyed() => StopDynamic(complete: false);
}
