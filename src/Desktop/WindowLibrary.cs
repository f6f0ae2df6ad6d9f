using System.Reflection;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Bindings to SDL, the native library under MonoGame's window, for what MonoGame doesn't expose.</summary>
static unsafe partial class WindowLibrary
{
    /// <summary>SDL_INIT_AUDIO.</summary>
    internal const uint AudioSubSystem = 0x10;

    /// <summary>The flag of a message box that shows an information icon.</summary>
    internal const uint InformationBox = 0x40;

    const string Name = "SDL2";

    static WindowLibrary() => NativeLibrary.SetDllImportResolver(Assembly.GetExecutingAssembly(), Resolve);

    /// <summary>Loads the same copy of SDL that MonoGame uses.</summary>
    static nint Resolve(string name, Assembly assembly, DllImportSearchPath? path)
    {
        if (name != Name)
            return 0;

        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.Load(file, typeof(Microsoft.Xna.Framework.Game).Assembly, path);
    }

    /// <summary>False if SDL found no display and fell back to an invisible video driver.</summary>
    internal static bool HasDisplay => Marshal.PtrToStringUTF8(GetDriver()) is not ("offscreen" or "dummy");

    [LibraryImport(Name, EntryPoint = "SDL_GetCurrentVideoDriver")]
    private static partial nint GetDriver();

    [LibraryImport(Name, EntryPoint = "SDL_GetWindowFlags")]
    internal static partial uint GetFlags(nint window);

    /// <summary>Shows a minimised window again.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_RestoreWindow")]
    internal static partial void Restore(nint window);

    /// <summary>Reads a display's dots per inch; returns 0 on success.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_GetDisplayDPI")]
    internal static partial int GetDisplayDpi(int display, out float diagonal, out float horizontal, out float vertical);

    /// <summary>Registers a callback that receives each event as it arrives.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_AddEventWatch")]
    internal static partial void AddEventWatch(delegate* unmanaged[Cdecl]<nint, WindowEvent*, int> watcher, nint data);

    [LibraryImport(Name, EntryPoint = "SDL_GL_GetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    internal static partial void* FindGraphicsFunction(string name);

    /// <summary>Shows a message box and waits until it is closed. It needs no window; returns 0 on success.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    internal static partial int ShowMessageBox(uint flags, string title, string message, nint window);

    /// <summary>Initializes a subsystem; returns 0 on success.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_InitSubSystem")]
    internal static partial int InitSubSystem(uint subSystem);

    /// <summary>Opens an audio device, paused; a null name is the default device. Returns 0 on failure.</summary>
    [LibraryImport(Name, EntryPoint = "SDL_OpenAudioDevice", StringMarshalling = StringMarshalling.Utf8)]
    internal static partial uint OpenSoundDevice(string? device, int isCapture, in SoundFormat desired, nint obtained, int allowedChanges);

    [LibraryImport(Name, EntryPoint = "SDL_PauseAudioDevice")]
    internal static partial void PauseSoundDevice(uint device, int isPaused);
}
