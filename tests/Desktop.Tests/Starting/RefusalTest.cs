/*
 * Starts the real program as a separate process with something it must refuse, and checks that it
 * ends with exit code 1 and logs one non-empty line containing the reason. The tests go through
 * AssertRefused, which passes null as the display, or call AssertRefusedOn directly to hand over
 * an empty one. xUnit creates an instance for each case, so each gets a temporary folder of its
 * own, removed by Dispose.
 */
namespace Desktop.Tests;

/// <summary>What keeps the real program from starting is told in one line.</summary>
public sealed class RefusalTest : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("quenlith-test-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The trim drops the space after an option without a value, so the first case expects
    /// '--profile' in quotes and the second '--size 99999x99999'.
    /// </summary>
    [Theory]
    [InlineData("--profile", "")]
    [InlineData("--size", "99999x99999")]
    public void AnOptionThatCannotBeUsed(string name, string value) => AssertRefused($"'{$"{name} {value}".Trim()}'", name, value);

    [Fact]
    public void AnUnreadableSaveWhichIsLeftAlone()
    {
        var save = Path.Combine(folder, "preferences");
        // A directory where the save file belongs exists but can't be read as a file, which brings
        // about the refusal without touching permissions.
        Directory.CreateDirectory(save);

        AssertRefused("The saved progress can't be read", "--profile", folder, "--shot", Path.Combine(folder, "shot.png"));

        Assert.True(Directory.Exists(save));
    }

    /// <summary>Without arguments it would show a message box, which needs a display too.</summary>
    [Fact]
    public void AMissingDisplay()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Other systems always have one.");
        Assert.SkipWhen(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 }, "There is a second display.");

        AssertRefusedOn(display: "", "There is no display");
    }

    static void AssertRefused(string reason, params string[] arguments) => AssertRefusedOn(display: null, reason, arguments);

    static void AssertRefusedOn(string? display, string reason, params string[] arguments)
    {
        using var game = TracedProcess.Start(display, [Path.Combine(AppContext.BaseDirectory, "Quenlith.dll"), .. arguments]);
        Assert.Equal(1, game.AwaitEnd());
        Assert.Contains(reason, Assert.Single(game.Log, line => line != ""));
    }
}
