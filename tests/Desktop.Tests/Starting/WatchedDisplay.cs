using System.Buffers.Binary;
using System.Diagnostics;
using Engine.Drawing;

namespace Desktop.Tests;

/// <summary>A virtual display whose pixels can be read and whose mouse can be clicked from outside the program that uses it.</summary>
sealed class WatchedDisplay(int width, int height, string folder) : IDisposable
{
    readonly VirtualDisplay display = VirtualDisplay.Start(width, height, "-noreset", "-fbdir", folder);

    internal static bool IsInstalled => OperatingSystem.IsLinux() && IsOnPath("Xvfb") && IsOnPath("xdotool");

    internal string Name => display.Name!;

    /// <summary>Xvfb keeps its screen in a file: a header, then blue, green, red and a spare byte for each pixel.</summary>
    internal Picture Capture()
    {
        var file = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0"));
        var picture = new Picture(width, height);
        var screen = file.AsSpan(^picture.Pixels.Length);
        for (var i = 0; i < screen.Length; i += 4)
            BinaryPrimitives.WriteUInt32BigEndian(picture.Pixels.AsSpan(i), BinaryPrimitives.ReadUInt32LittleEndian(screen[i..]) << 8 | 0xFF);
        return picture;
    }

    /// <summary>The point is counted from the upper left.</summary>
    internal void Click(int x, int y) => Request($"mousemove {x} {y} click 1");

    /// <summary>Returns when the picture that is being painted is whole: the server answers one request after another.</summary>
    internal void FinishPainting() => Request("getmouselocation");

    public void Dispose() => display.Dispose();

    void Request(string command)
    {
        var start = new ProcessStartInfo("xdotool", command) { RedirectStandardOutput = true };
        start.Environment["DISPLAY"] = Name;
        using var request = Process.Start(start)!;
        request.StandardOutput.ReadToEnd();
        request.WaitForExit();
    }

    static bool IsOnPath(string program) =>
        Environment.GetEnvironmentVariable("PATH")!.Split(Path.PathSeparator).Any(place => File.Exists(Path.Combine(place, program)));
}
