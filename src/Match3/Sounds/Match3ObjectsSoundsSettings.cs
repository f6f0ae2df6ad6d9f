using Engine.Sound;

namespace Modules.Match3.Sounds;

/// <summary>The clips of one kind of entity, by action.</summary>
public sealed class Match3ObjectsSoundsSettings
{
    public Dictionary<SoundsLibrary.ActionType, SoundClip> audioClips = [];

    public SoundClip? this[SoundsLibrary.ActionType action] => audioClips.GetValueOrDefault(action);
}
