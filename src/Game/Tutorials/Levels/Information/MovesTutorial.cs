using Engine.Interface;
using Engine.Text;
using Modules.Match3;
using Quenlith.Kit;

namespace Quenlith.Tutorial;

/// <summary>Explains the moves counter. The "%" in its text becomes the moves left.</summary>
public sealed class MovesTutorial : UiElementTutorial
{
    protected override RectTransform HighlighteObject() => Match3Screen.MovesTextTransform.Rect();

    protected override void CompleteText(Label text) => text.FillIn(Match3Manager.Instance.MovesLeft);
}
