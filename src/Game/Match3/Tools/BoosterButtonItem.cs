using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Match3;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>The button of one tool on the level screen. It arms the tool and puts it away, or opens its shop when none is left.</summary>
public class BoosterButtonItem : Component
{
    const string InfinityCharacter = "∞";

    public InLevelBoosterType type;

    /// <summary>Shown while the tool is armed.</summary>
    public SceneObject enabledSprite = null!;

    public Image backSprite = null!;
    public Sprite? activeBackImage;
    public Sprite? inactiveBackImage;
    public Image mainSprite = null!;
    public Button boosterButton = null!;
    public Label boostersCount = null!;
    public Material? lockedIconMaterial;
    public SceneObject availableIndicator = null!;
    public SceneObject unavailableIndicator = null!;
    public UnlockSign unlockSign = null!;

    bool isLocked;

    public InLevelBoosterType Type => type;

    public Button Button => boosterButton;

    /// <summary>Whether a tutorial wants the tool used: once armed, the button doesn't put it away.</summary>
    public bool IsTutorialAction { get; set; }

    static BoostersSettingsManager Stock => BoostersSettingsManager.Instance;

    /// <summary>During a tutorial only the taught tool answers, and only to be armed: putting it away would leave no way on.</summary>
    bool IsHeldByTutorial => IsTutorialAction ? Stock.SelectedInLvlBoosterType == type : Match3LevelsManager.Host.IsTutorialProcessed;

    public void Init(bool isButtonLocked)
    {
        PrepareDestroy();
        isLocked = isButtonLocked;
        mainSprite.Sprite = Visuals.Library[type].Sprite;
        mainSprite.Material = isLocked ? lockedIconMaterial : null;
        unlockSign.Show(isLocked, Stock.InLevelBoosterSettingsData.InitialBoostersUnlockData[type]);
        boosterButton.Clicked += BoosterButton_OnClick;
        Stock.InLevelBoosterCountChanged += ShowCount;
        Stock.InLevelBoosterStateChanged += ShowArmed;
        ShowCount(type, Stock.GetInLevelBoosterCount(type));
        ShowArmed(InLevelBoosterType.None);
    }

    /// <summary>Removes the click handler and the subscriptions to the stock.</summary>
    public void PrepareDestroy()
    {
        boosterButton.Clicked -= BoosterButton_OnClick;
        BoostersSettingsManager.InstanceIfExist?.InLevelBoosterCountChanged -= ShowCount;
        BoostersSettingsManager.InstanceIfExist?.InLevelBoosterStateChanged -= ShowArmed;
    }

    void ShowCount(InLevelBoosterType tool, int count)
    {
        if (tool != type)
            return;

        var isUnlimited = Stock.IsInLevelBoosterInfinity(type);
        var isUsable = !isLocked && (count > 0 || isUnlimited);
        availableIndicator.SetActive(isUsable);
        unavailableIndicator.SetActive(!isLocked && !isUsable);
        backSprite.Sprite = isUsable ? activeBackImage : inactiveBackImage;
        boostersCount.Text = isUnlimited ? InfinityCharacter : count.ToString();
    }

    void ShowArmed(InLevelBoosterType armed) => enabledSprite.SetActive(armed == type);

    void BoosterButton_OnClick()
    {
        if (isLocked)
            boosterButton.Transform.ShakeHead();
        if (isLocked || IsHeldByTutorial || !TarvoMatch3ExternalManager.Instance.CanUseTools || Stock.TrySelectInLvlBooster(type))
            return;

        AnalyticsManager.Instance.SendInLevelBoosterWindowEvent(type);
        Stock.TrySelectInLvlBooster(InLevelBoosterType.None);
        UiManager.Instance.ShowPopup(ScenesNames.UiPopups.BuyInGameBoosterPopupScene, SceneShowType.Additive, type);
    }
}
