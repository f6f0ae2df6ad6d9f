using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Quenlith.Tutorial;

/// <summary>A finger that taps one point, or several in turn, also while the game is paused.</summary>
public class UiTutorialFinger : TutorialNotifier
{
    public override void Initialize(Transform parent) => Initialize(parent, Vector2.Zero);

    public override void Initialize(Transform parent, Vector2 offset)
    {
        Transform.SetParent(parent);
        UpdateTransform(parent, offset);
        SetSequence();
    }

    public override void Initialize(IReadOnlyList<Transform> parents, Vector2 offset)
    {
        if (parents.Count == 0)
            return;

        var index = 0;
        UpdateTransform(parents[index], offset);
        SetSequence(() =>
        {
            index = (index + 1) % parents.Count;
            UpdateTransform(parents[index], offset);
        });
    }

    public override void ShiftPosition(Vector3 positionShift) => Transform.Position += positionShift with { Z = 0 };

    public override void ChangePosition(Vector3 position)
    {
        Transform.Position = position with { Z = 0 };
        SetSequence();
    }

    protected virtual void SetSequence() => SetSequence(static () => { });

    /// <summary>Taps endlessly, and calls back after each tap.</summary>
    protected void SetSequence(Action callback)
    {
        StopDynamic(complete: false);
        ResetLook();
        sequence = new Sequence()
            .Wait(Pause / 2)
            .Append(image.FadeTo(1, FadeDuration))
            .Append(Transform.ScaleTo(ScaleMultiplier, ScaleDuration).Ease(Ease.InSine))
            .Wait(holdInterval)
            .Append(Transform.ScaleTo(1, ScaleDuration).Ease(Ease.OutSine))
            .Append(image.FadeTo(0, FadeDuration))
            .Wait(Pause / 2)
            .Call(callback)
            .Looped()
            .Unscaled();
    }

    void UpdateTransform(Transform parent, Vector2 offset)
    {
        Transform.Position = parent.Position + new Vector3(offset, 0);
        ResetLook();
    }

    void ResetLook()
    {
        Transform.LocalScale = Vector3.One;
        image.Alpha = 0;
    }
}
