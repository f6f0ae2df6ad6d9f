using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>SDL_Event, a union whose valid fields depend on the kind.</summary>
[StructLayout(LayoutKind.Explicit, Size = 56)]
unsafe struct WindowEvent
{
    internal const uint Window = 0x200;
    internal const uint KeyDown = 0x300;
    internal const uint Text = 0x303;
    internal const uint MouseMove = 0x400;
    internal const uint MouseDown = 0x401;
    internal const uint MouseUp = 0x402;
    internal const uint MouseWheel = 0x403;

    /// <summary>SDL_WINDOWEVENT_LEAVE: the mouse has left the window.</summary>
    internal const byte MouseLeft = 11;

    /// <summary>SDL_TOUCH_MOUSEID: the mouse id of events that come from a touch screen.</summary>
    internal const uint FingerMouse = uint.MaxValue;

    [FieldOffset(0)] internal uint kind;
    [FieldOffset(12)] internal byte windowChange;

    [FieldOffset(12)] internal uint mouse;
    [FieldOffset(16)] internal byte button;
    [FieldOffset(20)] internal int x;
    [FieldOffset(24)] internal int y;

    [FieldOffset(28)] internal float wheelX;
    [FieldOffset(32)] internal float wheelY;

    [FieldOffset(13)] internal bool isRepeated;
    [FieldOffset(20)] internal int key;

    /// <summary>Null-terminated UTF-8.</summary>
    [FieldOffset(12)] internal fixed byte text[32];
}
