using System.Text;

namespace Content.Pictures;

/// <summary>Prepares picture files for texture formats that work in blocks of four texels. Files are overwritten as PNG.</summary>
static class TextureTools
{
    const int BlockSize = 4;
    const int LargestSide = 4096;
    const string LogFile = "texture_log.txt";

    static readonly StringBuilder log = new();

    /// <summary>Adds transparent pixels on the right and at the bottom, up to whole blocks.</summary>
    public static void ResizeTexture(string file)
    {
        var old = Engine.Drawing.Picture.Read(file);
        if (IsInWholeBlocks(old))
            return;

        var resized = new Engine.Drawing.Picture(RoundUp(old.Width), RoundUp(old.Height));
        for (var y = 0; y < old.Height; y++)
            for (var x = 0; x < old.Width; x++)
                resized[x, y] = old[x, y];
        resized.Save(file);
    }

    /// <summary>Clears the upper right pixel, so that the file counts as having transparency.</summary>
    public static void MakeTextureTransparent(string file)
    {
        var picture = Engine.Drawing.Picture.Read(file);
        picture[picture.Width - 1, 0] = picture[picture.Width - 1, 0].WithAlpha(0);
        picture.Save(file);
    }

    public static void LogTextureInfo(string file)
    {
        var picture = Engine.Drawing.Picture.Read(file);
        if (Math.Max(picture.Width, picture.Height) > LargestSide)
            Note($"Texture {file} is too big");
        if (!IsInWholeBlocks(picture))
            Note($"Texture {file} is not multiple of 4");
    }

    public static void BeginLog() => log.Clear();

    public static void EndLog() => File.WriteAllText(LogFile, log.ToString());

    static bool IsInWholeBlocks(Engine.Drawing.Picture picture) => picture.Width % BlockSize == 0 && picture.Height % BlockSize == 0;

    static int RoundUp(int length) => (length + BlockSize - 1) / BlockSize * BlockSize;

    static void Note(string finding)
    {
        Console.WriteLine(finding);
        log.AppendLine(finding);
    }
}
