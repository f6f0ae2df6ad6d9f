using Engine;
using Engine.Interface;
using Engine.Text;
using Modules.Strings;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>Shows the player's lives, and the time until the next one or until infinite lives end.</summary>
public class LivesBar : Component
{
    const string FullKey = "ui.popup.infolives.maxlives";
    const string NextLifeKey = "ui.popup.infolives.nextlife";

    public Label livesCountLabel = null!;
    public Label? infoLabel;
    public LocalizedLabel? infoLabelLocalize;

    /// <summary>Whether the info label shows the bare time, without words around it.</summary>
    public bool canAddTextToTimer;

    public Button? livesButton;
    public string? infoLivesButtonSfxPath;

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
        if (LivesManager.InstanceIfExist is not { } lives)
            return;

        lives.CurrentLivesCountChanged -= CountChanged;
        lives.LivesConsumptionModeChanged -= ModeChanged;
        lives.NextLifeRecoveryTimeLeftChanged -= TimeLeftChanged;
        lives.InfinityLivesModeTimeLeftChanged -= TimeLeftChanged;
        livesButton?.Clicked -= LivesButton_OnClick;
    }

    protected override void OnStarted() => UpdateLivesBar();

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
