using Engine;

namespace Bench.Frames;

/// <summary>Checks that an idle scene costs next to nothing, so that bots can play thousands of games.</summary>
static class IdleScene
{
    const int Frames = 10_000;

    internal static void Run(Limits limits)
    {
        StaticState.Reset();
        for (var i = 0; i < 650; i++)
            new SceneObject("piece").Add<Piece>();

        GameLoop.Step();
        var seconds = Stopclock.Best(() =>
        {
            for (var i = 0; i < Frames; i++)
                GameLoop.Step();
        });
        limits.AtMost(1 / 500.0, seconds / (Frames * GameLoop.StepSeconds),
            "times real time for 10,000 frames of 650 idle components");
    }

    /// <summary>A typical idle component, which polls a timer every frame.</summary>
    sealed class Piece : Component
    {
        float wait = 1e9f;

        protected override void OnFrame(float deltaTime)
        {
            wait -= deltaTime;
            if (wait < 0)
                Transform.LocalAngle = 0;
        }
    }
}
