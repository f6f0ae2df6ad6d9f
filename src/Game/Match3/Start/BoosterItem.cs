/*
 * Ties one slot of the start popup to the stock's data for one booster type. Initialize has to run
 * first: it fetches the data, subscribes to its changes and attaches the button's handlers. From
 * then on the data holds the choice and the state, and UpdateView redraws the whole slot from them
 * after a click or a change. OnDisabled ends the subscriptions to the data.
 */
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Match3;
using Modules.Strings;
using Quenlith.Kit;
using Quenlith.Tutorial;

namespace Quenlith.Match3;

/// <summary>The slot of one start booster. A press chooses it for the next level, or opens its offer when none is left.</summary>
public class BoosterItem : Component
{
    const string InfinityCharacter = "∞";
    const string FirstTutorialPart = "initial_booster_";
    const string ClickSound = "ButtonClik3";

    public Label countText = null!;
    public Button selectBoosterButton = null!;
    public Image iconImage = null!;
    public Material? lockMaterial;
    public Image statusImage = null!;
    public Image shadowImage = null!;
    public Color shadowImageUnSelectedColor;
    public Color shadowImageSelectedColor;
    public Image selectorImage = null!;
    public Sprite? selectSelectorSprite;
    public Sprite? unselectSelectorSprite;
    public Sprite? lockedSelectorSprite;
    public Sprite? addSprite;
    public Sprite? counterSprite;
    public Sprite? selectedSprite;
    public UnlockSign unlockSign = null!;

    /// <summary>Shows what is left of a free period, which is too long a text for the count's badge.</summary>
    public Image timerTag = null!;
    public Label timerText = null!;

    InitialBoosterData? initialBoosterData;

    /// <summary>
    /// Null until Initialize has run, so the members that read it mustn't be used earlier.
    /// </summary>
    public InitialBoosterData InitialBoosterData => initialBoosterData!;

    public Button Button => selectBoosterButton;

    public Transform? TutorialHintRoot { get; set; }

    public string TutorialName => FirstTutorialPart + InitialBoosterData.BoosterType;

    public string SequenceName => TutorialKeys.InitialBoostersSequenceTutorialKey;

    /// <summary>
    /// In the level editor the slot reports Default whatever the stock says, so there it is never
    /// locked, empty or free, and a press just toggles the choice.
    /// </summary>
    public InitialBoosterState BoosterDataState => LevelEditorProxy.DoesLevelEditorExist ? InitialBoosterState.Default : InitialBoosterData.State;

    static BoostersSettingsManager Stock => BoostersSettingsManager.Instance;

    public void Initialize(InitialBoosterType type, Transform parent, Transform hintRoot)
    {
        Owner.Name = type.ToString();
        TutorialHintRoot = hintRoot;
        initialBoosterData = Stock.GetInitialBoosterData(type);
        initialBoosterData.StateChanged += UpdateView;
        initialBoosterData.InfinityModeTimeLeftChanged += ShowTimeLeft;
        selectBoosterButton.Clicked += SelectBoosterButton_OnClick;
        selectBoosterButton.Refused += SelectBoosterButton_OnRefused;
        iconImage.Sprite = BoosterIcons.Of(type);
        Transform.SetParent(parent, false);

        var isNew = Stock.IsInitialBoosterUnlockOnLevel(type);
        // While the booster's tutorial is still to come, the booster isn't given yet; once the
        // tutorial is complete, it is chosen at once.
        var awaitsTutorial = isNew && !UiTutorialManager.Instance.IsSequenceTutorialComplete(SequenceName, TutorialName);
        // Comes after the handlers are attached, since GiveForFree strips the button's listeners,
        // and before UpdateView, which then draws the slot as chosen.
        if (isNew && !awaitsTutorial)
            GiveForFree();
        UpdateView();
        // Has to follow UpdateView, which switches the badge on for any booster that isn't locked.
        if (awaitsTutorial)
            statusImage.Owner.SetActive(false);
    }

    /// <summary>
    /// The null checks cover a slot that is disabled before Initialize has given it any data.
    /// </summary>
    protected override void OnDisabled()
    {
        initialBoosterData?.StateChanged -= UpdateView;
        initialBoosterData?.InfinityModeTimeLeftChanged -= ShowTimeLeft;
    }

    /// <summary>On the level that unlocks it, the booster is always taken along.</summary>
    void GiveForFree()
    {
        InitialBoosterData.IsSelected = true;
        selectBoosterButton.RemoveAllListeners();
        selectBoosterButton.Style = null;
    }

    void UpdateView()
    {
        var isLocked = BoosterDataState == InitialBoosterState.Locked;
        var isFree = BoosterDataState == InitialBoosterState.Infinity;
        // A free period counts as taken even if the player has chosen nothing.
        var isTaken = InitialBoosterData.IsSelected || isFree;
        // This can only switch the button off: a locked slot stops being interactable, and any
        // other keeps the value it had.
        selectBoosterButton.IsInteractable &= !isLocked;
        iconImage.Material = isLocked ? lockMaterial : null;
        unlockSign.Show(isLocked, Stock.InitialBoostersSettingsData.InitialBoostersUnlockData[InitialBoosterData.BoosterType]);
        selectorImage.Sprite = isLocked ? lockedSelectorSprite : isTaken ? selectSelectorSprite : unselectSelectorSprite;
        shadowImage.Color = isTaken ? shadowImageSelectedColor : shadowImageUnSelectedColor;
        timerTag.Owner.SetActive(isFree);
        ShowTimeLeft(InitialBoosterData.InfinityModeTimeLeft);
        statusImage.Owner.SetActive(!isLocked);
        ShowStatus();
    }

    /// <summary>
    /// The order of the cases matters. A free period shows the infinity sign even when the booster
    /// is selected, and a selected booster shows its mark instead of a number. With 3 left and
    /// nothing chosen the badge reads "3"; after a press the text is empty. Locked falls to the
    /// last case, but UpdateView hides the badge then.
    /// </summary>
    void ShowStatus() => (statusImage.Sprite, countText.Text) = BoosterDataState switch
    {
        InitialBoosterState.Infinity => (counterSprite, InfinityCharacter),
        _ when InitialBoosterData.IsSelected => (selectedSprite, ""),
        InitialBoosterState.Empty => (addSprite, ""),
        _ => (counterSprite, InitialBoosterData.Count.ToString()),
    };

    /// <summary>
    /// Outside a free period the old text stays, unseen because UpdateView hides its tag.
    /// </summary>
    void ShowTimeLeft(TimeSpan timeLeft)
    {
        if (BoosterDataState == InitialBoosterState.Infinity)
            timerText.Text = timeLeft.ToShortTimeString();
    }

    void SelectBoosterButton_OnRefused()
    {
        if (BoosterDataState == InitialBoosterState.Locked)
            selectBoosterButton.Transform.ShakeHead();
    }

    /// <summary>
    /// Empty opens the purchase popup for this type, and Default flips the choice. In a free period
    /// a press changes nothing, as the booster is taken anyway.
    /// </summary>
    void SelectBoosterButton_OnClick()
    {
        AudioManager.PlayIfNamed(ClickSound);
        if (BoosterDataState == InitialBoosterState.Empty)
            UiManager.Instance.ShowPopup(ScenesNames.UiPopups.BuyBoosterPopupScene, SceneShowType.Additive, InitialBoosterData.BoosterType);
        else if (BoosterDataState == InitialBoosterState.Default)
            InitialBoosterData.IsSelected = !InitialBoosterData.IsSelected;
        UpdateView();
    }
}
