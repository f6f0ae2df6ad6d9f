using System.Numerics;
using Engine;
using Modules.Match3;
using Quenlith.Match3;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>Lifts the button of a tool above the spotlight and taps it with a finger. Its kinds decide what follows the press.</summary>
public abstract class ToolButtonTutorial : Tutorial
{
    public InLevelBoosterType type;

    /// <summary>The cell on which the tool is to be used.</summary>
    public Vector2Int targetPosition;

    public TutorialNotifier? tutorialFingerTemplate;
    public float notifierActivityInterval = 1;

    BoosterButtonItem? buttonProcessor;
    Routine? fadeInRoutine;

    public InLevelBoosterType InLevelBoosterType => type;

    protected Vector3 TargetPlace => BoardSpace.ToInterface(Board[targetPosition].Transform.Position);

    /// <summary>The piece that isn't frozen meanwhile.</summary>
    protected virtual BoardObject? FreePiece => null;

    public override void ForcePass()
    {
        SetBoardHelpers(isEnabled: true);
        base.ForcePass();
    }

    /// <summary>The tool is armed, and the hint has gone.</summary>
    protected abstract void OnToolArmed();

    protected override bool TryShow(Action onFinishCallback)
    {
        buttonProcessor = Match3Screen.GetBoosterButtonProcessor(type);
        if (buttonProcessor is null)
            return false;

        highlighter.Prepare();
        var target = Rect.Around(TargetPlace.AsVector2(), new Vector2(Cell.Size));
        ShowTutorialHint(highlighter.IsEmpty ? target : target.Join(highlighter.GetHighlightBoundingRect()));
        buttonProcessor.IsTutorialAction = true;
        buttonProcessor.Button.Clicked += BoosterButtonPressed;
        CreatePointer(tutorialFingerTemplate);
        Pointer?.ChangeActivityInterval(notifierActivityInterval);
        Pointer?.Initialize(buttonProcessor.Button.Transform);
        SetUpInputHandlers(subscribe: true, onFinishCallback);
        SetBoardHelpers(isEnabled: false);
        BlockTouch(FreePiece);
        BoostersFadeManager.InstanceIfExist?.IsFadeEnable = false;
        if (isNeedFade)
            fadeInRoutine = StartRoutine(FadeInAround(buttonProcessor.Owner));
        return true;
    }

    protected override void Release()
    {
        base.Release();
        fadeInRoutine?.Stop();
        if (buttonProcessor is null)
            return;

        buttonProcessor.Button.Clicked -= BoosterButtonPressed;
        buttonProcessor.IsTutorialAction = false;
        buttonProcessor = null;
        BoostersFadeManager.InstanceIfExist?.IsFadeEnable = true;
    }

    IEnumerator<Wait> FadeInAround(SceneObject button)
    {
        yield return Wait.Until(() => button.IsActiveInHierarchy);
        FadeManager.Instance.SetObjectFadeImmune(button, isNeedGraphicRaycaster: true);
        FadeIn();
        BlockTouchForTime(null);
    }

    void BoosterButtonPressed()
    {
        DestroyHint();
        buttonProcessor!.Button.Clicked -= BoosterButtonPressed;
        FadeManager.Instance.RemoveObjectsFadeImmune([buttonProcessor.Owner]);
        OnToolArmed();
    }
}
