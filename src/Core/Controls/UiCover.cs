using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Interface;

namespace Quenlith;

/// <summary>
/// A story's cover, which flies from its list cell into a popup and back. The flight is a clip built at run time for the two
/// positions; hiding plays it backwards.
/// </summary>
public class UiCover : UiControl
{
    const string ClipName = "Dynamic";
    const float FlightTime = 0.2f;

    public ClipPlayer coverAnimation = null!;

    /// <summary>Direct children that are scaled and faded with the cover.</summary>
    public List<SceneObject> animatedObjects = [];

    /// <summary>The size that the cover was designed in.</summary>
    Vector2 referenceResolution;

    public RectTransform CachedRectTransform { get; private set; } = null!;

    public override bool IsShown => !coverAnimation.IsPlaying;

    public override bool IsHidden => !coverAnimation.IsPlaying;

    public override float ShowDuration => MathF.Max(base.ShowDuration, coverAnimation.Length);

    public override float HideDuration => MathF.Max(base.HideDuration, coverAnimation.Length);

    /// <summary>The current clip; an empty one is created when there is none.</summary>
    public AnimationClip AnimationClip
    {
        get
        {
            if (coverAnimation.clip is { } current)
                return current;

            coverAnimation.clips.RemoveAll(clip => clip.Name == ClipName);
            coverAnimation.clips.Add(coverAnimation.clip = new AnimationClip(ClipName));
            return coverAnimation.clip;
        }
    }

    /// <summary>Drops the current clip, so that the next flight is built from scratch.</summary>
    public void ResetAnimation() => coverAnimation.clip = null;

    /// <summary>Reparents the cover to the target, keeping its world position, and adds curves to the target's centre and size.</summary>
    public void UpdatePositionDynamic(RectTransform target)
    {
        Transform.SetParent(target.Transform);
        Transform.LocalPosition = Transform.LocalPosition with { Z = 0 };
        Fly("", CachedRectTransform.AnchoredPosition, CachedRectTransform.Size, target.Size);
    }

    /// <summary>Sets the cover's size, scales the animated objects to match, and adds curves back to their designed size.</summary>
    public void UpdateScaleDynamic(Vector2 sizeDelta)
    {
        CachedRectTransform.SizeDelta = sizeDelta;
        var factor = sizeDelta.X / referenceResolution.X;
        foreach (var part in animatedObjects)
        {
            var rect = part.Get<RectTransform>();
            var scaled = rect.SizeDelta * factor;
            rect.AnchoredPosition *= factor;
            Fly(part.Name, rect.AnchoredPosition, scaled, rect.Size);
            rect.SizeDelta = scaled;
        }
    }

    /// <summary>Adds alpha curves for the cover and its animated objects.</summary>
    public void UpdateFadeDynamic(float valueFrom, float valueTo, float duration)
    {
        foreach (var path in animatedObjects.Select(part => part.Name).Prepend(""))
            AnimationClip.Add(path, "color.a", AnimationCurve.Linear(0, valueFrom, duration, valueTo));
    }

    public override void ShowTweenData(bool immediately, float delay)
    {
        base.ShowTweenData(immediately, delay);
        Play(speed: 1, from: immediately ? coverAnimation.Length : 0);
    }

    public override void HideTweenData(bool immediately, float delay)
    {
        base.HideTweenData(immediately, delay);
        Play(speed: -1, from: immediately ? 0 : coverAnimation.Length);
    }

    protected override void OnCreated()
    {
        CachedRectTransform = Get<RectTransform>();
        referenceResolution = CachedRectTransform.SizeDelta;
    }

    void Play(float speed, float from)
    {
        coverAnimation.speed = speed;
        coverAnimation.Time = from;
        coverAnimation.Play();
    }

    /// <summary>Adds curves that move a rectangle to its parent's centre and resize it.</summary>
    void Fly(string path, Vector2 position, Vector2 size, Vector2 endSize) => AnimationClip
        .Add(path, "anchoredPosition.x", AnimationCurve.Linear(0, position.X, FlightTime, 0))
        .Add(path, "anchoredPosition.y", AnimationCurve.Linear(0, position.Y, FlightTime, 0))
        .Add(path, "size.x", AnimationCurve.Linear(0, size.X, FlightTime, endSize.X))
        .Add(path, "size.y", AnimationCurve.Linear(0, size.Y, FlightTime, endSize.Y));
}
