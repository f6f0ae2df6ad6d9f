using System.Text;

namespace Desktop.Painting;

/// <summary>Compiles a shader through OpenGL to get the driver's error log, which MonoGame doesn't pass on.</summary>
static unsafe class ShaderCheck
{
    const uint PixelShader = 0x8B30;
    const uint CompileStatus = 0x8B81;

    /// <summary>The driver's error log, or null if the shader compiles.</summary>
    internal static string? FindFault(string code)
    {
        var create = (delegate* unmanaged<uint, uint>)WindowLibrary.FindGraphicsFunction("glCreateShader");
        var setSource = (delegate* unmanaged<uint, int, byte**, int*, void>)WindowLibrary.FindGraphicsFunction("glShaderSource");
        var compile = (delegate* unmanaged<uint, void>)WindowLibrary.FindGraphicsFunction("glCompileShader");
        var getState = (delegate* unmanaged<uint, uint, int*, void>)WindowLibrary.FindGraphicsFunction("glGetShaderiv");
        var getLog = (delegate* unmanaged<uint, int, int*, byte*, void>)WindowLibrary.FindGraphicsFunction("glGetShaderInfoLog");
        var delete = (delegate* unmanaged<uint, void>)WindowLibrary.FindGraphicsFunction("glDeleteShader");

        var shader = create(PixelShader);
        var bytes = Encoding.ASCII.GetBytes(code);
        fixed (byte* start = bytes)
        {
            var text = start;
            var length = bytes.Length;
            setSource(shader, 1, &text, &length);
        }

        compile(shader);
        int isCompiled;
        getState(shader, CompileStatus, &isCompiled);
        var log = new byte[4096];
        int used;
        fixed (byte* start = log)
            getLog(shader, log.Length, &used, start);
        delete(shader);
        return isCompiled != 0 ? null : Encoding.ASCII.GetString(log, 0, used).Trim();
    }
}
