/*
 * Turns one line of dialogue or narration into a Speech and hands it to the draft. Read matches
 * the line against Pattern and fills the speech from the named groups; CheckSpeaker and ReadOption
 * then judge the parts that the pattern can't. ReadOption changes that same Speech clause by
 * clause, so it has to run before draft.Say.
 */
using System.Text.RegularExpressions;
using Modules.Story;

namespace Screenplay;

/// <summary>Reads a line of speech, "Mara (happy, wave): Good morning!", or of narration, "> It rained."</summary>
sealed partial class SpeechReader(StoryDraft draft)
{
    /// <summary>
    /// AcceptOneOf ignores case but returns the key as spelled here, so "Thinks" still finds its
    /// entry.
    /// </summary>
    static readonly Dictionary<string, ReplicaType> kinds = new()
    {
        ["thinks"] = ReplicaType.Dream,
        ["phone"] = ReplicaType.Phone,
        ["prompt"] = ReplicaType.Choice,
        ["exclaims"] = ReplicaType.Unique,
        ["plain"] = ReplicaType.None,
    };

    /// <summary>
    /// Used only to list the choices in an error; a new branch in ReadOption needs its word here
    /// too.
    /// </summary>
    static readonly string[] otherOptions = ["early", "late", "auto", "tap", "tail", "bubble"];

    internal void Read(string line)
    {
        var match = Pattern.Match(line);
        if (!match.Success)
            throw new ScreenplayException("expected a line such as 'Mara (happy): Hello!', '> Narration.' or '[a direction]'");

        // Narration leaves this group unmatched, so its value is "", which selects
        // ReplicaType.Back and passes CheckSpeaker.
        var speaker = match.Groups["speaker"].Value;
        var speech = new Speech(speaker, match.Groups["text"].Value)
        {
            Kind = speaker == "" ? ReplicaType.Back : ReplicaType.Direct,
            StateName = match.Groups["name"].Success ? match.Groups["name"].Value : null,
        };

        // The line is kept in spite of such mistakes, so that its answers and its text are checked too.
        draft.Try(() => CheckSpeaker(speaker));
        // Runs after the default Kind is set, so that "thinks" or "plain" can replace it. A clause
        // that throws ends the loop: earlier options stay applied, later ones go unread.
        draft.Try(() => Words.ForEachClause(match.Groups["options"].Value, words => ReadOption(speech, words)));
        draft.Say(speech);
    }

    /// <summary>
    /// "Mara (happy): Wait: now! #greet" gives speaker "Mara", options "happy", text "Wait: now!"
    /// and name "greet". The speaker can't contain a colon, so the first one outside the brackets
    /// ends it. A '#' starts a name only after white space, so "a#b" stays in the text.
    /// </summary>
    [GeneratedRegex(@"^(>\s*(\((?<options>[^)]*)\))?|(?<speaker>[^():]+?)\s*(\((?<options>[^)]*)\))?:)\s*(?<text>.*?)(\s*(?<=\s)#(?<name>\w+))?$")]
    private static partial Regex Pattern { get; }

    void CheckSpeaker(string speaker)
    {
        var known = draft.Assets.Roles.Select(role => role.Name).Concat(draft.Voices).ToList();
        if (speaker != "" && !known.Contains(speaker))
            throw ScreenplayException.Unknown("person", speaker, known);
    }

    static void ReadOption(Speech speech, Words words)
    {
        // The order decides: a word that is both a mood and a gesture counts as a mood. Names from
        // lists match in any case, but the words given to Accept must match exactly.
        if (words.AcceptOneOf(CharacterPoses.Moods) is { } mood)
            speech.Mood = mood;
        else if (words.AcceptOneOf(CharacterPoses.Gestures) is { } gesture)
            speech.Gesture = gesture;
        else if (words.AcceptOneOf(kinds.Keys) is { } kind)
            speech.Kind = kinds[kind];
        else if (words.Accept("early"))
            speech.Appearance = BubbleAppearType.OnRun;
        else if (words.Accept("late"))
            speech.Appearance = BubbleAppearType.Standart;
        else if (words.Accept("auto"))
            speech.Seconds = words.TakeAmount();
        else if (words.Accept("tap"))
            speech.WaitsForTap = true;
        else if (words.Accept("tail"))
            speech.Tail = words.Take<BubbleTailAnchorType>("tail");
        else if (words.Accept("bubble"))
            speech.Position = words.TakePoint();
        else
            throw ScreenplayException.Unknown("mood, gesture or option", words.Next,
                CharacterPoses.Moods.Concat(CharacterPoses.Gestures).Select(name => name.ToLowerInvariant()).Concat(kinds.Keys).Concat(otherOptions));
    }
}
