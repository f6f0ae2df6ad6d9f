using Engine;
using Modules.Logging;
using Modules.Match3;
using Modules.Saving;
using Modules.Singletons;
using Quenlith.Story;

namespace Quenlith;

/// <summary>Keeps what the player owns and has reached: stars, gems, levels, lives, and some notes on the present play.</summary>
public partial class StatisticsManager : SingletonComponent<StatisticsManager>, IInitializable
{
    static readonly Static<Action<int>?> softCurrencyCountChanged = new(() => null);
    static readonly Static<Action<int>?> hardCurrencyCountChanged = new(() => null);

    /// <summary>Raised with the stars that the player has now.</summary>
    public static event Action<int> OnSoftCurrencyCountChanged
    {
        add => softCurrencyCountChanged.Value += value;
        remove => softCurrencyCountChanged.Value -= value;
    }

    /// <summary>Raised with the gems that the player has now.</summary>
    public static event Action<int> OnHardCurrencyCountChanged
    {
        add => hardCurrencyCountChanged.Value += value;
        remove => hardCurrencyCountChanged.Value -= value;
    }

    /// <summary>The stars.</summary>
    public int SoftCurrency
    {
        get => CustomPlayerPrefs.GetInt(GamePreferences.SoftCurrencyCount, GameSettings.Instance.DefaultSoftCurrency);
        private set
        {
            CustomPlayerPrefs.SetInt(GamePreferences.SoftCurrencyCount, value, false);
            softCurrencyCountChanged.Value?.Invoke(value);
        }
    }

    /// <summary>The gems.</summary>
    public int HardCurrency
    {
        get => CustomPlayerPrefs.GetInt(GamePreferences.HardCurrencyCount, GameSettings.Instance.DefaultHardCurrency);
        private set
        {
            var gain = value - HardCurrency;
            if (gain < 0)
                CurrentLevelHardSpend -= gain;
            else
                LastHardCurrencyReward = gain;
            CustomPlayerPrefs.SetInt(GamePreferences.HardCurrencyCount, value, false);
            hardCurrencyCountChanged.Value?.Invoke(value);
        }
    }

    /// <summary>Stars that were won and haven't flown to the player's others yet.</summary>
    public int RememberStarsWin
    {
        get => CustomPlayerPrefs.GetInt(GamePreferences.RememberStarsWin);
        set => CustomPlayerPrefs.SetInt(GamePreferences.RememberStarsWin, value, false);
    }

    /// <summary>The gems that came last.</summary>
    public int LastHardCurrencyReward { get; set; }

    /// <summary>Gems spent since the present level began.</summary>
    public int CurrentLevelHardSpend { get; set; }

    /// <summary>States of the story that were seen since the last answer.</summary>
    public int MaxSeenStateCount { get; set; }

    /// <summary>Those of them that were skipped.</summary>
    public int SkipStateCount { get; set; }

    /// <summary>The price in stars that the player wanted to pay and couldn't.</summary>
    public int RememberStarsChoice { get; set; }

    /// <summary>The stars owned and those just won together reach that price.</summary>
    public bool CanPayRememberedChoice => RememberStarsChoice <= SoftCurrency + RememberStarsWin;

    /// <summary>Pays out the stars that had no time to arrive before the game was closed.</summary>
    public void Initialize() => CreditWonStars();

    /// <summary>Moves won stars into the balance.</summary>
    public void CreditWonStars(int most = int.MaxValue)
    {
        var stars = Math.Min(RememberStarsWin, most);
        RememberStarsWin -= stars;
        AddSoftCurrency(stars);
    }

    public void AddSoftCurrency(int value)
    {
        if (IsAmount(value, "Added soft"))
            SoftCurrency += value;
    }

    /// <summary>Doesn't ask whether there are so many.</summary>
    public void DecreaseSoftCurrency(int value)
    {
        if (IsAmount(value, "Decreased soft"))
            SoftCurrency -= value;
    }

    public void AddHardCurrency(int value)
    {
        if (IsAmount(value, "Added hard"))
            HardCurrency += value;
    }

    /// <summary>Doesn't ask whether there are so many.</summary>
    public void DecreaseHardCurrency(int value)
    {
        if (IsAmount(value, "Decreased hard"))
            HardCurrency -= value;
    }

    /// <summary>Takes the stars if there are enough of them; else nothing changes.</summary>
    public bool SubtractStars(int starsCount)
    {
        if (SoftCurrency < starsCount)
            return false;

        SoftCurrency -= starsCount;
        return true;
    }

    /// <summary>Whether the player can pay for the pack: with gems if that is its currency, else with stars.</summary>
    public bool IsEnoughCoins(ProductEntities pack) => (pack.CurrencyType == ProductCurrencyType.Hard ? HardCurrency : SoftCurrency) >= pack.Cost;

    public ProductEntities? GetInitialBoostersPack(InitialBoosterType boosterType) =>
        BoostersSettingsManager.Instance.InitialBoostersSettingsData.InitialBoostersPacks[boosterType] as ProductEntities;

    public ProductEntities? GetInLevelBoostersPack(ProductsPacksType packsType, InLevelBoosterType boosterType) =>
        BoostersSettingsManager.Instance.InLevelBoosterSettingsData.InitialBoostersPack(packsType)[boosterType] as ProductEntities;

    public bool GetShopEntitiesBought(ShopItem item) => CustomPlayerPrefs.GetBool(item.BundleShopItemID);

    public void SetShopEntitiesBought(ShopItem item, bool value) => CustomPlayerPrefs.SetBool(item.BundleShopItemID, value, false);

    protected override void OnEnabled() => BaseStoryGameplayAreaController.OnAnswerChoose += SubtractStars;

    protected override void OnDisabled() => BaseStoryGameplayAreaController.OnAnswerChoose -= SubtractStars;

    static bool IsAmount(int value, string change)
    {
        if (value < 0)
            CustomDebug.LogWarning($"{change} currency must have positive value!");
        return value > 0;
    }
}
