using System.Text;

namespace Desktop.Painting;

/// <summary>Asks the driver what is wrong with a shader. The graphics library only says that something is.</summary>
static unsafe class ShaderCheck
{
    const uint PixelShader = 0x8B30;
    const uint Succeeded = 0x8B81;

    /// <summary>The driver's complaint, or none when the shader is sound.</summary>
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
        int isSound;
        getState(shader, Succeeded, &isSound);
        var log = new byte[4096];
        int used;
        fixed (byte* start = log)
            getLog(shader, log.Length, &used, start);
        delete(shader);
        return isSound != 0 ? null : Encoding.ASCII.GetString(log, 0, used).Trim();
    }
}
