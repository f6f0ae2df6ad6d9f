using Engine;
using Engine.Interface;
using Engine.Tweens;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The moneybox in the menu, which sways there once it can be emptied.</summary>
public class MoneyboxSign : Component
{
    const float SwayDegrees = 5;
    const float SwaySeconds = 0.9f;

    public Button button = null!;

    protected override void OnEnabled()
    {
        Moneybox.OnValueChanged += Refresh;
        button.Clicked += Open;
        Refresh(MoneyboxManager.MoneyboxValue);
    }

    protected override void OnDisabled()
    {
        Moneybox.OnValueChanged -= Refresh;
        button.Clicked -= Open;
    }

    protected override void OnStarted()
    {
        button.Transform.LocalAngle = -SwayDegrees;
        button.Transform.LocalRotateTo(SwayDegrees, SwaySeconds).Ease(Ease.InOutSine).Looped(kind: LoopKind.Yoyo);
    }

    static void Open()
    {
        AudioManager.PlayIfNamed(Sounds.Click);
        UiManager.Instance.ShowPopup(MoneyboxPopupScene.Name);
    }

    void Refresh(int value) => button.Owner.SetActive(MoneyboxManager.Instance.IsMoneyboxBuyAvailable);
}
