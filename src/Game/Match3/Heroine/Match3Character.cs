using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Story;

namespace Quenlith.Match3;

/// <summary>The heroine beside the board: plays one reaction at a time, and an idle after it.</summary>
public class Match3Character : BaseCharacter
{
    public CharacterGender gender = CharacterGender.Female;

    /// <summary>The shares of the screen that she may fill.</summary>
    public float xBoundRelativePosition = 0.5f;
    public float yBoundRelativePosition = 0.5f;

    /// <summary>Where her feet stand, in fractions of the screen from its lower left.</summary>
    public float xRelativePosition = 0.5f;
    public float yRelativePosition = 0.5f;

    readonly List<AnimationCallback> endAnimationActions = [];
    bool canStartAnimation = true;

    /// <summary>The last reaction that was started.</summary>
    public Match3CharacterAnimationType CurrentType { get; private set; }

    static Match3CharacterSettings CharacterSettings => Match3CharacterSettings.match3CharacterSettings;

    /// <summary>Dresses her from the data if that has skin parts and her gender, else in a random look of the settings.</summary>
    public override void Initialize(string characterId, CharacterData? data)
    {
        base.Initialize(characterId, data);
        InitializeSkeleton();
        if (data is { SkinParts.Count: > 0 } && data.gender == gender)
            Dress(data);
        else if (CharacterSettings.GetSkinDataByGender(gender) is { Count: > 0 } looks)
            Dress(looks[Chance.Range(0, looks.Count)]);
        CharacterSkeletonAnimation.BonesUpdated += TakePlace;
    }

    public void InitializeSkeleton()
    {
        CharacterSkeletonAnimation.Data = CharacterSettings.getSkeletonDataAssetByGender(gender);
        CharacterSkeletonAnimation.Tracks.MixDuration = CharacterFigure.MixDuration;
        CharacterSkeletonAnimation.Completed -= AnimationCompleted;
        CharacterSkeletonAnimation.Completed += AnimationCompleted;
        Renderer.SortingOrder = ScreenOrder.Heroine;
    }

    public override void FlipX(bool isNeedFlip) => CharacterSkeletonAnimation.Skeleton.ScaleX = isNeedFlip ? -1 : 1;

    public void PlayAnimation(Match3CharacterAnimationType animationType, bool isLoop) => Play(PickName(animationType), isLoop);

    public void AddEndAnimationAction(Match3CharacterAnimationType animationType, Action callback) => WhenEnded(PickName(animationType), callback);

    /// <summary>While a reaction plays, only that to a reached goal or the win takes its place.</summary>
    public void TryStartAnimationSequence(Match3CharacterAnimationType actionAnimationType, Match3CharacterAnimationType idleAnimationType)
    {
        if (!canStartAnimation && actionAnimationType is not (Match3CharacterAnimationType.Win or Match3CharacterAnimationType.TargetDone))
            return;

        canStartAnimation = false;
        CurrentType = actionAnimationType;
        var name = PickName(actionAnimationType);
        Play(name, isLoop: false);
        WhenEnded(name, () =>
        {
            canStartAnimation = true;
            PlayAnimation(idleAnimationType, isLoop: true);
        });
    }

    /// <summary>Makes her as large as fits into her share of the screen.</summary>
    public void ScaleGirl()
    {
        var room = Screen.SafeArea.Size * new Vector2(xBoundRelativePosition, yBoundRelativePosition);
        var fit = room / Renderer.Bounds.Size * Transform.LocalScale.AsVector2();
        Transform.LocalScale = new Vector3(new Vector2(Math.Min(fit.X, fit.Y)), 1);
    }

    protected override void OnDisabled()
    {
        endAnimationActions.Clear();
        canStartAnimation = true;
        base.OnDisabled();
    }

    string PickName(Match3CharacterAnimationType type) =>
        CharacterSettings.GetAnimationsByGender(gender).First(entry => entry.match3CharacterAnimationType == type).GetAnimation();

    void Play(string name, bool isLoop)
    {
        if (name.Length > 0)
            CharacterSkeletonAnimation.Tracks.Play(0, name, isLoop);
    }

    void WhenEnded(string name, Action callback)
    {
        if (name.Length == 0)
            callback();
        else
            endAnimationActions.Add(new AnimationCallback(name, callback));
    }

    void AnimationCompleted(Track track)
    {
        if (endAnimationActions.Count > 0)
            RunEndActions(track.Name);
    }

    void RunEndActions(string animationName)
    {
        var due = endAnimationActions.FindAll(waiting => waiting.AnimationName == animationName);
        endAnimationActions.RemoveAll(due.Contains);
        due.ForEach(waiting => waiting.Action());
    }

    void TakePlace()
    {
        CharacterSkeletonAnimation.BonesUpdated -= TakePlace;
        ScaleGirl();
        var feet = Screen.SafeArea.At(new Vector2(xRelativePosition, yRelativePosition));
        Transform.Position = UiManager.ScreenToWorldPoint(new Vector3(feet, 0)) with { Z = Transform.Position.Z };
    }

    sealed record AnimationCallback(string AnimationName, Action Action);
}
