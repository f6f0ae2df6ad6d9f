using Engine.Sound;

namespace Quenlith;

/// <summary>The volume of a group of the mixer. A value that is set while the group is muted applies when it is unmuted.</summary>
sealed class GroupVolume(BaseAudioManager audio, string name)
{
    float wanted = BaseAudioManager.DEFAULT_AUDIO_VOLUME;
    bool isMuted;

    /// <summary>The volume that was set last, also while muted.</summary>
    internal float Wanted => wanted;

    /// <summary>The mixer's present volume, from 0 to 1; 0.8 is as loud as recorded.</summary>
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
