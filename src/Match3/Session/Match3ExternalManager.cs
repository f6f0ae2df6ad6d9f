using System.Numerics;
using Engine;
using Engine.Sound;
using Modules.Match3.Animations;
using Modules.Match3.Data;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>
/// The game as the match-3 module sees it. The game derives its host from this class and must supply the eight tween providers,
/// <see cref="LevelData"/> and <see cref="BoardInitialiseFinish"/>. The host outlives the match-3 scene.
/// </summary>
public class Match3ExternalManager : Component
{
    /// <summary>Raised when the match-3 scene is about to be unloaded.</summary>
    public event Action? OnScenePreUnload;

    /// <summary>Raised when the match-3 scene is being unloaded.</summary>
    public event Action? OnSceneUnloading;

    /// <summary>The branch of levels in play, one of those that the levels library names.</summary>
    public virtual string? ActiveBranch { get; set; }

    /// <summary>The running level.</summary>
    public virtual LevelData? LevelData => null;

    /// <summary>False skips the reshuffle check and the change of level part at the end of a turn.</summary>
    public virtual bool IsTurnEndActionsAvailable => true;

    /// <summary>While true, the board does not switch matching on.</summary>
    public virtual bool IsTutorialProcessed => false;

    /// <summary>Screen pixels that the game's panel covers on the left; the board is fitted between the four panels.</summary>
    public virtual float LeftPanelWidth => 0;

    public virtual float RightPanelWidth => 0;

    public virtual float UpPanelHeight => 0;

    public virtual float BottomPanelHeight => 0;

    public virtual Transform? Match3MenuScreenMovesLeftTransform => null;

    public virtual IObjectTapTween? ObjectTapTween => throw NotSupplied(nameof(ObjectTapTween));

    public virtual IObjectFallBounceTween? ObjectFallBounceTween => throw NotSupplied(nameof(ObjectFallBounceTween));

    public virtual IObjectBounceTween? ObjectBounceTween => throw NotSupplied(nameof(ObjectBounceTween));

    public virtual IObjectSwapTween? ObjectSwapTween => throw NotSupplied(nameof(ObjectSwapTween));

    public virtual IDestroyingObjectTween? ObjectDestroyingObjectTween => throw NotSupplied(nameof(ObjectDestroyingObjectTween));

    public virtual IFlyToUiObjectTween? FlyToUiObjectTween => throw NotSupplied(nameof(FlyToUiObjectTween));

    public virtual IFlyOverScreenTween? FlyOverScreenTween => throw NotSupplied(nameof(FlyOverScreenTween));

    public virtual IColorBallEndTween? ColorBallEndTween => throw NotSupplied(nameof(ColorBallEndTween));

    /// <summary>Loads the match-3 scene and then hands the level to <see cref="Match3Manager.LoadLevel"/>.</summary>
    public virtual void StartLevel(LevelData level, int seed) { }

    /// <summary>Called when the match-3 scene has started.</summary>
    public virtual void InitializeMatch3Manager() { }

    /// <summary>Called before the board slides in from below the screen.</summary>
    public virtual void DisableBoardObjectsVisual(Board board) { }

    /// <summary>Returns the action to call at every step of the board's slide-in.</summary>
    public virtual Action UpdateTweenMethod(Board board) => static () => { };

    /// <summary>Called when the board is in position; the host calls back when its introduction of the level is over.</summary>
    public virtual void BoardInitialiseFinish(Action callback) { }

    /// <summary>Called right after <see cref="BoardInitialiseFinish"/>.</summary>
    public virtual void BoardInitialize(Board board) { }

    /// <summary>Called before a match deals its damage, or when a swap has set off boosters.</summary>
    public virtual void ProcessMatch() { }

    /// <summary>Called when the player has spent a move.</summary>
    public virtual void TurnStartProcessing() { }

    /// <summary>Called when all falling has stopped.</summary>
    public virtual void FallEndProcessing(bool isNothingMatcing) { }

    /// <summary>Called when a turn is over, twice for a player's turn; the host re-enables input if the level goes on.</summary>
    public virtual void TurnEndProcessing() { }

    /// <summary>Called when the level is won; the host runs its end-of-level sequence.</summary>
    public virtual void CheckLevelEndAction(bool isOutOfMoves, LevelData levelData) { }

    public virtual void ResetState() { }

    public virtual void ProcessEscapeButtonPress() { }

    public virtual int GetReward() => 0;

    public virtual void BuyItemById(string itemId) { }

    /// <summary>Enables the board's touch input. The last call wins, regardless of sender.</summary>
    public virtual void InputEnable(Component sender) { }

    /// <summary>Disables the board's touch input. The last call wins, regardless of sender.</summary>
    public virtual void InputDisable(Component sender) { }

    public virtual Vector3 ScreenToWorldPoint(Vector3 position) => Vector3.Zero;

    /// <summary>The goal slot to which a collected thing flies.</summary>
    public virtual Transform? TargetBlockTransform(ITarget target) => null;

    /// <summary>Called when the camera has arrived at another level part.</summary>
    public virtual void SaveCameraPosition() { }

    public virtual void ShakeCamera(ShakeSettings shakeSettings) { }

    public virtual void StopShakeCamera() { }

    /// <summary>Plays a tool over the cell; <paramref name="action"/> runs when it strikes, the other when it is done.</summary>
    public virtual void ProcessInLevelBooster(
        Cell cell, Board board, InLevelBoosterType type, Action<InLevelBoosterType>? action, Action? completeAction = null)
    {
        action?.Invoke(type);
        completeAction?.Invoke();
    }

    public virtual void TryRunTutorials() { }

    /// <summary>Completes any running tutorial, because the level is over or its scene is being unloaded.</summary>
    public virtual void ForcePass() { }

    /// <summary>The clip for an action of an object, protection, booster, in-level booster or wall type.</summary>
    public virtual SoundClip? GetAudioClip(Enum settingsType, SoundsLibrary.ActionType actionType) => null;

    /// <summary>Plays the clip for an action of an object, protection, booster, in-level booster or wall type.</summary>
    public virtual void PlayAudioClip(Enum settingsType, SoundsLibrary.ActionType actionType, bool fade = false) { }

    public virtual void PlayAudioClip(SoundsLibrary.SfxType sfxType, bool fade = false) { }

    public virtual void PlayAudioClip(SoundClip? audioClip, bool fade = false) { }

    public virtual void PlayMusic(SoundClip? audioClip) { }

    public virtual void StopMusic() { }

    public virtual void PreparePlayEditor() { }

    public virtual void PrepareLoadEditor() { }

    public virtual void PlayEditor(SceneObject levelEditor, LevelData level, int levelNum) { }

    /// <summary>The direction of a toy rocket whose data names none.</summary>
    public virtual Direction GetEditorToyRocketDirection() => Direction.None;

    public void SendScenePreUnloadEvent() => OnScenePreUnload?.Invoke();

    public void GameManager_OnScenePreUnload() => SendScenePreUnloadEvent();

    public void SendSceneUnloadingEvent() => OnSceneUnloading?.Invoke();

    NotImplementedException NotSupplied(string provider) => new($"{GetType().Name} must override {provider}.");
}
