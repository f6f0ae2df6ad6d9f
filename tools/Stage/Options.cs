namespace Stage;

/// <summary>What a script is played with.</summary>
sealed record Options
{
    internal const string Help = """
        Plays the game by a script:

          ./stage SCRIPT [--shots DIR] [--profile DIR] [--gallery SCENE]

          --shots    where pictures go; the current folder otherwise
          --profile  where the game keeps its data, to go on with what another play left; a fresh place otherwise
          --gallery  plays a scene of the gallery in place of the game

        A script has one command a line. Points are counted from the upper left of the 1080 x 1920 picture.


        """ + ScriptReader.Help + """


        It ends at the first line that fails, or in which the game logs an error, and names it. If the script takes
        pictures, failed.png shows that moment.

        To try something quickly:  ./stage /dev/stdin <<< 'wait 3'

        Checks level files:

          ./stage level-check FILE...
        """;

    internal required string Script { get; init; }
    internal string Shots { get; init; } = ".";
    internal string? Profile { get; init; }
    internal string? Gallery { get; init; }

    /// <summary>Reads the arguments; wrong ones give none.</summary>
    internal static Options? Read(string[] arguments)
    {
        if (arguments is not [var script, .. var rest] || script.StartsWith('-'))
            return null;

        var options = new Options { Script = script };
        foreach (var pair in rest.Chunk(2))
            if (pair is not [var name, var value] || Set(options, name, value) is not { } next)
                return null;
            else
                options = next;

        return options;
    }

    static Options? Set(Options options, string name, string value) => name switch
    {
        "--shots" => options with { Shots = value },
        "--profile" => options with { Profile = value },
        "--gallery" => options with { Gallery = value },
        _ => null,
    };
}
