using System.Numerics;
using Engine;

namespace Bench.Frames;

/// <summary>Checks that instantiating a template is cheap enough to do during play.</summary>
static class TemplateCopy
{
    const int Copies = 200;

    internal static void Run(Limits limits)
    {
        StaticState.Reset();
        Resources.Register("piece", Build);
        var template = Resources.Load<SceneObject>("piece")!;

        var plain = Measure(MakePlain);
        var built = Measure(() => Build());
        var copied = Measure(() => template.Instantiate());
        limits.AtMost(15, copied / plain, "times plain 'new' of its parts for copying a template");
        Console.WriteLine($"  a copy: {copied * 1e6:0.0} µs, {copied / built:0.0} times building it in a scene");
    }

    /// <summary>Seconds for one, when all code is warm.</summary>
    static double Measure(Action make) => Stopclock.Best(() => Repeat(make), Clear, runs: 1000) / Copies;

    static void Repeat(Action make)
    {
        for (var i = 0; i < Copies; i++)
            make();
    }

    static void Clear()
    {
        foreach (var piece in Scenes.Main.Roots)
            piece.Destroy();
        GameLoop.Step();
    }

    static SceneObject Build()
    {
        var piece = new SceneObject("piece");
        var face = piece.AddChild("face");
        face.AddChild("eye");
        piece.AddChild("shadow");
        for (var i = 0; i < 8; i++)
            Fill(piece.Add<Part>(), i, face.Transform);

        return piece;
    }

    /// <summary>The baseline: the same parts with the same values, without a scene or hooks.</summary>
    static void MakePlain()
    {
        var transforms = new List<Transform> { new(), new(), new(), new() };
        var parts = new List<Part>();
        for (var i = 0; i < 8; i++)
        {
            parts.Add(new Part());
            Fill(parts[i], i, transforms[1]);
        }
    }

    static void Fill(Part part, int number, Transform face)
    {
        part.number = number;
        part.position = new Vector3(number);
        part.face = face;
        part.names.Add("piece");
    }

    sealed class Part : Component
    {
        public int number;
        public Vector3 position;
        public Transform? face;
        public List<string> names = [];
    }
}
