using Engine.Platform;

namespace Engine.Tests.Platform;

public class AddressOpenerTest : GameTest
{
    [Theory]
    [InlineData("https://example.org/a b?c=d", "https://example.org/a%20b?c=d")]
    [InlineData("HTTP://example.org", "http://example.org/")]
    [InlineData("mailto:somebody@example.org", "mailto:somebody@example.org")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("/etc/passwd", null)]
    [InlineData("example.org", null)]
    [InlineData("javascript:alert(1)", null)]
    [InlineData("ssh://-oProxyCommand=x/", null)]
    [InlineData("", null)]
    public void OnlyWebAndMailAddressesReachTheSystem(string address, string? opened)
    {
        string? received = null;
        AddressOpener.Opener = uri => received = uri.AbsoluteUri;

        var isOpened = AddressOpener.Open(address);

        Assert.Equal((opened, opened is not null), (received, isOpened));
        Assert.Equal(opened is null ? 1 : 0, log.Texts(LogLevel.Error).Length);
        StaticState.Reset();
        Assert.Null(AddressOpener.Opener);
    }
}
