namespace Quenlith;

/// <summary>How full the moneybox is.</summary>
public enum MoneyboxPopupState
{
    None = 0,
    FilledNotEnough = 1,
    FilledEnough = 2,
    FilledMax = 3,
}
