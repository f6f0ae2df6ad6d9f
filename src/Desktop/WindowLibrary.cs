using System.Reflection;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The native library that the graphics library makes its window with, for what that doesn't tell.</summary>
static unsafe partial class WindowLibrary
{
    /// <summary>The part of the library that plays sound.</summary>
    internal const uint Sound = 0x10;

    /// <summary>The flag of a message box that shows an information icon.</summary>
    internal const uint InformationBox = 0x40;

    const string Name = "SDL2";

    static WindowLibrary() => NativeLibrary.SetDllImportResolver(Assembly.GetExecutingAssembly(), Resolve);

    /// <summary>Finds the very library that the window was made with.</summary>
    static nint Resolve(string name, Assembly assembly, DllImportSearchPath? path)
    {
        if (name != Name)
            return 0;

        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.Load(file, typeof(Microsoft.Xna.Framework.Game).Assembly, path);
    }

    /// <summary>A window that it opens is seen. Where it finds no display, it draws for nobody.</summary>
    internal static bool HasDisplay => Marshal.PtrToStringUTF8(GetDriver()) is not ("offscreen" or "dummy");

    [LibraryImport(Name, EntryPoint = "SDL_GetCurrentVideoDriver")]
    private static partial nint GetDriver();

    [LibraryImport(Name, EntryPoint = "SDL_GetWindowFlags")]
    internal static partial uint GetFlags(nint window);

    /// <summary>Dots per inch of a display: diagonal, across and down. 0 if it knows them.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_GetDisplayDPI")]
    internal static partial int GetDisplayDots(int display, out float diagonal, out float across, out float down);

    /// <summary>Has every event of the window told as soon as it is there.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_AddEventWatch")]
    internal static partial void Watch(delegate* unmanaged[Cdecl]<nint, WindowEvent*, int> watcher, nint data);

    [LibraryImport(Name, EntryPoint = "SDL_GL_GetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    internal static partial void* FindGraphicsFunction(string name);

    /// <summary>A picture as the library knows it, on top of pixels that must stay until it is freed.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_CreateRGBSurfaceFrom")]
    internal static partial nint CreateSurface(byte* pixels, int width, int height, int depth, int rowBytes,
        uint red, uint green, uint blue, uint alpha);

    [LibraryImport(Name, EntryPoint = "SDL_FreeSurface")]
    internal static partial void FreeSurface(nint surface);

    [LibraryImport(Name, EntryPoint = "SDL_SetWindowIcon")]
    internal static partial void SetIcon(nint window, nint surface);

    /// <summary>Shows a message box and waits until it is closed. It needs no window; returns 0 on success.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    internal static partial int ShowMessageBox(uint flags, string title, string message, nint window);

    /// <summary>Makes a part of the library ready; 0 if it is.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_InitSubSystem")]
    internal static partial int Begin(uint part);

    /// <summary>Opens a sound device, the standard one without a name, that stands still at first; 0 if there is none.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_OpenAudioDevice", StringMarshalling = StringMarshalling.Utf8)]
    internal static partial uint OpenSoundDevice(string? device, int records, in SoundFormat wished, nint given, int changes);

    [LibraryImport(Name, EntryPoint = "SDL_PauseAudioDevice")]
    internal static partial void PauseSoundDevice(uint device, int isPaused);

    [LibraryImport(Name, EntryPoint = "SDL_CloseAudioDevice")]
    internal static partial void CloseSoundDevice(uint device);
}
