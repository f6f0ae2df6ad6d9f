using System.Net;
using System.Net.Sockets;
using WebRequest = Engine.Platform.WebRequest;

namespace Engine.Tests.Platform;

public sealed class WebRequestTest : GameTest
{
    readonly HttpListener server;
    readonly string root;

    public WebRequestTest()
    {
        // No free port can be asked for, so take the first that is. A listener that could not start is closed for good.
        for (var port = 20000 + Random.Shared.Next(20000); ; port++)
            try
            {
                root = $"http://localhost:{port}/";
                server = new HttpListener { Prefixes = { root } };
                server.Start();
                break;
            }
            catch (HttpListenerException)
            {
            }
        Task.Run(Serve);
    }

    public override void Dispose()
    {
        server.Close();
        base.Dispose();
    }

    async Task Serve()
    {
        while (server.IsListening)
        {
            var context = await server.GetContextAsync();
            var page = context.Request.Url!.AbsolutePath.Trim('/');
            context.Response.Headers["ETag"] = page;
            context.Response.StatusCode = int.TryParse(page, out var status) ? status : 200;
            if ((page == "loop" ? root + page : context.Request.QueryString["to"]) is { } target)
                context.Response.Redirect(target);
            if (page == "stalled")
            {
                context.Response.ContentLength64 = 100;
                await context.Response.OutputStream.WriteAsync(new byte[10]);
                await context.Response.OutputStream.FlushAsync();
                continue;
            }
            if (context.Request.HttpMethod == "HEAD")
                context.Response.ContentLength64 = 1234;
            else if (status != 304)
                await context.Response.OutputStream.WriteAsync("\ufeffhällo"u8.ToArray());
            context.Response.Close();
        }
    }

    static WebRequest Finish(WebRequest request)
    {
        WaitForBackground(() => request.IsDone);
        return request;
    }

    static WebRequest Fetch(WebRequest request)
    {
        request.Send();
        return Finish(request);
    }

    [Theory]
    [InlineData("page", 200, false, "hällo")]
    [InlineData("304", 304, false, "")]
    [InlineData("404", 404, true, "")]
    [InlineData("500", 500, true, "")]
    public void AnAnswerIsAnErrorFrom400On(string page, int status, bool isError, string text)
    {
        using var request = Fetch(new WebRequest(root + page));

        Assert.Equal((status, isError, text, page),
            (request.Status, request.Error is not null, request.Text, request.GetHeader("etag")));
    }

    [Fact]
    public void NoProxyAnswersForThisMachine()
    {
        var before = HttpClient.DefaultProxy;
        HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:9");
        try
        {
            Assert.Null(Fetch(new WebRequest(root + "page")).Error);
        }
        finally
        {
            HttpClient.DefaultProxy = before;
        }
    }

    /// <summary>The address 0.0.0.0 also leads to this machine, but not by its name.</summary>
    [Fact]
    public void RedirectsAreFollowedOnlyToTrustedAddresses()
    {
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        var untrusted = $"http://0.0.0.0:{((IPEndPoint)other.LocalEndpoint).Port}/";

        using var followed = Fetch(new WebRequest(RedirectTo(RedirectTo(root + "page"))));
        using var refused = Fetch(new WebRequest(RedirectTo(RedirectTo(untrusted))));
        using var endless = Fetch(new WebRequest(root + "loop"));

        Assert.Equal((200, null, "hällo"), (followed.Status, followed.Error, followed.Text));
        Assert.Equal((302, ""), (refused.Status, refused.Text));
        Assert.NotNull(refused.Error);
        Assert.False(other.Pending());
        Assert.NotNull(endless.Error);

        string RedirectTo(string target) => $"{root}moved?to={Uri.EscapeDataString(target)}";
    }

    [Fact]
    public void AHeadRequestTellsTheLengthAndFetchesNothing()
    {
        using var request = Fetch(new WebRequest(root + "page") { IsHead = true });

        Assert.Equal(("1234", 0, null), (request.GetHeader("Content-Length"), request.DownloadedBytes, request.Error));
    }

    [Fact]
    public void AnAbortedDownloadLeavesTheOldFile()
    {
        var path = Path.Combine(folder, "level");
        using (var whole = Fetch(new WebRequest(root + "page") { BodyPath = path }))
            Assert.Null(whole.Error);
        var content = File.ReadAllBytes(path);

        using var request = new WebRequest(root + "stalled") { BodyPath = path };
        request.Send();
        WaitForBackground(() => request.DownloadedBytes > 0);
        Assert.False(request.IsDone);
        request.Abort();
        Finish(request);

        Assert.Equal((200, "stalled"), (request.Status, request.GetHeader("ETag")));
        Assert.NotNull(request.Error);
        Assert.Equal(content, File.ReadAllBytes(path));
        Assert.Single(Directory.GetFiles(folder));
    }

    [Fact]
    public void LocalFilesAreReadThroughTheirPrefixes()
    {
        var path = Path.Combine(folder, "100% sure #1");
        File.WriteAllText(path, "text");

        Assert.Equal("text", Fetch(new WebRequest("file://" + path)).Text);
        Assert.Equal("text", Fetch(new WebRequest("jar:file://" + path)).Text);
        Assert.NotNull(Fetch(new WebRequest("file://" + path + "x")).Error);
        Assert.NotNull(Fetch(new WebRequest("no address")).Error);
    }
}
