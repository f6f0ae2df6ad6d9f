using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>A display that nobody sees, for drawing where there is none. Elsewhere it does nothing.</summary>
sealed partial class VirtualDisplay : IDisposable
{
    readonly Process? server;

    VirtualDisplay(Process? server) => this.server = server;

    internal static bool IsRealOneThere => !OperatingSystem.IsLinux() || Has("DISPLAY") || Has("WAYLAND_DISPLAY");

    /// <summary>Finds a display, or starts one that ends with the last window on it.</summary>
    internal static VirtualDisplay Open()
    {
        if (IsRealOneThere)
            return new VirtualDisplay(null);

        var start = new ProcessStartInfo("Xvfb") { RedirectStandardOutput = true, RedirectStandardError = true };
        foreach (var argument in "-displayfd 1 -screen 0 2400x4000x24 -nolisten tcp -terminate".Split(' '))
            start.ArgumentList.Add(argument);

        try
        {
            var server = Process.Start(start)!;
            server.ErrorDataReceived += static (_, _) => { };
            server.BeginErrorReadLine();
            var number = server.StandardOutput.ReadLine()
                ?? throw new InvalidOperationException("Xvfb exited before it reported its display number.");

            // The window library asks the C library, which doesn't see what .NET sets.
            SetNative("DISPLAY", $":{number}", 1);
            return new VirtualDisplay(server);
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

        if (!server.WaitForExit(1000))
            server.Kill();
        server.Dispose();
    }

    static bool Has(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetNative(string name, string value, int overwrites);
}
