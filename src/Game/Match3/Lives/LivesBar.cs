using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;
using Modules.Strings;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>Shows the player's lives, and the time until the next one or until infinite lives end.</summary>
public class LivesBar : Component
{
    const string FullKey = "ui.popup.infolives.maxlives";
    const string NextLifeKey = "ui.popup.infolives.nextlife";
    const string BreakSound = "IceCrack";

    /// <summary>Seconds until a bar that has just come up is seen, and for which its heart then stays broken.</summary>
    const float AppearSeconds = 0.4f;
    const float BrokenSeconds = 0.9f;

    /// <summary>The lives that the player has last seen on any bar.</summary>
    static readonly Static<int> seenCount = new(() => 0);

    public Label livesCountLabel = null!;
    public Image? heart;
    public Sprite? wholeHeart;
    public Sprite? brokenHeart;
    public Label? infoLabel;
    public LocalizedLabel? infoLabelLocalize;

    /// <summary>Whether the info label shows the bare time, without words around it.</summary>
    public bool canAddTextToTimer;

    public Button? livesButton;
    public string? infoLivesButtonSfxPath;

    Routine? breaking;

    /// <summary>The times are reported in every frame, and written only when their whole seconds change.</summary>
    long shownSeconds = -1;

    /// <summary>The timer of the other times leaves out days, which a player can buy.</summary>
    internal static string FormatUnlimitedTime(TimeSpan time) => time.Days > 0 ? time.ToShortTimeString() : time.ToTimerString();

    public void UpdateLivesBar()
    {
        if (LivesManager.InstanceIfExist is not { } lives)
            return;

        if (lives.LivesConsumptionMode == LivesConsumptionMode.InfinityLives)
        {
            livesCountLabel.Text = "∞";
            infoLabel?.Text = FormatUnlimitedTime(lives.InfinityLivesModeTimeLeft);
            return;
        }

        livesCountLabel.SetNumber(lives.CurrentLivesCount);
        if (lives.CurrentLivesCount >= seenCount.Value)
            seenCount.Value = lives.CurrentLivesCount;
        else if (heart is not null)
            breaking ??= StartRoutine(BreakHeart());
        if (lives.IsLivesEqualsMaxCount())
            ShowFull();
        else
            ShowNextLife(lives.NextLifeRecoveryTimeLeft.ToTimerString());
    }

    protected override void OnEnabled()
    {
        if (LivesManager.InstanceIfExist is not { } lives)
            return;

        lives.CurrentLivesCountChanged += CountChanged;
        lives.LivesConsumptionModeChanged += ModeChanged;
        lives.NextLifeRecoveryTimeLeftChanged += TimeLeftChanged;
        lives.InfinityLivesModeTimeLeftChanged += TimeLeftChanged;
        livesButton?.Clicked += LivesButton_OnClick;
    }

    protected override void OnDisabled()
    {
        StopRoutines();
        Mend();
        if (LivesManager.InstanceIfExist is not { } lives)
            return;

        lives.CurrentLivesCountChanged -= CountChanged;
        lives.LivesConsumptionModeChanged -= ModeChanged;
        lives.NextLifeRecoveryTimeLeftChanged -= TimeLeftChanged;
        lives.InfinityLivesModeTimeLeftChanged -= TimeLeftChanged;
        livesButton?.Clicked -= LivesButton_OnClick;
    }

    protected override void OnStarted() => UpdateLivesBar();

    /// <summary>Shows that a heart was lost since a bar was last seen: a popup that closes over the loss leaves it to the next one.</summary>
    IEnumerator<Wait> BreakHeart()
    {
        yield return Wait.Until(() => !UiManager.Instance.IsCovered);
        yield return Wait.ForReal(AppearSeconds);
        heart!.Sprite = brokenHeart;
        AudioManager.PlayIfNamed(BreakSound);
        Swell();
        yield return Wait.ForReal(BrokenSeconds);
        seenCount.Value = LivesManager.Instance.CurrentLivesCount;
        Mend();
        Swell();
    }

    void Mend()
    {
        heart?.Sprite = wholeHeart;
        breaking = null;
    }

    void Swell() => heart!.Transform.PunchScale(new Vector3(0.25f, 0.25f, 0), duration: 0.5f, swings: 2).Unscaled();

    void CountChanged(int count) => UpdateLivesBar();

    void ModeChanged(LivesConsumptionMode mode) => UpdateLivesBar();

    void TimeLeftChanged(TimeSpan timeLeft)
    {
        if ((long)timeLeft.TotalSeconds == shownSeconds)
            return;

        shownSeconds = (long)timeLeft.TotalSeconds;
        UpdateLivesBar();
    }

    void ShowFull()
    {
        if (infoLabelLocalize is null)
            infoLabel?.Text = "Full";
        else
            infoLabelLocalize.Term = FullKey;
    }

    void ShowNextLife(string time)
    {
        if (canAddTextToTimer || infoLabelLocalize is null)
        {
            infoLabel?.Text = time;
            return;
        }

        infoLabelLocalize.Term = NextLifeKey;
        infoLabel?.FillIn(time);
    }

    void LivesButton_OnClick()
    {
        AudioManager.PlayIfNamed(infoLivesButtonSfxPath);
        InfoLivesPopup.Open();
    }
}
