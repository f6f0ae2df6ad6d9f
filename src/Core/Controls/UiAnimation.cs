using Engine;
using Engine.Animation;

namespace Quenlith;

/// <summary>A widget whose show and hide animations are played by an animator.</summary>
public class UiAnimation : Component
{
    protected static readonly int ShowKey = Animator.IdOf("Show");
    protected static readonly int HideKey = Animator.IdOf("Hide");
    protected static readonly int VariantsKey = Animator.IdOf("Variants");

    public Animator? animator;

    public bool IsShow { get; private set; }

    public virtual void Show()
    {
        if (IsShow)
            return;

        IsShow = true;
        animator?.ResetTrigger(HideKey);
        SetTrigger(ShowKey);
    }

    public virtual void Hide()
    {
        if (!IsShow)
            return;

        IsShow = false;
        animator?.ResetTrigger(ShowKey);
        SetTrigger(HideKey);
    }

    public void SetTrigger(int id) => animator?.SetTrigger(id);

    /// <summary>Chooses among the variants of the animation.</summary>
    public void SetInteger(int value) => animator?.SetInteger(VariantsKey, value);
}
