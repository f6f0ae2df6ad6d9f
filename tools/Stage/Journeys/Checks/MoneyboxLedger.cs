using Quenlith;

namespace Stage.Journeys;

/// <summary>Checks that each win fills the moneybox once, and that only its sale empties it.</summary>
sealed class MoneyboxLedger
{
    int gems;

    internal void Audit(bool isWon, int levelsWon, bool isSold)
    {
        var manager = MoneyboxManager.Instance;
        var isFilled = isWon && levelsWon >= manager.openLevel;
        if (isSold)
            gems = 0;
        var least = Math.Min(gems + (isFilled ? manager.minValueRange.startValue : 0), manager.MoneyboxCapacity);
        var most = Math.Min(gems + (isFilled ? manager.maxValueRange.endValue : 0), manager.MoneyboxCapacity);
        if (Progress.Moneybox < least || Progress.Moneybox > most)
            throw new ScriptException($"the moneybox holds {Progress.Moneybox} gems in place of {least} to {most}.");

        gems = Progress.Moneybox;
    }
}
