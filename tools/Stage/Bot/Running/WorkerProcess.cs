using System.CommandLine;
using System.Diagnostics;
using System.Text.Json;

namespace Stage.Bot;

/// <summary>A worker process for plays: it reads one JSON request per line and answers each with one line.</summary>
sealed class WorkerProcess : IDisposable
{
    const string CommandName = "bot-worker";

    /// <summary>Real time after which a play counts as hanging inside one frame.</summary>
    static readonly TimeSpan timeout = TimeSpan.FromMinutes(5);

    Process? process;

    /// <summary>The command that the worker runs. It exits when its input ends.</summary>
    internal static Command CreateCommand()
    {
        var command = new Command(CommandName) { Hidden = true };
        command.SetAction(_ =>
        {
            using var game = new BotGame();
            while (Console.ReadLine() is { } line)
                Console.WriteLine(JsonSerializer.Serialize(game.Play(JsonSerializer.Deserialize<PlayRequest>(line)!)));
        });
        return command;
    }

    /// <summary>A worker that crashes or hangs is a fault of that play; the next play gets a new one.</summary>
    internal PlayResult Play(PlayRequest request)
    {
        process ??= Process.Start(new ProcessStartInfo("dotnet", [typeof(WorkerProcess).Assembly.Location, CommandName])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;

        process.StandardInput.WriteLine(JsonSerializer.Serialize(request));
        var answer = process.StandardOutput.ReadLineAsync();
        if (answer.Wait(timeout) && answer.Result is { } line)
            return JsonSerializer.Deserialize<PlayResult>(line)!;

        var fault = answer.IsCompleted ? "the game's process crashed" : "the game's process hangs";
        process.Kill();
        Dispose();
        return new PlayResult(request) { Fault = fault };
    }

    public void Dispose()
    {
        process?.StandardInput.Close();
        process?.WaitForExit();
        process?.Dispose();
        process = null;
    }
}
