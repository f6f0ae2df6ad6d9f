using System.Text;
using Engine;
using Engine.Platform;
using Engine.Storage;

namespace Desktop.Services;

/// <summary>A stand-in's file in the user folder. Read and write errors are logged, not thrown.</summary>
sealed class UserFile(string name)
{
    readonly string path = Path.Combine(Application.UserFolder, name);

    /// <summary>The record in the file; a new one if the file is missing or damaged.</summary>
    internal T Read<T>() where T : new()
    {
        var record = new T();
        if (File.Exists(path))
            Try(() => record = StoredText.Read<T>(File.ReadAllText(path)));
        return record;
    }

    /// <summary>Returns false if the file can't be read. A missing file is no failure, and yields null.</summary>
    internal bool TryReadText(out string? text)
    {
        string? content = null;
        var isRead = Try(() => content = ReadIfPresent());
        text = content;
        return isRead;
    }

    /// <param name="record">What to write.</param>
    /// <param name="waitsForDisk">Whether to make sure that it outlasts a power failure, which can hold up the frame on a slow disk.</param>
    internal bool Write<T>(T record, bool waitsForDisk = true) => WriteText(StoredText.Write(record, indented: true), waitsForDisk);

    internal bool Delete() => Try(() => File.Delete(path));

    /// <summary>Replaces the file atomically.</summary>
    internal bool WriteText(string text, bool waitsForDisk = true) => Try(() =>
    {
        var temporary = path + ".new";
        using (var stream = File.Create(temporary))
        {
            stream.Write(Encoding.UTF8.GetBytes(text));
            stream.Flush(waitsForDisk);
        }

        File.Move(temporary, path, overwrite: true);
    });

    /// <summary>Appends a line. At the size limit the file is rotated to its ".old" copy.</summary>
    internal void AppendLine(string line, long maxBytes) => Try(() =>
    {
        if (new FileInfo(path) is { Exists: true } file && file.Length + line.Length >= maxBytes)
            File.Move(path, path + ".old", overwrite: true);
        File.AppendAllText(path, line + "\n");
    });

    /// <summary>File.Exists would also return false for a file that is merely inaccessible.</summary>
    string? ReadIfPresent()
    {
        try
        {
            return File.ReadAllText(path);
        }
        catch (FileNotFoundException)
        {
            return null;
        }
    }

    bool Try(Action access)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            access();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"Cannot use {path}: {exception.Message}");
            return false;
        }
    }
}
