using System.Numerics;
using Engine.Drawing;
using Engine.Touch;
using Engine.Tweens;

namespace Engine.Tests.Orchard;

/// <summary>A small game: a gate to tap, a tree whose apples are caught in a basket, and a score that is kept.</summary>
static class OrchardScenes
{
    internal const string Main = "Orchard", Gate = "Gate", Garden = "Garden", Score = "Score";

    internal static void Register()
    {
        Scenes.Register(Main, () =>
        {
            new SceneObject("camera").Add<Camera>().Transform.LocalPosition = new Vector3(0, 0, -1000);
            new SceneObject("gardener").Add<Gardener>();
        });
        Scenes.Register(Gate, () =>
        {
            var gate = new SceneObject("gate");
            gate.Add<BoxCollider>().size = new Vector2(400);
            gate.Add<TapGesture>();
            gate.Transform.ScaleTo(1.1f, 0.7f).Looped(kind: LoopKind.Yoyo);
        });
        Scenes.Register(Garden, () =>
        {
            new SceneObject("tree").Add<Tree>().Transform.LocalPosition = new Vector3(0, 600, 0);
            var basket = new SceneObject("basket");
            basket.Transform.LocalPosition = new Vector3(0, -600, 0);
            basket.Add<BoxCollider>().size = new Vector2(Screen.Width, 300);
            basket.Add<DragGesture>();
            basket.Add<Basket>();
        }, isHome: true);
        Scenes.Register(Score, () => new SceneObject("score").Add<ScoreBoard>());
        Resources.Register("Apple", () =>
        {
            var apple = new SceneObject("apple");
            apple.Add<Apple>();
            apple.AddChild("leaf").Transform.LocalPosition = new Vector3(0, 20, 0);
            return apple;
        });
    }
}
