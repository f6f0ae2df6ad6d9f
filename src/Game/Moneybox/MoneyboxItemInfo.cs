namespace Quenlith;

/// <summary>What the moneybox says in one of its states.</summary>
public sealed record MoneyboxItemInfo(MoneyboxPopupState state, string headerText);
