using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Touch;
using Microsoft.Xna.Framework;

namespace Desktop;

/// <summary>
/// Forwards mouse, touch and keyboard events to the game. It uses an SDL event watch, since polling once a frame would lose quick
/// clicks in slow frames.
/// </summary>
static unsafe class WindowInput
{
    static readonly System.Numerics.Vector2 outside = new(-1);

    static GameWindow? window;

    internal static void Listen(GameWindow window)
    {
        if (WindowInput.window is null)
            WindowLibrary.AddEventWatch(&OnEvent, 0);
        WindowInput.window = window;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int OnEvent(nint data, WindowEvent* sdlEvent)
    {
        ref var e = ref *sdlEvent;
        switch (e.kind)
        {
            case WindowEvent.MouseMove:
                Input.MoveTo(PointOf(e));
                break;
            case WindowEvent.MouseDown when e.button == 1:
                Input.Press(PointOf(e));
                break;
            case WindowEvent.MouseDown when e.button == 3:
                Input.PressSecondButton();
                break;
            case WindowEvent.MouseUp when e.button == 1:
                Input.Lift();
                if (e.mouse != WindowEvent.FingerMouse)
                    Input.MoveTo(PointOf(e));
                break;
            case WindowEvent.MouseWheel:
                Input.Scroll(new System.Numerics.Vector2(e.wheelX, e.wheelY));
                break;
            case WindowEvent.Window when e.windowChange == WindowEvent.MouseLeft && !Finger.IsDown:
                Input.MoveTo(outside);
                break;
            case WindowEvent.KeyDown when KeyOf(e.key) is { } key:
                Input.Press(key, e.isRepeated);
                break;
            case WindowEvent.Text:
                fixed (byte* text = e.text)
                    Input.Type(Marshal.PtrToStringUTF8((nint)text)!);
                break;
        }

        return 0;
    }

    static System.Numerics.Vector2 PointOf(in WindowEvent e)
    {
        var area = window!.ClientBounds;
        return Letterbox.In(area.Width, area.Height).ToScreen(new Point(e.x, e.y));
    }

    static Key? KeyOf(int code) => code switch
    {
        27 => Key.Escape,
        13 or 0x40000058 => Key.Enter,
        32 => Key.Space,
        8 => Key.Backspace,
        127 => Key.Delete,
        0x40000050 => Key.Left,
        0x4000004F => Key.Right,
        0x40000052 => Key.Up,
        0x40000051 => Key.Down,
        0x4000004A => Key.Home,
        0x4000004D => Key.End,
        0x4000003A => Key.F1,
        'z' => Key.Z,
        'x' => Key.X,
        'c' => Key.C,
        'v' => Key.V,
        _ => null,
    };
}
