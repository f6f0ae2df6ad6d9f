using Engine;

namespace Modules.Match3;

/// <summary>Highlights a possible move when the player has been idle. It ticks on while disabled, unless a subclass stops it.</summary>
[Single]
public class HintManager : TickBoardManager
{
    const float IdleSeconds = 5;

    /// <summary>The move to hint at, as a tutorial chooses it; null lets the match manager pick one.</summary>
    public MatchInfo? HintMatch { get; set; }

    public override float TickTime => IdleSeconds;

    public override bool TickExecute()
    {
        board.MatchManager.HighlightPossibleMatch(HintMatch, null);
        return base.TickExecute();
    }

    public void HideHint(bool isImmediately)
    {
        board.MatchManager.StopHighlightingMatch(isImmediately);
        ResetLifeTimer();
    }
}
