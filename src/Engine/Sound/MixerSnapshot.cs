namespace Engine.Sound;

/// <summary>A preset of levels and low-pass cut-offs for some groups. It leaves their volumes unchanged.</summary>
public sealed class MixerSnapshot : Asset
{
    readonly List<(MixerGroup group, float level, float lowpass)> settings = [];

    internal MixerSnapshot(string name) => Name = name;

    /// <summary>Adds a group with its level, from 0 to 1, and the cut-off of its low-pass in hertz.</summary>
    public MixerSnapshot With(MixerGroup group, float level, float lowpass = MixerGroup.Open)
    {
        settings.Add((group, level, lowpass));
        return this;
    }

    /// <summary>Transitions to this snapshot over real seconds, also while the game is paused.</summary>
    public void MoveTo(float seconds, float delay = 0)
    {
        foreach (var (group, level, lowpass) in settings)
            group.MoveTo(level, lowpass, seconds, delay);
    }
}
