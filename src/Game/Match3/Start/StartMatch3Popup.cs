/*
 * Fills the popup from the current level and adapts it to its opener, which arrives as the
 * settings object. Initialize sets the goals, number, button text and pause, and asks for the
 * booster tutorial once the popup is shown. That tutorial gets the popup itself, whose BlockIn and
 * BlockOut raise and remove the covers. Both ways of closing set IsClosed, while starting the
 * level leaves it false.
 */
using Engine;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;
using Quenlith.Kit;
using Quenlith.Story;
using Quenlith.Tutorial;

namespace Quenlith.Match3;

/// <summary>Offers the player's current level with its goals. What it says, and whether it pauses, depends on who opened it.</summary>
public class StartMatch3Popup : BasePopup, IClosable, ITutorialBlockable
{
    const string PlayLabelKey = "ui.startmatch3.play";
    const string RetryLabelKey = "ui.startmatch3.retry";

    /// <summary>Its "%" is replaced by the level's number.</summary>
    public Label levelText = null!;

    public UiTargets targets = null!;
    public Button startLevelButton = null!;
    public string? startLevelButtonSfxPath;
    public LocalizedLabel buttonLabelLocalize = null!;

    /// <summary>Darkens the popup for a tutorial.</summary>
    public TweenComponent fadeTween = null!;

    public SceneObject tutorialBlocker = null!;
    public float fadeInTime = 0.2f;
    public float fadeOutTime = 0.2f;

    /// <summary>Whether the player closed it instead of starting the level.</summary>
    public bool IsClosed { get; private set; }

    /// <summary>The settings are whoever opened it.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        this.uiControlCallbacksInfo.afterShowCallback += _ =>
            UiTutorialManager.Instance.TryTutorialRequest(TutorialKeys.InitialBoostersSequenceTutorialKey, Owner, this);
        // Without level data the goals are an empty list.
        targets.Init(TarvoMatch3ExternalManager.GetNonEditorLevelData()?.Targets ?? []);
        levelText.FillIn(StatisticsManager.GetLevelNumber());
        buttonLabelLocalize.Term = settings is Match3GameScreen ? RetryLabelKey : PlayLabelKey;
        // Any other opener, null included, leaves the game running.
        if (settings is BottomBar or BaseStory or EnoughStarsPopup)
            PauseGameWhileOpen();
    }

    /// <summary>
    /// The flag is set before Quit, so whatever reacts to the closing already reads it as true.
    /// </summary>
    public void Close(bool immediately)
    {
        IsClosed = true;
        Quit(immediately);
    }

    /// <summary>
    /// The popup must have a close button, as null isn't checked.
    /// </summary>
    public void HideCloseButton() => closeButton!.Owner.SetActive(false);

    /// <summary>
    /// The shade is activated before its tween plays, because it starts out inactive. The blocker
    /// that catches touches is raised only on request.
    /// </summary>
    public void BlockIn(bool isFadeNeeded, bool isBlockerNeeded)
    {
        fadeTween.Owner.SetActive(true);
        fadeTween.Duration = fadeInTime;
        fadeTween.Tween?.Play();
        if (isBlockerNeeded)
            tutorialBlocker.SetActive(true);
    }

    public void BlockOut(bool isFadeNeeded, bool isBlockerNeeded)
    {
        tutorialBlocker.SetActive(false);
        fadeTween.Duration = fadeOutTime;
        fadeTween.Tween?.PlayBackwards();
        fadeTween.Owner.SetActive(false);
    }

    /// <summary>
    /// Paired with OnDisabled, so that showing the popup again doesn't attach the handler twice.
    /// </summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        startLevelButton.Clicked += StartLevelButton_OnClick;
    }

    protected override void OnDisabled()
    {
        startLevelButton.Clicked -= StartLevelButton_OnClick;
        base.OnDisabled();
    }

    protected override void CloseButton_OnClick()
    {
        IsClosed = true;
        base.CloseButton_OnClick();
    }

    void StartLevelButton_OnClick()
    {
        AudioManager.PlayIfNamed(startLevelButtonSfxPath);
        GameManager.Instance.UnsubscribeMatch3();
        GameManager.Instance.StartMatch3();
    }
}
