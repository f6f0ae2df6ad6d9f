using System.Reflection;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Whether the window is minimised, which the graphics library doesn't tell.</summary>
sealed partial class WindowState(Microsoft.Xna.Framework.GameWindow window)
{
    const string Library = "SDL2";
    const uint Minimised = 0x40;

    static WindowState() => NativeLibrary.SetDllImportResolver(Assembly.GetExecutingAssembly(), Resolve);

    internal bool IsMinimised { get; private set; }

    /// <summary>The new state if it has changed since the last call.</summary>
    internal bool? HasChangedToMinimised
    {
        get
        {
            var isMinimised = (GetFlags(window.Handle) & Minimised) != 0;
            if (isMinimised == IsMinimised)
                return null;

            IsMinimised = isMinimised;
            return isMinimised;
        }
    }

    /// <summary>Finds the very library that the window was made with.</summary>
    static nint Resolve(string name, Assembly assembly, DllImportSearchPath? path)
    {
        if (name != Library)
            return 0;

        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.Load(file, typeof(Microsoft.Xna.Framework.Game).Assembly, path);
    }

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags")]
    private static partial uint GetFlags(nint window);
}
