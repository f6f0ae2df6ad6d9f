using System.Globalization;

namespace Desktop;

/// <summary>What the game was started with.</summary>
sealed record Options
{
    const string Help = """
        play [--scene NAME] [--size WIDTHxHEIGHT] [--shot FILE [--after SECONDS]]
          --scene  opens one scene of the gallery
          --size   the window's size in pixels
          --shot   draws without a window: a PNG of what the window would show after some seconds
        """;

    internal string Scene { get; init; } = "Sorting";

    /// <summary>In pixels; 0 for what suits the display.</summary>
    internal int Width { get; init; }
    internal int Height { get; init; }
    internal string? Shot { get; init; }
    internal float After { get; init; } = 1;

    /// <summary>Reads the arguments; wrong ones print the help and give none.</summary>
    internal static Options? Read(string[] arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i += 2)
        {
            var value = i + 1 < arguments.Length ? arguments[i + 1] : "";
            var next = Set(options, arguments[i], value);
            if (next is null || value.Length == 0)
            {
                Console.Error.WriteLine(Help);
                return null;
            }

            options = next;
        }

        return options;
    }

    static Options? Set(Options options, string name, string value) => name switch
    {
        "--scene" => options with { Scene = value },
        "--shot" => options with { Shot = value },
        "--after" when float.TryParse(value, CultureInfo.InvariantCulture, out var seconds) => options with { After = seconds },
        "--size" when value.Split('x') is [var w, var h] && int.TryParse(w, out var width) && int.TryParse(h, out var height)
            => options with { Width = width, Height = height },
        _ => null,
    };
}
