using System.Text;

namespace Desktop.Painting;

/// <summary>Wraps GLSL in MonoGame's compiled effect format (MGFX), so that no shader compiler is needed.</summary>
static class CompiledEffect
{
    const byte FormatVersion = 11;
    const byte OpenGl = 0;

    /// <summary>MonoGame's EffectParameterClass and EffectParameterType values.</summary>
    const byte Vector = 1, Matrix = 2, Object = 3, Float = 3, Texture = 7;

    static readonly byte[] signature = "MGFX"u8.ToArray();

    /// <summary>The vertex attributes: their names in the vertex shader, and their VertexElementUsage.</summary>
    static readonly (string Name, byte Usage)[] attributes = [("vs_v0", 0), ("vs_v1", 1), ("vs_v2", 2), ("vs_v3", 3)];

    /// <param name="source">The pixel shader.</param>
    /// <param name="vertexShader">The whole vertex shader, whose only uniform is the matrix.</param>
    /// <param name="key">A unique key, by which MonoGame caches effects.</param>
    internal static byte[] Pack(EffectSource source, string vertexShader, int key)
    {
        using var stream = new MemoryStream();
        using var file = new BinaryWriter(stream, Encoding.UTF8);
        file.Write(signature);
        file.Write(FormatVersion);
        file.Write(OpenGl);
        file.Write(key);

        // The matrix is the first parameter, then come the numbers and then the textures.
        var hasNumbers = source.Numbers.Count > 0;
        file.Write(hasNumbers ? 2 : 1);
        WriteBuffer(file, "vs_uniforms_vec4", 64, 0, 1);
        if (hasNumbers)
            WriteBuffer(file, "ps_uniforms_vec4", source.Numbers.Count * 16, 1, source.Numbers.Count);

        file.Write(2);
        WriteShader(file, isVertex: true, "Vertex.vert", vertexShader, source, buffer: 0);
        WriteShader(file, isVertex: false, source.Name, source.Code, source, buffer: hasNumbers ? 1 : null);

        file.Write(1 + source.Numbers.Count + source.Textures.Count);
        WriteParameter(file, "viewProjection", Matrix, Float, rows: 4, columns: 4);
        foreach (var number in source.Numbers)
            WriteParameter(file, number.Name, Vector, Float, rows: 1, columns: 4);
        foreach (var texture in source.Textures)
            WriteParameter(file, texture, Object, Texture, rows: 0, columns: 0);

        WriteTechnique(file);
        file.Write(signature);
        return stream.ToArray();
    }

    static void WriteBuffer(BinaryWriter file, string name, int bytes, int firstParameter, int count)
    {
        file.Write(name);
        file.Write((short)bytes);
        file.Write(count);
        for (var i = 0; i < count; i++)
        {
            file.Write(firstParameter + i);
            file.Write((ushort)(i * 16));
        }
    }

    static void WriteShader(BinaryWriter file, bool isVertex, string name, string code, EffectSource source, int? buffer)
    {
        file.Write(isVertex);
        file.Write(name);
        file.Write("main");
        var bytes = Encoding.ASCII.GetBytes(code);
        file.Write(bytes.Length);
        file.Write(bytes);

        var textures = isVertex ? 0 : source.Textures.Count;
        file.Write((byte)textures);
        for (var i = 0; i < textures; i++)
        {
            file.Write((byte)0);
            file.Write((byte)i);
            file.Write((byte)i);
            file.Write(false);
            file.Write($"ps_s{i}");
            file.Write((byte)(1 + source.Numbers.Count + i));
        }

        file.Write((byte)(buffer is null ? 0 : 1));
        if (buffer is { } index)
            file.Write((byte)index);

        file.Write((byte)(isVertex ? attributes.Length : 0));
        if (!isVertex)
            return;

        foreach (var (attribute, usage) in attributes)
        {
            file.Write(attribute);
            file.Write(usage);
            file.Write((byte)0);
            file.Write((short)0);
        }
    }

    static void WriteParameter(BinaryWriter file, string name, byte kind, byte type, byte rows, byte columns)
    {
        file.Write(kind);
        file.Write(type);
        file.Write(name);
        file.Write("");
        file.Write(0);
        file.Write(rows);
        file.Write(columns);
        file.Write(0);
        file.Write(0);
        for (var i = 0; i < rows * columns; i++)
            file.Write(0f);
    }

    static void WriteTechnique(BinaryWriter file)
    {
        file.Write(1);
        file.Write("technique");
        file.Write(0);
        file.Write(1);
        file.Write("pass");
        file.Write(0);
        file.Write(0);
        file.Write(1);
        file.Write(false);
        file.Write(false);
        file.Write(false);
    }
}
