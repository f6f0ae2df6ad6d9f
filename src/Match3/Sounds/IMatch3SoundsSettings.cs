using Engine.Sound;

namespace Modules.Match3.Sounds;

/// <summary>Selects the clip for an action.</summary>
public interface IMatch3SoundsSettings
{
    SoundClip? GetClip(object? data);
}
