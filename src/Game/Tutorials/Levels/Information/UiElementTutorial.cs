using System.Numerics;
using Engine.Interface;
using Modules.Match3;
using Quenlith.Kit;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>Explains an element of the level screen.</summary>
public abstract class UiElementTutorial : WithoutActionTutorial
{
    public FadePolygonSettings? fadePolygonSettings;

    protected override Vector3 ArrowAim => new(HighlighteObject().WorldRect().At(arrowDirection == Direction.None ? Anchor.Left : Anchor.Center), 0);

    protected abstract RectTransform HighlighteObject();

    protected override bool TryShow(Action onFinishCallback)
    {
        highlighter.FadePolygonSettings = fadePolygonSettings;
        highlighter.AddRectTransformForHighlight(HighlighteObject());
        return base.TryShow(onFinishCallback);
    }
}
