namespace Quenlith;

/// <summary>Staggers the show and hide of a shop's cells with those of their popup.</summary>
public static class CellCascade
{
    const float DelayStep = 0.05f;
    const float ShorteningStep = 0.04f;

    /// <summary>The turns count from 0: a later turn starts later and moves faster.</summary>
    public static void AddCascading(this UiControl popup, UiControl cell, int showTurn, int hideTurn)
    {
        popup.AddShowTweens(Postpone(cell.ShowTweensData, showTurn));
        popup.AddHideTweens(Postpone(cell.HideTweensData, hideTurn));
    }

    static List<UiControl.TweenData> Postpone(List<UiControl.TweenData> tweens, int turn)
    {
        foreach (var entry in tweens)
        {
            entry.tween!.Delay = turn * DelayStep;
            entry.tween.Duration = Math.Max(0, entry.tween.Duration - turn * ShorteningStep);
        }

        return tweens;
    }
}
