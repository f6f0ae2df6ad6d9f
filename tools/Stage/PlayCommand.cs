using Desktop;
using Engine;

namespace Stage;

/// <summary>Plays a script, as often as it asks for, and tells in which line it failed.</summary>
static class PlayCommand
{
    internal static int Run(string[] arguments, TextWriter output, TextWriter errors)
    {
        if (arguments is ["--help"])
        {
            output.WriteLine(Options.Help);
            return 0;
        }

        if (Options.Read(arguments) is not { } options)
        {
            errors.WriteLine(Options.Help);
            return 1;
        }

        Log.Output = output;
        try
        {
            var scripts = ScriptReader.Read(options.Script);
            using var studio = scripts[0].TakesPictures ? new Studio() : null;
            var failures = scripts.Select(script => Play(script, options, studio, output)).OfType<string>().ToList();
            failures.ForEach(errors.WriteLine);
            return failures.Count == 0 ? 0 : 1;
        }
        catch (Exception exception) when (exception is ScriptException or IOException or UnauthorizedAccessException or InvalidOperationException)
        {
            errors.WriteLine(exception.Message);
            return 1;
        }
    }

    /// <summary>Gives what went wrong, if anything did.</summary>
    static string? Play(Script script, Options options, Studio? studio, TextWriter output)
    {
        using var game = new RunningGame(options, studio);
        var player = new Player(game, studio, options.Shots);
        var place = $"{script.File}: start";
        try
        {
            game.Start();
            foreach (var line in script.Lines)
            {
                place = $"{script.File}:{line.Number}: {line.Text}";
                output.WriteLine(place);
                line.Play(player);
            }

            place = $"{script.File}: end";
            game.Close();
            return null;
        }
        catch (ScriptException exception)
        {
            var seed = script.Seed is { } number ? $" (seed {number})" : "";
            if (studio is not null)
                player.Shoot("failed");
            return $"{place}{seed}: {exception.Message}";
        }
    }
}
