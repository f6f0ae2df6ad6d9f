namespace Engine.Sound;

/// <summary>Levels and low-passes of some groups, to be moved to together. Volumes stay as they are.</summary>
public sealed class MixerSnapshot : Asset
{
    readonly List<(MixerGroup group, float level, float lowpass)> places = [];

    internal MixerSnapshot(string name) => Name = name;

    /// <summary>Adds a group with its level, from 0 to 1, and the cut-off of its low-pass in hertz.</summary>
    public MixerSnapshot With(MixerGroup group, float level, float lowpass = MixerGroup.Open)
    {
        places.Add((group, level, lowpass));
        return this;
    }

    /// <summary>Moves the groups there in the given real seconds, also while the game is paused.</summary>
    public void MoveTo(float seconds)
    {
        foreach (var (group, level, lowpass) in places)
            group.MoveTo(level, lowpass, seconds);
    }
}
