using System.Net;
using System.Text;

namespace Engine.Platform;

/// <summary>
/// An HTTP request that runs in the background and is polled through <see cref="IsDone"/>. Failures are reported in
/// <see cref="Error"/>. Addresses that begin with "file://" or "jar:file://" read local files.
/// </summary>
public sealed class WebRequest(string address) : IDisposable
{
    const int MaxRedirects = 20;

    static readonly HttpClient client = new(new SocketsHttpHandler { AllowAutoRedirect = false, Proxy = new OutboundProxy() })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    readonly CancellationTokenSource cancellation = new();
    volatile Dictionary<string, string> headers = [];
    volatile string? error;
    volatile bool isDone;
    long downloadedBytes;
    long status;

    public string Address => address;

    /// <summary>Whether to send a HEAD request.</summary>
    public bool IsHead { get; init; }

    /// <summary>The file to download to, written only once the body is complete; null keeps the body in memory.</summary>
    public string? BodyPath { get; set; }

    /// <summary>Whether to send a GET request but stop after the headers.</summary>
    public bool DiscardsBody { get; init; }

    /// <summary>The size limit of the body. A longer one fails the request.</summary>
    public long MaxBytes { get; init; } = long.MaxValue;

    public bool IsDone => isDone;

    /// <summary>Null unless the request failed. A status of 400 or above is an error, and so is a redirect that was not followed.</summary>
    public string? Error => error;

    /// <summary>The HTTP status code; 0 until a response arrives.</summary>
    public long Status => Interlocked.Read(ref status);

    public long DownloadedBytes => Interlocked.Read(ref downloadedBytes);

    /// <summary>The body as it was sent, once done.</summary>
    public byte[] Bytes { get; private set; } = [];

    /// <summary>The body as text: UTF-8, unless a byte-order mark says otherwise.</summary>
    public string Text => new StreamReader(new MemoryStream(Bytes), Encoding.UTF8).ReadToEnd();

    /// <summary>Whether a download can be trusted to come from that address: only over https, or over plain http from this machine.</summary>
    public static bool IsTrusted(Uri address) => address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback;

    public string? GetHeader(string name) => headers.GetValueOrDefault(name.ToLowerInvariant());

    public void Send()
    {
        var endTransfer = Transfers.Begin();
        Task.Run(async () =>
        {
            await Run();
            endTransfer();
        });
    }

    /// <summary>Blocks until the request is done.</summary>
    public void SendAndWait()
    {
        Send();
        while (!IsDone)
            Thread.Sleep(1);
    }

    /// <summary>Cancels the transfer. The status and headers received so far stay readable.</summary>
    public void Abort()
    {
        lock (cancellation)
            cancellation.Cancel();
    }

    public void Dispose() => Abort();

    async Task Run()
    {
        try
        {
            var path = address.StartsWith("jar:", StringComparison.Ordinal) ? address[4..] : address;
            if (path.StartsWith("file://", StringComparison.Ordinal))
                await Receive(File.OpenRead(path[7..]));
            else
                await Fetch();
        }
        catch (Exception exception)
        {
            error = exception is OperationCanceledException ? "The request was aborted" : exception.Message;
        }
        finally
        {
            isDone = true;
        }
    }

    async Task Fetch()
    {
        using var response = await GetResponse();
        headers = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key.ToLowerInvariant(), header => string.Join(", ", header.Value));
        Interlocked.Exchange(ref status, (long)response.StatusCode);

        if (response.StatusCode is >= HttpStatusCode.MultipleChoices and not HttpStatusCode.NotModified)
            error = $"{(int)response.StatusCode} {response.ReasonPhrase}";
        else if (!IsHead && !DiscardsBody)
            await Receive(await response.Content.ReadAsStreamAsync(cancellation.Token));
    }

    /// <summary>Follows redirects. One that loops, has no target or leads to an untrusted address is returned itself.</summary>
    async Task<HttpResponseMessage> GetResponse()
    {
        var target = new Uri(address);
        for (var redirects = 0; ; redirects++)
        {
            using var request = new HttpRequestMessage(IsHead ? HttpMethod.Head : HttpMethod.Get, target);
            var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancellation.Token);
            if (redirects == MaxRedirects || FindNextAddress(response, target) is not { } next)
                return response;

            response.Dispose();
            target = next;
        }
    }

    static Uri? FindNextAddress(HttpResponseMessage response, Uri from)
    {
        var isRedirect = response.StatusCode is HttpStatusCode.Moved or HttpStatusCode.Found or HttpStatusCode.SeeOther
            or HttpStatusCode.TemporaryRedirect or HttpStatusCode.PermanentRedirect;
        if (!isRedirect || response.Headers.Location is not { } location)
            return null;

        var next = new Uri(from, location);
        var losesEncryption = from.Scheme == Uri.UriSchemeHttps && next.Scheme != Uri.UriSchemeHttps;
        return IsTrusted(next) && !losesEncryption ? next : null;
    }

    async Task Receive(Stream body)
    {
        await using var source = body;
        if (BodyPath is null)
        {
            var memory = new MemoryStream();
            await Copy(source, memory);
            Bytes = memory.ToArray();
            return;
        }

        var partPath = $"{BodyPath}.{Guid.NewGuid():n}";
        try
        {
            await using (var file = File.Create(partPath))
                await Copy(source, file);
            lock (cancellation)
            {
                cancellation.Token.ThrowIfCancellationRequested();
                File.Move(partPath, BodyPath, overwrite: true);
            }
        }
        finally
        {
            File.Delete(partPath);
        }
    }

    async Task Copy(Stream source, Stream target)
    {
        var buffer = new byte[65536];
        while (await source.ReadAsync(buffer, cancellation.Token) is > 0 and var count)
        {
            if (DownloadedBytes + count > MaxBytes)
                throw new InvalidDataException($"The body is longer than {MaxBytes} bytes");

            await target.WriteAsync(buffer.AsMemory(0, count), cancellation.Token);
            Interlocked.Add(ref downloadedBytes, count);
        }
    }
}
