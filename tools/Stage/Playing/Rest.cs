using Engine;
using Engine.Touch;
using Modules.Story;

namespace Stage;

/// <summary>Checks whether the game is idle and waiting for its player.</summary>
static class Rest
{
    internal static string LoadedScenes => $"Loaded: {string.Join(", ", Loaded().DefaultIfEmpty("none"))}.";

    /// <summary>Why the game is not idle in exactly these scenes; null if it is.</summary>
    internal static string? Missing(string[] scenes)
    {
        if (!Loaded().Order(StringComparer.Ordinal).SequenceEqual(scenes.Order(StringComparer.Ordinal)))
            return $"other scenes are loaded. {LoadedScenes}";
        if (!InterfaceSwitch.IsOn || !GestureSwitch.IsOn)
            return "input is locked.";
        if (Scenes.FindAll<UiTransition>().Find(cover => cover.IsCovering) is { } cover)
            return $"{cover.Owner} covers the screen.";

        return Time.Scale == 1 ? null : $"the time scale is {Time.Scale}.";
    }

    /// <summary>The loaded scenes except the main one, which is always loaded.</summary>
    static IEnumerable<string> Loaded() => Scenes.Loaded.Where(scene => scene != Scenes.Main).Select(scene => scene.Name);
}
