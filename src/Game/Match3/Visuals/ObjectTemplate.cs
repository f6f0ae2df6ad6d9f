using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The template of all board objects whose look brings none of its own.</summary>
static class ObjectTemplate
{
    [ResourceBuilder("Match3/Object")]
    internal static SceneObject Build()
    {
        var root = new SceneObject("Object");
        var boardObject = root.Add<BoardObject>();
        boardObject.fallModule = root.Add<FallModule>();
        boardObject.colorModule = root.Add<ColorModule>();
        boardObject.moveModule = root.Add<MoveModule>();
        boardObject.shakeModule = root.Add<ShakeModule>();
        boardObject.shakeModule.shakeSettings = BoosterMotions.Shake(strength: 4, seconds: 3);
        boardObject.useModule = root.Add<UseModule>();

        // Falls and swaps move the root, blast waves its child, and taps scale the view, so that none of them fight.
        var pushed = root.AddChild("Affect");
        boardObject.visualAffectComponent = pushed.Add<VisualAffectComponent>();
        boardObject.visualComponent = VisualComponent.AddTo(pushed.AddChild("View"));
        boardObject.visualComponent.Add<NormalMapBinder>();
        boardObject.particleRoot = root.AddChild("Particles").Transform;
        return root;
    }
}
