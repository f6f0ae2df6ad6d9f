using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Engine.Platform;

/// <summary>
/// The file behind <see cref="Preferences"/>. It is replaced atomically, so a crash while saving leaves the last complete save. The
/// previous save is kept as a backup, from which damaged entries are restored.
/// </summary>
sealed class PreferencesFile(string path)
{
    readonly string previousPath = path + ".previous";
    readonly string newPath = path + ".new";

    /// <summary>The keys that have a value in the last save.</summary>
    HashSet<string> savedKeys = [];

    /// <summary>The keys that have a value in the save before the last.</summary>
    HashSet<string> previousKeys = [];

    /// <summary>The file's text as last written or read undamaged. Only such a file may become the backup.</summary>
    string? intactText;

    Task flushing = Task.CompletedTask;

    /// <summary>Whether the last save failed, so that a run of failures is logged once.</summary>
    bool isFailing;

    /// <summary>Loads the values. <paramref name="repaired"/> is set if some were restored from the backup.</summary>
    public Dictionary<string, object> Load(out bool repaired)
    {
        var text = ReadText(path);
        var entries = Parse(text, path, out var isDamaged);
        var previous = Parse(ReadText(previousPath), previousPath, out _);
        repaired = false;
        foreach (var (key, value) in previous)
        {
            // Each save lists all keys of the previous one, removed ones too, so a missing key was damaged.
            if (value is null || !entries.TryAdd(key, value))
                continue;
            Log.Warning($"{path}: the value of '{key}' is damaged and was restored from the backup");
            repaired = true;
        }

        var values = entries.Where(entry => entry.Value is not null).ToDictionary(entry => entry.Key, entry => entry.Value!);
        savedKeys = [.. values.Keys];
        previousKeys = [.. previous.Keys];
        intactText = isDamaged || repaired ? null : text;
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
        var isLastIntact = File.Exists(path) && ReadText(path) == intactText;
        var backupKeys = isLastIntact ? savedKeys : previousKeys;
        var text = Format(values, removed: backupKeys.Except(values.Keys));

        // Flushing runs in the background. Waiting for the last flush here makes sure that one of the two files is complete if the power
        // fails.
        flushing.Wait();
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
        File.WriteAllBytes(newPath, Encoding.Latin1.GetBytes(text));
        if (isLastIntact)
            File.Replace(newPath, path, previousPath);
        else
            File.Move(newPath, path, overwrite: true);
        intactText = text;
        previousKeys = backupKeys;
        savedKeys = [.. values.Keys];
        if (!Application.IsUserFolderTemporary)
            StartFlushing();
    }

    void StartFlushing()
    {
        var file = File.OpenHandle(path, FileMode.Open, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
        flushing = Task.Run(() => Flush(file));
    }

    /// <summary>Must not throw: the next save waits for this task and would fail too, as would all later ones.</summary>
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

            Log.Warning($"{path}: skipped a damaged line");
            isDamaged = true;
        }

        return entries;
    }
}
