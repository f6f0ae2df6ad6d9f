using Bench;
using Bench.Drawing;
using Bench.Frames;
using Bench.Kills;
using Bench.Memory;
using Bench.Playing;
using Bench.Starting;

// Runs the named measurements, or all: dotnet run --project bench -c Release [-- NAME ...]
return args switch
{
    [EmptyWindow.Option] => EmptyWindow.Open(),
    [KillRun.Name, .. var count] => KillRun.Run(count.Length == 0 ? KillRun.DefaultKills : int.Parse(count[0])),
    [TextureBench.Name, var width] when int.TryParse(width, out var pixels) => TextureBench.Run(pixels),
    _ => Measure(args),
};

static int Measure(string[] names)
{
    (string Name, Action<Limits> Run)[] all =
    [
        ("frames", BusyFrame.Run),
        ("copies", TemplateCopy.Run),
        ("bot", BotPlayBench.Run),
        ("double-ball", DoubleColorBallBench.Run),
        ("idle", IdleScene.Run),
        ("drawing", DrawingBench.Run),
        ("people", PeopleBench.Run),
        ("levels", LevelDrawCalls.Run),
        ("level-start", LevelStartBench.Run),
        (TextureBench.Name, TextureBench.Run),
        ("rest", RestBench.Run),
        ("first-picture", FirstPictureBench.Run),
        ("level-count", LevelCountBench.Run),
    ];

    var chosen = names.Length == 0 ? all : all.Where(bench => names.Contains(bench.Name)).ToArray();
    if (chosen.Length < names.Length)
    {
        Console.Error.WriteLine($"There are: {string.Join(", ", all.Select(bench => bench.Name))}.");
        return 1;
    }

    var limits = new Limits();
    foreach (var (name, run) in chosen)
    {
        Console.WriteLine(name);
        run(limits);
    }

    return limits.AreKept ? 0 : 1;
}
