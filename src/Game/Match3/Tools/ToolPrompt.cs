using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Text;
using Engine.Tweens;
using Modules.Match3;
using Quenlith.Kit;
using Quenlith.Tutorial;

namespace Quenlith.Match3;

/// <summary>Says what to do with an armed tool and how to put it away. It jumps when the player swipes instead.</summary>
public sealed class ToolPrompt : Component
{
    const float PopSeconds = 0.3f;
    const float AppearScale = 0.6f;
    const float JumpScale = 1.15f;

    public SceneObject bubble = null!;
    public Image icon = null!;
    public LocalizedLabel instruction = null!;

    InLevelBoosterType shownTool = InLevelBoosterType.None;
    Board? board;

    /// <summary>A tutorial gives its own instructions, and doesn't let the tool be put away.</summary>
    static InLevelBoosterType ToolToExplain =>
        Match3LevelsManager.Host.IsTutorialProcessed ? InLevelBoosterType.None : BoostersSettingsManager.Instance.SelectedInLvlBoosterType;

    internal static ToolPrompt AddTo(Component screen)
    {
        var prompt = screen.AddGroup("toolPrompt").Owner.Add<ToolPrompt>();
        prompt.Owner.AddLiftingCanvas(ScreenOrder.TutorialHint);
        var bubble = prompt.AddRaised("Interface/bubble", 900, 164);
        bubble.Owner.SetActive(false);
        prompt.bubble = bubble.Owner;
        prompt.icon = bubble.AddArea("icon", Color.White).Sized(120, 120).At(-360, 2);
        prompt.icon.KeepsAspect = true;
        prompt.instruction = bubble.AddText("", TextSize.Large).ShrinkToFit(TextSize.Caption).Sized(710, 64).At(64, 28).Add<LocalizedLabel>();
        bubble.AddText("ui.tool.cancel", TextSize.Small).Sized(710, 50).At(64, -32).Alpha = 0.75f;
        return prompt;
    }

    protected override void OnFrame(float deltaTime)
    {
        if (ToolToExplain != shownTool)
            Show(ToolToExplain);
    }

    protected override void OnDisabled() => board?.OnCellTapped -= Board_OnCellTapped;

    void Show(InLevelBoosterType tool)
    {
        shownTool = tool;
        board?.OnCellTapped -= Board_OnCellTapped;
        bubble.SetActive(tool != InLevelBoosterType.None);
        if (tool == InLevelBoosterType.None)
            return;

        board = Match3Manager.Instance.Board;
        board?.OnCellTapped += Board_OnCellTapped;
        icon.Sprite = Visuals.Library[tool].Sprite;
        instruction.Term = $"ui.tool.{tool.ToString().ToLowerInvariant()}";
        Pop(AppearScale);
    }

    /// <summary>The board reports a swipe with its cell, and the use of the tool without one.</summary>
    void Board_OnCellTapped(Cell? cell, bool isSelected)
    {
        if (cell is not null)
            Pop(JumpScale);
    }

    void Pop(float fromScale)
    {
        Tween.KillByTarget(bubble.Transform);
        bubble.Transform.ScaleTo(1, PopSeconds).From(new Vector3(fromScale)).Ease(Ease.OutBack);
    }
}
