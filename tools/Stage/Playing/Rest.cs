using Engine;
using Engine.Touch;
using Modules.Story;

namespace Stage;

/// <summary>The state in which the game waits for its player and nothing else.</summary>
static class Rest
{
    internal static string LoadedScenes => $"Loaded: {string.Join(", ", Loaded().DefaultIfEmpty("none"))}.";

    /// <summary>What keeps the game from resting in exactly these scenes; none if nothing does.</summary>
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

    /// <summary>The main scene is always there.</summary>
    static IEnumerable<string> Loaded() => Scenes.Loaded.Where(scene => scene != Scenes.Main).Select(scene => scene.Name);
}
