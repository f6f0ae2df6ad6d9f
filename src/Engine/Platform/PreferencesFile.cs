using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Engine.Platform;

/// <summary>
/// The file behind <see cref="Preferences"/>. It is replaced as a whole, so that a process that dies while saving leaves
/// the last finished save; the save before that one stays beside it, and what is damaged in the one is taken from the other.
/// </summary>
sealed class PreferencesFile(string path)
{
    readonly string previousPath = path + ".previous";
    readonly string newPath = path + ".new";

    /// <summary>The keys that have a value in the last save.</summary>
    HashSet<string> savedKeys = [];

    /// <summary>The keys that have a value in the save before the last.</summary>
    HashSet<string> previousKeys = [];

    /// <summary>The file as it was last written, or read without damage. Only such a file may become the save before.</summary>
    string? soundText;

    Task flushing = Task.CompletedTask;

    /// <summary>The last save failed, which was told.</summary>
    bool isFailing;

    /// <summary>The stored values; repaired tells that some of them came from the save before the last.</summary>
    public Dictionary<string, object> Load(out bool repaired)
    {
        var text = ReadText(path);
        var entries = Parse(text, path, out var isDamaged);
        var previous = Parse(ReadText(previousPath), previousPath, out _);
        repaired = false;
        foreach (var (key, value) in previous)
        {
            // Each save names all keys of the one before, removed ones too. A key that is missing was damaged.
            if (value is null || !entries.TryAdd(key, value))
                continue;
            Log.Warning($"{path}: the value of '{key}' is damaged and comes from the save before");
            repaired = true;
        }

        var values = entries.Where(entry => entry.Value is not null).ToDictionary(entry => entry.Key, entry => entry.Value!);
        savedKeys = [.. values.Keys];
        previousKeys = [.. previous.Keys];
        soundText = isDamaged || repaired ? null : text;
        return values;
    }

    public bool TrySave(Dictionary<string, object> values)
    {
        try
        {
            Save(values);
            isFailing = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (!isFailing)
                Log.Error($"{path} can't be saved: {exception.Message}");
            isFailing = true;
        }

        return !isFailing;
    }

    void Save(Dictionary<string, object> values)
    {
        var isLastSound = File.Exists(path) && ReadText(path) == soundText;
        var keysBeside = isLastSound ? savedKeys : previousKeys;
        var text = Format(values, removed: keysBeside.Except(values.Keys));

        // The disk takes a save in while the game goes on. Waiting for the last one here makes sure that one of the two is whole,
        // should the power fail.
        flushing.Wait();
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
        File.WriteAllBytes(newPath, Encoding.Latin1.GetBytes(text));
        if (isLastSound)
            File.Replace(newPath, path, previousPath);
        else
            File.Move(newPath, path, overwrite: true);
        soundText = text;
        previousKeys = keysBeside;
        savedKeys = [.. values.Keys];
        if (!Application.IsUserFolderTemporary)
            StartFlushing();
    }

    void StartFlushing()
    {
        var file = File.OpenHandle(path, FileMode.Open, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
        flushing = Task.Run(() => Flush(file));
    }

    /// <summary>Nothing may escape from here: the next save waits for it and would fail too, and so would all after it.</summary>
    void Flush(SafeFileHandle file)
    {
        using (file)
            try
            {
                RandomAccess.FlushToDisk(file);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"{path} may not have reached the disk");
            }
    }

    static string Format(Dictionary<string, object> values, IEnumerable<string> removed)
    {
        var lines = values.Select(entry => PreferencesLine.Write(entry.Key, entry.Value))
            .Concat(removed.Select(key => PreferencesLine.Write(key, null)));

        // The blank line after each entry keeps a damaged line break from harming two of them.
        return string.Concat(lines.Select(line => line + "\n\n"));
    }

    static string ReadText(string path)
    {
        if (!File.Exists(path))
            return "";

        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        using var reader = new StreamReader(file, Encoding.Latin1, detectEncodingFromByteOrderMarks: false);
        return reader.ReadToEnd();
    }

    static Dictionary<string, object?> Parse(string text, string path, out bool isDamaged)
    {
        var entries = new Dictionary<string, object?>();
        isDamaged = false;
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            if (PreferencesLine.TryRead(line, out var key, out var value))
            {
                entries[key] = value;
                continue;
            }

            Log.Warning($"{path}: a damaged line is left out");
            isDamaged = true;
        }

        return entries;
    }
}
