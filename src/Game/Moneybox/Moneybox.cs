using Engine;
using Modules.Saving;

namespace Quenlith;

/// <summary>A piggy bank of gems that may be emptied once it holds enough. All moneyboxes share one stored value.</summary>
public sealed class Moneybox(int capacity, int availableToBuyCapacity, string shopItemID = "") : Engine.Asset
{
    static readonly Static<Action<int>?> valueChanged = new(() => null);

    public static event Action<int> OnValueChanged
    {
        add => valueChanged.Value += value;
        remove => valueChanged.Value -= value;
    }

    public static int CurrentValue
    {
        get => CustomPlayerPrefs.GetInt(GamePreferences.MoneyboxValue);
        set
        {
            CustomPlayerPrefs.SetInt(GamePreferences.MoneyboxValue, value, false);
            valueChanged.Value?.Invoke(value);
        }
    }

    public int Capacity => capacity;

    /// <summary>The value from which it may be emptied.</summary>
    public int AvailableToBuyCapacity => availableToBuyCapacity;

    /// <summary>The store item that empties it.</summary>
    public string ShopItemID => shopItemID;

    public bool IsAvailableToBuy => CurrentValue >= availableToBuyCapacity;

    /// <summary>Empties it, however little it holds.</summary>
    public static void Open() => CurrentValue = 0;

    public void AddValue(int value) => CurrentValue = Math.Clamp(CurrentValue + value, 0, capacity);

    /// <summary>Empties it if it holds enough.</summary>
    public bool TryOpen()
    {
        if (!IsAvailableToBuy)
            return false;

        Open();
        return true;
    }
}
