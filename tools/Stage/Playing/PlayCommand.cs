using System.CommandLine;
using Desktop;
using Engine;

namespace Stage;

/// <summary>The command that plays a script, once or for each of its seeds, and reports the line that failed.</summary>
static class PlayCommand
{
    const string Description = """
        Plays the game by a script, without a window and much faster than a person.

        A script has one command a line. Points are counted from the upper left of the 1080 x 1920 picture.


        """ + ScriptReader.Help + """


        It ends at the first line that fails, or in which the game logs an error, and names it. If the script takes
        pictures, failed.png shows that moment.

        To try something quickly:  ./stage /dev/stdin <<< 'wait 3'
        """;

    internal static RootCommand Create()
    {
        var script = new Argument<string?>("script") { Description = "The script's file", Arity = ArgumentArity.ZeroOrOne };
        var shots = new Option<string>("--shots") { Description = "The folder for pictures", DefaultValueFactory = _ => "." };
        var width = new Option<int>("--width") { Description = "Their width in pixels", DefaultValueFactory = _ => Engine.Drawing.Screen.Width };
        var sound = new Option<string>("--sound") { Description = "Records what would be heard as a WAV file" };
        var profile = new Option<string>("--profile") { Description = "The game's data folder, to go on from another play; a fresh one otherwise" };
        var gallery = new Option<string>("--gallery") { Description = "Plays a scene of the gallery in place of the game" };
        var level = new Option<string>("--level") { Description = "Begins in a level that is ready for its first move: Main/12, or a level file" };
        var seed = new Option<int>("--seed") { Description = "The seed of that level", DefaultValueFactory = _ => 1 };
        var story = new Option<string[]>("--story")
        {
            Description = "Plays a story by itself: its name, and perhaps the scene, label or state at which it begins",
            Arity = new ArgumentArity(1, 2),
            AllowMultipleArgumentsPerToken = true,
        };
        var cheats = new Option<bool>("--cheats") { Description = "Adds the button that opens the cheats and debug tools" };
        var command = new RootCommand(Description) { script, shots, width, sound, profile, gallery, story, level, seed, cheats };
        command.SetAction(parsed =>
        {
            var console = parsed.InvocationConfiguration;
            if (parsed.GetValue(script) is not { } file)
            {
                console.Error.WriteLine("Name a script or a command; ./stage --help lists them.");
                return 1;
            }

            var options = new PlayOptions
            {
                Script = file,
                Shots = parsed.GetRequiredValue(shots),
                ShotWidth = parsed.GetValue(width),
                Sound = parsed.GetValue(sound),
                Profile = parsed.GetValue(profile),
                Gallery = parsed.GetValue(gallery),
                HasCheats = parsed.GetValue(cheats),
                Story = parsed.GetValue(story) ?? [],
                Level = parsed.GetValue(level),
                LevelSeed = parsed.GetValue(seed),
            };
            return Run(options, console.Output, console.Error);
        });
        return command;
    }

    static int Run(PlayOptions options, TextWriter output, TextWriter errors)
    {
        Log.Output = output;
        try
        {
            var scripts = ScriptReader.Read(options.Script);
            using var renderer = scripts[0].TakesPictures ? new OffscreenRenderer(options.ShotWidth) : null;
            var failures = scripts.Select(script => Play(script, options, renderer, output)).OfType<string>().ToList();
            failures.ForEach(errors.WriteLine);
            return failures.Count == 0 ? 0 : 1;
        }
        catch (Exception exception) when (exception is ScriptException or IOException or UnauthorizedAccessException or InvalidOperationException)
        {
            errors.WriteLine(exception.Message);
            return 1;
        }
    }

    /// <summary>Returns the failure message, or null on success.</summary>
    static string? Play(Script script, PlayOptions options, OffscreenRenderer? renderer, TextWriter output)
    {
        using var game = new RunningGame(options, renderer);
        var player = new Player(game, renderer, options.Shots);
        var location = $"{script.File}: start";
        try
        {
            game.Start();
            if (options.Level is { } level)
                player.OpenLevel(level, options.LevelSeed);
            foreach (var line in script.Lines)
            {
                location = $"{script.File}:{line.Number}: {line.Text}";
                output.WriteLine(location);
                line.Play(player);
            }

            location = $"{script.File}: end";
            game.Close();
            return null;
        }
        catch (ScriptException exception)
        {
            var seed = script.Seed is { } number ? $" (seed {number})" : "";
            if (renderer is not null)
                player.Shoot("failed");
            return $"{location}{seed}: {exception.Message}";
        }
    }
}
