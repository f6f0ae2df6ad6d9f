using Engine;
using Engine.Animation;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Hides the skeleton of the object under a crate or hamper: a booster's halo and tips reach beyond the layer's picture.</summary>
sealed class OpaqueCover : Component
{
    SkeletonRenderer? hidden;

    /// <summary>Adds the component to the template of a layer, and returns the template.</summary>
    internal static SceneObject AddTo(SceneObject layer) => layer.Add<OpaqueCover>().Owner;

    // In every frame, since a cell gets its content after its layers, and another cover of the same object may have gone.
    protected override void OnAfterFrame(float deltaTime) => Hide(FindCovered()?.VisualComponent.MainAnimation.Find<SkeletonRenderer>());

    protected override void OnDisabled() => Hide(null);

    /// <summary>A big object stays visible, as the layer covers only one of its cells.</summary>
    BoardObject? FindCovered()
    {
        var carrier = Transform.Parent?.Owner.Find<ProtectableObject>();
        var covered = carrier is Cell cell ? cell.Content : carrier as BoardObject;
        return covered is { IsBigObject: false } ? covered : null;
    }

    void Hide(SkeletonRenderer? renderer)
    {
        if (hidden != renderer)
            hidden?.Enabled = true;
        hidden = renderer;
        hidden?.Enabled = false;
    }
}
