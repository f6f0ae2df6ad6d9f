using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;
using Quenlith;

namespace Modules.Story;

/// <summary>Timing and end values of the tweens that show a bubble, looked up by the ids of its tween components. Not used by the game.</summary>
public class BubbleShowDynamicSettings : Asset
{
    public enum AnimationType
    {
        None = 0,
        Move = 1,
        Fade = 2,
        Scale = 3,
        Rotate = 4,
        Pivot = 5,
        Anchor = 6,
    }

    public BubbleShowType BubbleShowType { get; init; }

    public List<BubbleItemDynamicSettings> Settings { get; init; } = [];

    public void GenerateTween(UiControl.TweenData tweenData)
    {
        var tween = tweenData.tween!;
        if (Settings.Find(item => item.settingID == tween.id) is not { } settings)
        {
            Log.Warning($"Settings not found by id {tween.id}");
            return;
        }

        tween.Delay = settings.delay;
        tween.Duration = settings.duration;
        tween.ease = settings.easeType;
        SetEnds(tween, settings);
        tween.Remake();
    }

    static void SetEnds(TweenComponent tween, BubbleItemDynamicSettings settings)
    {
        switch (tween.kind)
        {
            case TweenKind.Move or TweenKind.LocalMove or TweenKind.Rotate or TweenKind.LocalRotate:
                tween.endVector = settings.endValueVector3;
                break;
            case TweenKind.Color:
                tween.endColor = settings.endValueColor;
                break;
            case TweenKind.Fade:
                tween.endNumber = settings.endValue;
                (tween.target as Graphic ?? tween.Find<Graphic>())?.Alpha = settings.startValue;
                break;
            case TweenKind.Size:
                var rect = tween.Get<RectTransform>();
                tween.endVector = new Vector3(rect.Size, 0);
                rect.Size = rect.Size with { Y = 0 };
                break;
        }
    }

    /// <summary>The settings of one tween.</summary>
    public class BubbleItemDynamicSettings
    {
        public string? settingID;
        public float duration;
        public float delay;
        public AnimationType animationType;
        public TweenKind targetType;
        public Ease easeType;
        public float startValue;
        public float endValue;
        public Vector2 startValueVector2;
        public Vector2 endValueVector2;
        public Vector3 startValueVector3;
        public Vector3 endValueVector3;
        public Color startValueColor;
        public Color endValueColor;
    }
}
