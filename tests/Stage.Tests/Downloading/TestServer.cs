using System.Collections.Concurrent;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;

namespace Stage.Tests.Downloading;

/// <summary>Serves a folder on this machine, notes every request, and misbehaves as it is told.</summary>
sealed class TestServer : IDisposable
{
    /// <summary>Answers a request in the server's place; the bytes are those of the file.</summary>
    internal delegate Task Fault(HttpResponse response, byte[] file, CancellationToken aborted);

    readonly WebApplication server;
    readonly string folder;
    int running;

    internal TestServer(string folder)
    {
        this.folder = folder;
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().UseUrls("http://127.0.0.1:0");
        server = builder.Build();
        server.Run(Answer);
        server.StartAsync().Wait();
    }

    internal string Url => server.Urls.First();

    /// <summary>By the end of the path that they are for.</summary>
    internal ConcurrentDictionary<string, Fault> Faults { get; } = [];

    /// <summary>Each request with the number of those that ran when it began, itself included.</summary>
    internal ConcurrentQueue<(string Method, string Path, int AtOnce)> Requests { get; } = [];

    /// <summary>What the answer for a path waits for.</summary>
    internal Func<string, Task> Gate { get; set; } = _ => Task.CompletedTask;

    /// <summary>Faults by the names that tests give them.</summary>
    internal static Fault Named(string fault) => fault switch
    {
        "304" or "404" or "500" => (response, _, _) => Task.FromResult(response.StatusCode = int.Parse(fault)),
        "silent" => (_, _, aborted) => Task.Delay(Timeout.Infinite, aborted),
        "stalls" => Stall,
        "hangs up" => HangUp,
        "endless" => SendEndlessly,
        "slow" => Drip,
        "no length" => (response, file, aborted) => response.Body.WriteAsync(file, aborted).AsTask(),
        "altered" => (response, file, aborted) => Send(response, [.. file[..^9], (byte)~file[^9], .. file[^8..]], aborted),
        _ => throw new ArgumentException($"There is no fault '{fault}'."),
    };

    internal static Fault Sends(byte[] other) => (response, _, aborted) => Send(response, other, aborted);

    internal static Fault Redirects(string address) => (response, _, _) =>
    {
        response.Redirect(address);
        return Task.CompletedTask;
    };

    public void Dispose()
    {
        server.StopAsync(new CancellationToken(canceled: true)).Wait();
        ((IDisposable)server).Dispose();
    }

    async Task Answer(HttpContext context)
    {
        var path = context.Request.Path.Value!;
        Requests.Enqueue((context.Request.Method, path, Interlocked.Increment(ref running)));
        try
        {
            await Gate(path);
        }
        finally
        {
            // Counted off before the answer goes out: the client may send its next request the moment it has this one.
            Interlocked.Decrement(ref running);
        }

        var file = File.Exists(folder + path) ? File.ReadAllBytes(folder + path) : null;
        var fault = Faults.FirstOrDefault(entry => path.EndsWith(entry.Key, StringComparison.Ordinal)).Value;
        await (fault ?? (file is null ? Named("404") : Send))(context.Response, file ?? [], context.RequestAborted);
    }

    static Task Send(HttpResponse response, byte[] file, CancellationToken aborted)
    {
        response.ContentLength = file.Length;
        return response.Body.WriteAsync(file, aborted).AsTask();
    }

    static async Task SendHalf(HttpResponse response, byte[] file, CancellationToken aborted)
    {
        response.ContentLength = file.Length;
        await response.Body.WriteAsync(file.AsMemory(0, file.Length / 2), aborted);
    }

    static async Task Stall(HttpResponse response, byte[] file, CancellationToken aborted)
    {
        await SendHalf(response, file, aborted);
        await Task.Delay(Timeout.Infinite, aborted);
    }

    static async Task HangUp(HttpResponse response, byte[] file, CancellationToken aborted)
    {
        await SendHalf(response, file, aborted);
        response.HttpContext.Abort();
    }

    /// <summary>Gives up at 64 MB, far beyond what the game accepts.</summary>
    static async Task SendEndlessly(HttpResponse response, byte[] file, CancellationToken aborted)
    {
        var block = new byte[1 << 16];
        for (var i = 0; i < 1024; i++)
            await response.Body.WriteAsync(block, aborted);
    }

    /// <summary>Takes about a second, in ten pieces.</summary>
    static async Task Drip(HttpResponse response, byte[] file, CancellationToken aborted)
    {
        foreach (var piece in file.Chunk(file.Length / 10 + 1))
        {
            await response.Body.WriteAsync(piece, aborted);
            await Task.Delay(100, aborted);
        }
    }
}
