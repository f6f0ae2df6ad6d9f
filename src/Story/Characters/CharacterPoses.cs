namespace Modules.Story;

/// <summary>The names of the animations that both figures have for every mood and gesture.</summary>
public static class CharacterPoses
{
    public const string Default = "Idle/Neutral.Def.Def.Standart";

    /// <summary>The gesture of somebody who sits.</summary>
    public const string Seated = "Sit";

    public static IReadOnlyList<string> Moods { get; } =
        ["Neutral", "Happy", "Laugh", "Surprised", "Sad", "Angry", "Sly", "Worried", "Shy", "Thinking"];

    public static IReadOnlyList<string> Gestures { get; } =
        ["Def", "Hip", "Explain", "Wave", "Point", "Heart", "Think", "Shrug", "Cheer", "Akimbo", "Needle", Seated];

    public static string Idle(string mood = "Neutral", string gesture = "Def", bool talks = false) =>
        $"Idle/{mood}.{gesture}.{(talks ? "Talk" : "Def")}.Standart";

    public static string Walk(string mood = "Neutral") => $"Walk/{mood}";
}
