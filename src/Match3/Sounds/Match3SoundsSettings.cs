using Engine.Sound;

namespace Modules.Match3.Sounds;

/// <summary>One clip for all actions.</summary>
public sealed class Match3SoundsSettings(SoundClip? audioClip) : IMatch3SoundsSettings
{
    public SoundClip? GetClip(object? data) => audioClip;
}
