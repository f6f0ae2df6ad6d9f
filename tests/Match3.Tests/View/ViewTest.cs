using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Particles;
using Modules.Match3.Animations;

namespace Modules.Match3.Tests;

/// <summary>The module with an empty visuals library that a test fills, and a host that supplies no motions.</summary>
public abstract class ViewTest : Match3Test
{
    protected static Visuals Library => Visuals.Library;

    protected override void Prepare()
    {
        base.Prepare();
        Levels.match3ExternalManager = Levels.Add<StillHost>();
        Resources.Register(Visuals.AssetName, () => new Visuals { sortingLayersSettings = SortingLayersSettings.OfEngine() });
    }

    protected static Sprite Picture(string name) => new(new Texture(new Picture(1, 1))) { Name = name };

    /// <summary>The template of an effect that emits for a tenth of a second, or until it is stopped, with a child that lives longer.</summary>
    protected static SceneObject EffectTemplate(string name, bool loops = false)
    {
        Resources.Register(name, () =>
        {
            var effect = new SceneObject(name);
            effect.Add<ParticleSystem>(system => Emit(system, life: 0.2f));
            effect.AddChild("child").Add<ParticleSystem>(system => Emit(system, life: 0.6f));
            effect.Add<FxHandler>().GameReset();
            return effect;
        });
        return Resources.Load<SceneObject>(name)!;

        void Emit(ParticleSystem system, float life)
        {
            system.loops = loops;
            system.duration = 0.1f;
            system.rate = 60;
            system.life = life;
        }
    }

    protected static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"expected {expected}, found {actual}");

    sealed class StillHost : Match3ExternalManager
    {
        public override IObjectTapTween? ObjectTapTween => null;

        public override IObjectFallBounceTween? ObjectFallBounceTween => null;

        public override IColorBallEndTween? ColorBallEndTween => null;
    }
}
