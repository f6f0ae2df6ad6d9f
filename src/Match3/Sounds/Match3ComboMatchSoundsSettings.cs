using Engine.Sound;

namespace Modules.Match3.Sounds;

/// <summary>One clip for each step of a combo; steps beyond the list get the last one. Not used by the game.</summary>
public sealed class Match3ComboMatchSoundsSettings(List<SoundClip> clips) : IMatch3SoundsSettings
{
    public SoundClip? GetClip(object? data) => data is int step && step < clips.Count ? clips[step] : clips.LastOrDefault();
}
