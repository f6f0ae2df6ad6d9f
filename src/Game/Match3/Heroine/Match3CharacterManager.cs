using Engine;
using Modules.Match3;
using Modules.SceneObjects;
using Quenlith.Match3.Fading;
using Quenlith.Story;
using static Quenlith.Match3.Match3CharacterAnimationType;

namespace Quenlith.Match3;

/// <summary>Puts the heroine behind the table, dressed as in her story, and picks her reactions to the level.</summary>
public class Match3CharacterManager : Component
{
    const string GirlId = "Match3Girl";

    /// <summary>With so few moves left she is worried.</summary>
    const int ValueToChangeIdle = 5;

    /// <summary>So many matches of one move make her marvel.</summary>
    const int LongCombo = 5;

    /// <summary>An inactive figure.</summary>
    public Match3Character characterTemplate = null!;

    bool isFirstMatch = true;
    bool hasWon;
    int matchCombo;
    Match3Manager? match3Manager;
    Board? board;

    /// <summary>The render layers on which she can be: that of the interface, and that of the room.</summary>
    public enum Match3CharacterLayer
    {
        UI = DefaultTargetCollector.InterfaceLayer,
        Match3Background = BoardBackground.RoomLayer,
    }

    public Match3Character Character { get; private set; } = null!;

    /// <summary>What she does between her reactions. Once all goals are reached, she no longer worries about moves.</summary>
    public Match3CharacterAnimationType CurrentIdleAnimationType =>
        board!.TargetManager.AreAllTargetsDone ? WinIdle
        : match3Manager!.MovesLeft <= ValueToChangeIdle ? FiveMovesLeftIdle
        : IdleDefault;

    bool IsLit => Character.Owner.Layer == (int)Match3CharacterLayer.UI;

    protected override void OnStarted()
    {
        match3Manager = Match3Manager.Instance;
        board = match3Manager.Board!;
        Character = characterTemplate.Instantiate(Transform);
        Character.Owner.SetActive(true);
        Character.Initialize(GirlId, SaveManager.Instance.Data.MainCharacterData);
        Character.FlipX(true);
        Character.PlayAnimation(IdleDefault, isLoop: true);
        SetLayer(Match3CharacterLayer.Match3Background);

        board.MatchManager.Matched += MatchManager_Matched;
        board.BoostersManager.BoostersProcessed += BoostersManager_BoostersProcessed;
        match3Manager.TargetsUpdated += Match3Manager_TargetsUpdated;
        TargetManager.TargetsUpdated += TargetManager_TargetsUpdated;
        match3Manager.MovesLeftChanged += Match3Manager_MovesLeftChanged;
        WinSequence.Instance.OnStateChanging += WinSequence_OnStateChanging;
    }

    protected override void OnAfterFrame(float deltaTime)
    {
        if (hasWon)
            StandBehindPopups();
        else
            FollowTutorialLight();
    }

    protected override void OnDestroyed()
    {
        StopListening();
        WinSequence.InstanceIfExist?.OnStateChanging -= WinSequence_OnStateChanging;
    }

    /// <summary>Only the popup with her star lets her look over its panel.</summary>
    void StandBehindPopups() => Character.Renderer.SortingOrder =
        UiManager.Instance.ActivePopups is [.., Match3WinPopup] ? ScreenOrder.HeroineAtWin : ScreenOrder.HeroineBehindPopups;

    /// <summary>She stays lit until the tutorial's darkening has faded.</summary>
    void FollowTutorialLight()
    {
        var isDark = FadeManager.Instance.IsShown;
        if (IsLit && !isDark)
            SetLayer(Match3CharacterLayer.Match3Background);
        else if (!IsLit && isDark && Match3LevelsManager.Host.IsTutorialProcessed)
            SetLayer(Match3CharacterLayer.UI);
    }

    void StopListening()
    {
        board?.MatchManager.Matched -= MatchManager_Matched;
        board?.BoostersManager.BoostersProcessed -= BoostersManager_BoostersProcessed;
        match3Manager?.TargetsUpdated -= Match3Manager_TargetsUpdated;
        TargetManager.TargetsUpdated -= TargetManager_TargetsUpdated;
        match3Manager?.MovesLeftChanged -= Match3Manager_MovesLeftChanged;
    }

    void React(Match3CharacterAnimationType action) => Character.TryStartAnimationSequence(action, CurrentIdleAnimationType);

    void SetLayer(Match3CharacterLayer layer) => Character.Owner.SetLayerRecursively((int)layer);

    void MatchManager_Matched(MatchEventInfo match)
    {
        if (isFirstMatch)
        {
            isFirstMatch = false;
            React(FirstMatch);
            return;
        }

        if (Array.Exists(match.matchObjects, static member => member.IsBooster))
            React(BoosterActivation);
        matchCombo = (matchCombo + 1) % LongCombo;
        if (matchCombo == 0)
            React(Match5);
    }

    void BoostersManager_BoostersProcessed(Cell target, Cell source) => React(BoosterActivation);

    void Match3Manager_TargetsUpdated(ITarget target)
    {
        if (Array.Exists(board!.TargetManager.LevelProgress, static goal => goal.IsTargetDone))
            Character.TryStartAnimationSequence(TargetDone, WinIdle);
    }

    /// <summary>Layers and other things that no cell holds count here: with the last one she stops worrying.</summary>
    void TargetManager_TargetsUpdated(ITarget target, int? count)
    {
        if (board!.TargetManager.AreAllTargetsDone)
            Character.TryStartAnimationSequence(TargetDone, WinIdle);
    }

    void Match3Manager_MovesLeftChanged(int movesLeft, bool isIncrease)
    {
        matchCombo = 0;
        if (movesLeft == ValueToChangeIdle && !isIncrease && !board!.TargetManager.AreAllTargetsDone)
            Character.TryStartAnimationSequence(FiveMovesLeft, FiveMovesLeftIdle);
    }

    void WinSequence_OnStateChanging(SequenceState state, Match3Manager session)
    {
        if (state != SequenceState.Win)
            return;

        hasWon = true;
        StopListening();
        SetLayer(Match3CharacterLayer.UI);
        Character.Renderer.SortingLayerName = ScreenOrder.Layer;
        StandBehindPopups();
        Character.TryStartAnimationSequence(Win, WinIdle);
    }
}
