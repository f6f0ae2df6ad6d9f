using Engine;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;
using Quenlith.Tutorial;

namespace Quenlith.Story;

/// <summary>Shows the star balance, and plays the flights of paid stars out of it and of won stars into it.</summary>
public class StarsCounter : Component
{
    public Label counterTextMesh = null!;
    public Button? counterButton;
    public string? starCounterButtonSfxPath;

    /// <summary>The star icon, where flights start and end.</summary>
    public Transform starTransform = null!;

    public StarFly starFlyTemplate = null!;
    public StarFlyAnimation starFlyAnimation = null!;

    /// <summary>Seconds from one paid star to the next.</summary>
    public float starFlyDelay = 0.15f;

    /// <summary>Seconds from one won star to the next.</summary>
    public float showStarsDelay = 0.3f;

    Sequence? flySequence;

    public int StarsCount
    {
        get;
        set
        {
            field = value;
            counterTextMesh.SetNumber(value);
        }
    }

    public Transform StarTransform => starTransform;

    /// <summary>Flies stars to a target with the interface locked. The caller changes the balance.</summary>
    public void FlyStar(Transform target, int starCount, Action? finishAction)
    {
        UiManager.Instance.SetInput(false, this, InputType.EngineInput);
        flySequence?.Kill();
        flySequence = new Sequence().Unscaled();
        for (var i = 0; i < starCount; i++)
            flySequence.Join(starFlyTemplate.Instantiate(starTransform).PlaySequence(target).Delayed(starFlyDelay * i));
        flySequence.Call(() =>
        {
            flySequence = null;
            UiManager.Instance.SetInput(true, this, InputType.EngineInput);
            finishAction?.Invoke();
        });
    }

    /// <summary>Flies the stars won in levels into the counter as soon as no cover hides the screen. Each is credited as it lands.</summary>
    public void CollectWonStars(Transform origin, Action? starting = null)
    {
        if (StatisticsManager.Instance.RememberStarsWin > 0)
            StartRoutine(FlyWonStars(origin, starting));
    }

    protected override void OnCreated()
    {
        StatisticsManager.OnSoftCurrencyCountChanged += ShowCount;
        counterButton?.Clicked += CounterButton_OnClick;
    }

    protected override void OnStarted() => ShowCount(StatisticsManager.Instance.SoftCurrency);

    protected override void OnDestroyed()
    {
        StatisticsManager.OnSoftCurrencyCountChanged -= ShowCount;
        flySequence?.Kill();
        UiManager.InstanceIfExist?.SetInput(true, this, InputType.EngineInput);
    }

    IEnumerator<Wait> FlyWonStars(Transform origin, Action? starting)
    {
        yield return Wait.Until(() => !UiManager.Instance.IsCovered);
        for (var left = StatisticsManager.Instance.RememberStarsWin; left > 0; left--)
        {
            starting?.Invoke();
            yield return Wait.ForReal(showStarsDelay);
            starFlyAnimation.Instantiate(origin).Initialize(Transform, starTransform);
        }
    }

    void ShowCount(int count) => StarsCount = count;

    /// <summary>Does nothing before the lesson on stars.</summary>
    void CounterButton_OnClick()
    {
        if (!UiTutorialManager.Instance.IsTutorialComplete(TutorialKeys.NoStarPopupTutorialKey))
            return;

        AudioManager.PlayIfNamed(starCounterButtonSfxPath);
        UiManager.Instance.ShowPopup(ScenesNames.UiPopups.EnoughtStarsPopupScene);
    }
}
