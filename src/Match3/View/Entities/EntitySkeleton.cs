using Engine;
using Engine.Animation;
using Engine.Formats;

namespace Modules.Match3;

/// <summary>The skeleton of a <see cref="VisualComponent"/>: what it plays, its skin and bones, and the actions that wait for it.</summary>
sealed class EntitySkeleton(VisualComponent visual)
{
    const int MainTrack = 0;
    const int AdditionalTrack = 1;
    const float DropSeconds = 0.5f;

    readonly List<AnimationAction> endAnimationActions = [];
    Dictionary<AnimationType, string>? currentAnimations;
    SkeletonData? currentSkeletonData;
    Action? tileAnimationCallback;
    bool isSubscribed;

    /// <summary>Whether the look has a skeleton and animations for the entity's health.</summary>
    internal bool CanAnimate => currentAnimations is { Count: > 0 } && currentSkeletonData is not null;

    SkeletonAnimator Animator => visual.MainAnimation;

    /// <summary>Chooses the skeleton when the entity is initialised. It stays the same while the health changes.</summary>
    internal void Begin(bool isAnimated, bool keepsEndActions)
    {
        currentAnimations = isAnimated ? visual.Look.GetAnimations(visual.Entity.Health) : null;
        currentSkeletonData = isAnimated ? visual.Look.GetSkeletonData(visual.Entity.Health) : null;
        tileAnimationCallback = null;
        Animator.Find<SkeletonBones>()?.Remove();
        if (!keepsEndActions)
            endAnimationActions.Clear();
        if (!CanAnimate)
            Animator.Data = null;
    }

    internal void Refresh(bool reinit)
    {
        currentAnimations = visual.Look.GetAnimations(visual.Entity.Health);
        if (reinit || Animator.Data is null)
        {
            Reset();
            if (visual.Entity.Color != ObjectColor.None)
                SetSkin(visual.Entity.Color);
        }

        if (visual.Look.SpawnFullSkeleton)
            SpawnBones();
    }

    internal void Reset()
    {
        Animator.Find<SkeletonBones>()?.Remove();
        if (currentSkeletonData is null)
            return;

        Animator.Data = currentSkeletonData;
        if (isSubscribed)
            return;
        isSubscribed = true;
        Animator.Completed += OnCompleted;
        Animator.EventRaised += OnEventRaised;
    }

    internal void SetSkin(ObjectColor color)
    {
        Animator.Skeleton.SetSkin(SkinNameOf(color));
        Animator.Apply();
    }

    internal string SkinNameOf(ObjectColor color)
    {
        var data = Animator.Skeleton.Data;
        if (data.FindSkin(ColorModule.GetColorString(color)) is { } skin)
            return skin.Name;
        Log.Warning($"Cant find skin \"{color}\" in animation: {data.Name}");
        return data.Skins[0].Name;
    }

    internal BoneFollower? FindBone(string name) => SpawnBones().FindFollower(name);

    /// <summary>The animation that the look maps to a type; null also while the entity is not drawn by its skeleton.</summary>
    internal string? NameOf(AnimationType type) =>
        visual.CurrentVisualType == VisualType.Animation ? currentAnimations?.GetValueOrDefault(type) : null;

    internal float DurationOf(AnimationType type) => NameOf(type) is { } name ? Animator.Data?.FindAnimation(name)?.Duration ?? 0 : 0;

    internal bool IsPlaying(AnimationType type, bool additional) =>
        NameOf(type) is { } name && Animator.Tracks.Current(TrackOf(additional))?.Name == name;

    internal bool Play(AnimationType type, bool isLoop, bool additional = false, bool dropAfterEnd = false)
    {
        if (NameOf(type) is not { } name)
            return false;
        if (dropAfterEnd && isLoop)
            throw new NotImplementedException("VisualComponent: Trying to drop looped animation!");

        var track = TrackOf(additional);
        var mayContinue = type != AnimationType.Hit || visual.Entity.Health < 2;
        Start(track, name, isLoop, mayContinue);
        if (dropAfterEnd)
            Animator.Tracks.QueueRest(track, DropSeconds);
        return true;
    }

    internal void Queue(AnimationType type, bool isLoop)
    {
        if (NameOf(type) is { } name)
            Animator.Tracks.Queue(MainTrack, name, isLoop);
    }

    /// <summary>Plays one animation once and then loops another; false when the first is missing.</summary>
    internal bool PlayThen(AnimationType once, AnimationType loop)
    {
        if (!Play(once, isLoop: false))
            return false;
        Queue(loop, isLoop: true);
        return true;
    }

    /// <summary>
    /// Like <see cref="PlayThen"/>, for a fall. It never interrupts an animation that actions wait for: they would wait forever.
    /// </summary>
    internal bool PlayFall(AnimationType once, AnimationType loop)
    {
        if (NameOf(once) is null || !IsAwaited(Animator.AnimationName))
            return PlayThen(once, loop);
        Queue(AnimationType.Idle, isLoop: true);
        return true;
    }

    internal bool WhenEnded(AnimationType type, Action action)
    {
        if (NameOf(type) is not { } name)
        {
            action();
            return false;
        }

        endAnimationActions.Add(new AnimationAction(name, action));
        return true;
    }

    internal void PlayTileCreation(TilemapDescription description, Action? whenDone)
    {
        visual.Owner.SetActive(true);
        Animator.Owner.SetActive(true);
        currentSkeletonData = description.tileSkeletonData;
        Reset();
        Animator.Tracks.Play(MainTrack, description.tileCreationAnimation, loops: false);
        tileAnimationCallback = whenDone;
    }

    static int TrackOf(bool additional) => additional ? AdditionalTrack : MainTrack;

    /// <summary>An animation that has ended starts again even where it may continue, as it would never report another end.</summary>
    void Start(int track, string name, bool isLoop, bool mayContinue)
    {
        var current = Animator.Tracks.Current(track);
        if (mayContinue && current?.Name == name && current.Loops == isLoop && (isLoop || !current.IsComplete))
            return;
        if (current is not null)
            RunEndActions(name);
        Animator.Tracks.Play(track, name, isLoop);
    }

    bool IsAwaited(string name) => endAnimationActions.Exists(waiting => waiting.AnimationName == name);

    SkeletonBones SpawnBones()
    {
        var bones = Animator.Owner.GetOrAdd<SkeletonBones>();
        bones.Spawn();
        return bones;
    }

    void OnEventRaised(Track track, SkeletonEventRecord raised) => visual.OnSkeletonEvent(raised.name);

    void OnCompleted(Track track)
    {
        if (visual.CurrentVisualType == VisualType.Tile)
            EndTileCreation();
        else
            RunEndActions(track.Name);
    }

    /// <summary>Newest first. An action may initialise the entity again, which empties the list.</summary>
    void RunEndActions(string name)
    {
        for (var i = endAnimationActions.Count - 1; i >= 0; i = Math.Min(i, endAnimationActions.Count) - 1)
        {
            var waiting = endAnimationActions[i];
            if (waiting.AnimationName != name)
                continue;
            endAnimationActions.RemoveAt(i);
            waiting.Action();
        }
    }

    void EndTileCreation()
    {
        currentAnimations = null;
        Reset();
        visual.Owner.SetActive(false);
        Animator.Owner.SetActive(false);

        var callback = tileAnimationCallback;
        tileAnimationCallback = null;
        callback?.Invoke();
    }
}
