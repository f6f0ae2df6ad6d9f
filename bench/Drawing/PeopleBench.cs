using System.Numerics;
using Desktop;
using Engine;
using Engine.Drawing;
using Engine.Platform;
using Modules.Story;

namespace Bench.Drawing;

/// <summary>Three fully dressed people who talk and gesture are drawn in few calls and leave no garbage.</summary>
static class PeopleBench
{
    const int Width = 108;
    const int Frames = 300;

    internal static void Run(Limits limits)
    {
        StaticState.Reset();
        PackedContent.Open(Application.ContentFolder);
        Scenes.Register("people", BuildScene);
        GameLoop.Start("people");
        using var renderer = new OffscreenRenderer(Width);
        Play(renderer);
        limits.AtMost(0, Play(renderer) / (double)Frames, "bytes that three people allocate in a frame");

        var list = new DrawList();
        list.Fill(Cameras.All[0]);
        limits.AtMost(12, list.Calls.Length, "draw calls of three people");
    }

    /// <summary>Returns the bytes that stepping and painting allocated.</summary>
    static long Play(OffscreenRenderer renderer)
    {
        var allocated = 0L;
        for (var i = 0; i < Frames; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.Step();
            renderer.Paint();
            allocated += GC.GetAllocatedBytesForCurrentThread() - before;
            renderer.Finish();
        }

        return allocated;
    }

    static void BuildScene()
    {
        new SceneObject("Camera").Add<Camera>().Transform.LocalPosition = new Vector3(0, CharacterFigure.Height / 2, -1000);
        AddPerson(Cast.Mara.Look("winter"), "Wave", x: -300);
        AddPerson(Cast.Vivienne.Look(), "Explain", x: 0);
        AddPerson(Cast.Finn.Look("winter"), "Shrug", x: 300);
    }

    static void AddPerson(CharacterData look, string gesture, float x)
    {
        var owner = new SceneObject(look.characterId);
        owner.Transform.LocalPosition = new Vector3(x, 0, 0);
        CharacterFigure.AddTo(owner, look.gender).startAnimation = CharacterPoses.Idle("Happy", gesture, talks: true);
        owner.Add<BaseCharacter>().Dress(look);
    }
}
