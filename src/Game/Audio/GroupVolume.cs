using Engine.Sound;

namespace Quenlith;

/// <summary>The volume of a group of the mixer. While it is muted, a new value waits for the group's return.</summary>
sealed class GroupVolume(BaseAudioManager audio, string name)
{
    float wanted = BaseAudioManager.DEFAULT_AUDIO_VOLUME;
    bool isMuted;

    /// <summary>What it is to be when nothing mutes it.</summary>
    internal float Wanted => wanted;

    /// <summary>What can be heard, from 0 to 1; 0.8 is as loud as recorded.</summary>
    internal float Value
    {
        get => ((Group?.Volume ?? MixerGroup.Silence) + 80) * 0.01f;
        set
        {
            wanted = value;
            Write();
        }
    }

    internal bool IsMuted
    {
        get => isMuted;
        set
        {
            isMuted = value;
            Write();
        }
    }

    MixerGroup? Group => audio.mixer?.FindGroup(name);

    void Write() => Group?.Volume = isMuted ? MixerGroup.Silence : Math.Clamp(wanted, 0, 1) * 100 - 80;
}
