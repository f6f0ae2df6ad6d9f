using Bench;
using Bench.Drawing;
using Bench.Frames;
using Bench.Memory;
using Bench.Playing;
using Bench.Starting;

if (args is [FirstPictureBench.ChildOption, var window])
{
    FirstPictureBench.RunChild(window);
    return 0;
}

// Runs the named measurements, or all: dotnet run --project bench -c Release [-- NAME ...]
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
    ("textures", TextureBench.Run),
    ("rest", RestBench.Run),
    ("first-picture", FirstPictureBench.Run),
];

var chosen = args.Length == 0 ? all : all.Where(bench => args.Contains(bench.Name)).ToArray();
if (chosen.Length < args.Length)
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
