using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;
using Modules.Match3;
using Modules.Saving;
using Modules.Scheduling;
using Quenlith.Match3;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>
/// A lesson on a screen or popup: it lifts one control above all else, points at it, and is passed when that is pressed. Its hint,
/// pointer and delay run while the game is paused; the spotlight doesn't, so a popup that pauses darkens itself.
/// </summary>
public abstract class UiTutorial : UITutorialBase
{
    public string tutorialKey = "";

    /// <summary>Passing stores the key.</summary>
    public bool autoComplete = true;

    public bool isNeedToShowHint = true;
    public string tutorialText = "";
    public TutorialHint? tutorialHintTemplate;
    public TutorialNotifier? tutorialFingerTemplate;
    public Vector3 tutorialHintPositionShift;
    public Vector3 tutorialFingerPositionShift;
    public float notifierHoldInterval;
    public bool isNeedFade;

    /// <summary>Null for the spotlight's own colours.</summary>
    public FadeColorSettings? fadeColorSettings;

    public float fadeInDelay;
    public ComposeHighlighter highlighter = new();

    ITutorialBlockable? blockable;
    Action? onPassAction;
    SchedulerTask? fadeInTask;
    TutorialHint? tutorialHint;
    TutorialNotifier? tutorialFinger;
    Canvas? targetCanvas;
    TouchRaycaster? targetGraphicRaycaster;

    public override string TutorialKey => tutorialKey;

    public override bool CanRun => !IsPassed;

    public override bool IsPassed
    {
        get => CustomPlayerPrefs.GetBool(tutorialKey);
        set => CustomPlayerPrefs.SetBool(tutorialKey, value, false);
    }

    /// <summary>The screen or popup that asked for it.</summary>
    protected SceneObject? Sender { get; private set; }

    /// <summary>What is lifted, while the tutorial runs. A click on it passes the tutorial if it is a button.</summary>
    protected Component? Target { get; private set; }

    /// <summary>The position that the hint's offset is relative to.</summary>
    protected virtual Vector3 HintPosition => Target!.Transform.Position;

    /// <summary>From a rectangle's centre to the edge at which an arrow that points in this direction meets it.</summary>
    public static Vector3 GetArrowPositionOffset(Direction direction, RectTransform targetRectTransform, Vector3 rootCanvasScale)
    {
        var half = targetRectTransform.Size * rootCanvasScale.AsVector2() / 2;
        return direction switch
        {
            Direction.Left => half.X * Vector3.UnitX,
            Direction.Right => -half.X * Vector3.UnitX,
            Direction.Up => -half.Y * Vector3.UnitY,
            Direction.Down => half.Y * Vector3.UnitY,
            _ => Vector3.Zero,
        };
    }

    public override void Initialize(SceneObject sender, ITutorialBlockable? blockable, Action onPassAction)
    {
        Sender = sender;
        this.blockable = blockable;
        this.onPassAction = onPassAction;
    }

    /// <summary>Without a target it shows nothing, and ends without being passed.</summary>
    public override void Run()
    {
        Target = CanRun ? InitializeTutorialTarget() : null;
        if (Target is null)
        {
            Stop();
            return;
        }

        targetCanvas = Target.Owner.AddLiftingCanvas(ScreenOrder.TutorialControl);
        targetGraphicRaycaster = Target.Owner.Add<TouchRaycaster>();
        TargetButton?.Clicked += TargetButton_OnClick;
        if (isNeedFade)
            fadeInTask = Scheduler.Instance.CallMethodWithDelay(this, FadeIn, fadeInDelay, isNeedUnscaledDeltaTime: true);
        if (isNeedToShowHint)
            ShowHint();
        ShowNotifier();
        blockable?.BlockIn(isNeedFade, isBlockerNeeded: true);
    }

    public override void Pass()
    {
        if (autoComplete)
            IsPassed = true;
        Stop();
    }

    public override void ForcePass() => IsPassed = true;

    /// <summary>Marks it as not passed, so that it can be shown again.</summary>
    public void ResetTutorial() => IsPassed = false;

    public override void Stop()
    {
        if (Target is not null)
            RemoveShownParts();

        var stopped = onPassAction;
        Target = null;
        Sender = null;
        blockable = null;
        onPassAction = null;
        stopped?.Invoke();
    }

    /// <summary>The button whose click passes the tutorial.</summary>
    protected virtual Button? TargetButton => Target as Button;

    /// <summary>Finds the control to lift and readies it; null when there is none.</summary>
    protected abstract Component? InitializeTutorialTarget();

    /// <summary>What the spotlight leaves bright.</summary>
    protected virtual IEnumerable<RectTransform> HighlightObjects() => [];

    protected virtual void FadeIn()
    {
        foreach (var rect in HighlightObjects())
            highlighter.AddRectTransformForHighlight(rect);
        highlighter.Prepare();
        highlighter.ApplyHighlightZoneToFade();
        highlighter.Clear();
        FadeManager.Instance.FadeIn(settings: fadeColorSettings);
    }

    protected virtual void InitializeNotifier(TutorialNotifier pointer)
    {
        pointer.Initialize(Target!.Transform);
        pointer.ShiftPosition(tutorialFingerPositionShift);
    }

    protected virtual void TargetButton_OnClick() => Pass();

    /// <summary>A tutorial whose screen is gone must not stay the current one, which would keep the back key disabled.</summary>
    protected override void OnFrame(float deltaTime)
    {
        if (Target is not null && !(Target.IsAlive() && Sender.IsAlive()))
            Stop();
    }

    void ShowHint()
    {
        tutorialHint = tutorialHintTemplate?.Instantiate(Sender!.Transform);
        tutorialHint?.Initialize(tutorialText, postTranslateAction: null, showSkipButton: false);

        // Its text must not swallow a touch that is meant for the target below it.
        tutorialHint?.Get<TouchRaycaster>().Enabled = false;
        tutorialHint?.SetPosition(HintPosition with { X = Sender!.Transform.Position.X } + tutorialHintPositionShift);
    }

    void ShowNotifier()
    {
        tutorialFinger = tutorialFingerTemplate?.Instantiate(Target!.Transform);
        if (tutorialFinger is null)
            return;

        tutorialFinger.ChangeHoldInterval(notifierHoldInterval);
        InitializeNotifier(tutorialFinger);
    }

    void RemoveShownParts()
    {
        if (fadeInTask is not null)
        {
            Scheduler.Instance.UnscheduleTask(fadeInTask);
            FadeManager.InstanceIfExist?.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: false, settings: fadeColorSettings);
        }

        if (blockable.IsAlive())
            blockable.BlockOut(isNeedFade, isBlockerNeeded: false);
        TargetButton?.Clicked -= TargetButton_OnClick;
        targetGraphicRaycaster.Destroy();
        targetCanvas.Destroy();
        tutorialHint?.Owner.Destroy();
        tutorialFinger?.Owner.Destroy();
        fadeInTask = null;
        tutorialHint = null;
    }
}
