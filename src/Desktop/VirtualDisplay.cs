using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Starts an Xvfb display for rendering on a headless machine. Does nothing where a real display exists.</summary>
sealed partial class VirtualDisplay : IDisposable
{
    readonly Process? server;

    /// <summary>How long the server may take to exit by itself before it is killed.</summary>
    TimeSpan exitTimeout;

    VirtualDisplay(Process? server, string? name)
    {
        this.server = server;
        Name = name;
    }

    internal static bool HasRealDisplay => !OperatingSystem.IsLinux() || Has("DISPLAY") || Has("WAYLAND_DISPLAY");

    /// <summary>What the variable DISPLAY must hold for a program to use it; null where the real display is used.</summary>
    internal string? Name { get; }

    /// <summary>Finds a display for this process, or starts one that ends with the last window on it.</summary>
    internal static VirtualDisplay Open()
    {
        if (HasRealDisplay)
            return new VirtualDisplay(server: null, name: null);

        var display = Start(width: 2400, height: 4000, "-terminate");
        display.exitTimeout = TimeSpan.FromSeconds(1);

        // SDL reads the C library's environment, which doesn't see variables set through .NET.
        SetNative("DISPLAY", display.Name!, 1);
        return display;
    }

    /// <summary>Starts a display for other processes, with further options of Xvfb.</summary>
    internal static VirtualDisplay Start(int width, int height, params string[] options)
    {
        string[] arguments = ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp", .. options];
        try
        {
            var server = Process.Start(new ProcessStartInfo("Xvfb", arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
            server.ErrorDataReceived += static (_, _) => { };
            server.BeginErrorReadLine();
            var number = server.StandardOutput.ReadLine()
                ?? throw new InvalidOperationException("Xvfb exited before it reported its display number.");
            return new VirtualDisplay(server, $":{number}");
        }
        catch (System.ComponentModel.Win32Exception exception)
        {
            throw new InvalidOperationException(
                "There is no display to draw on. Please run tools/display.sh once, which installs a virtual one.", exception);
        }
    }

    public void Dispose()
    {
        if (server is null)
            return;

        if (!server.WaitForExit(exitTimeout))
            server.Kill();
        server.Dispose();
    }

    static bool Has(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetNative(string name, string value, int overwrites);
}
