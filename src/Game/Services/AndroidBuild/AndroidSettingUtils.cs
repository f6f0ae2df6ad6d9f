using System.Reflection;
using Engine;
using Modules.Logging;
using Modules.Singletons;

namespace Quenlith.Services;

/// <summary>Tools for a build step that prepares an Android package. They refuse every path that leaves <see cref="DataFolder"/>.</summary>
public sealed class AndroidSettingUtils : SingletonComponent<AndroidSettingUtils>
{
    static readonly Static<string> dataFolder = new(() => "Assets");

    /// <summary>The data folder of the project that is being built.</summary>
    public static string DataFolder
    {
        get => dataFolder.Value;
        set => dataFolder.Value = value;
    }

    public static string[] SplitString(string text) => text.Split(AndroidUtilsConstants.GRADLE_SEPARATOR);

    public static bool IsArraysEquals(string[]? a, string[]? b) => a is null || b is null ? a == b : a.SequenceEqual(b);

    /// <summary>Inserts the lines into the gradle template, each above its tag.</summary>
    public static void AddGradleElements(AndroidGradleElement[]? elements)
    {
        foreach (var (type, text) in elements ?? [])
            if (GradleBuldSettings.GetTagByType(type) is not "" and var tag)
                PutTextByTag(tag, text.Trim(), AndroidUtilsConstants.GRADLE_FILE_PATH);
    }

    /// <summary>Inserts the text above the tag, with "implementation" for "compile", unless the file has it already in either form.</summary>
    public static void PutTextByTag(string tag, string text, string file)
    {
        var path = Resolve(file);
        var content = File.ReadAllText(path);
        var inserted = text.Replace("compile", "implementation");
        if (content.Contains(tag) && !content.Contains(text) && !content.Contains(inserted))
            File.WriteAllText(path, content.Replace(tag, $"{inserted}\n{tag}"));
    }

    /// <summary>The matching files of all subdirectories, and then those of the directory itself. Links are not followed.</summary>
    public static List<string> GetAllFilesInDirectory(string directory, string mask)
    {
        if (mask.AsSpan().ContainsAny('/', '\\'))
            throw new ArgumentException($"The mask '{mask}' must not name a folder.", nameof(mask));

        var root = Resolve(directory);
        var withoutLinks = new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };
        return [.. Directory.GetDirectories(root, "*", withoutLinks).Append(root).SelectMany(folder => Directory.GetFiles(folder, mask))];
    }

    public static bool HasMethod(object target, string name) => GetMethod(target, name) is not null;

    public static MethodInfo? GetMethod(object target, string name) => target.GetType().GetMethod(name);

    public static bool HasProperty(object target, string name) => GetProperty(target, name) is not null;

    public static PropertyInfo? GetProperty(object target, string name) => target.GetType().GetProperty(name);

    public static bool HasConstant(object target, string name) => GetConstant(target, name) is not null;

    /// <summary>The static field of that name that is not public.</summary>
    public static FieldInfo? GetConstant(object target, string name) => target.GetType().GetField(name, BindingFlags.Static | BindingFlags.NonPublic);

    /// <summary>The result of the public method; null, with an error, if there is no such method.</summary>
    public static object? CallMethod(object target, string name, params object?[] arguments)
    {
        if (GetMethod(target, name) is { } method)
            return method.Invoke(target, arguments);

        CustomDebug.LogError("Couldn't found method " + name);
        return null;
    }

    /// <summary>The full path of something in the data folder. A link on the way could lead anywhere, and is refused too.</summary>
    static string Resolve(string path)
    {
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(DataFolder));
        var full = Path.TrimEndingDirectorySeparator(Path.GetFullPath(path, root));
        for (var step = full; step != root; step = Path.GetDirectoryName(step))
            if (step is null || new FileInfo(step).LinkTarget is not null)
                throw new ArgumentException($"'{path}' leaves the data folder {root}.", nameof(path));

        return full;
    }
}
