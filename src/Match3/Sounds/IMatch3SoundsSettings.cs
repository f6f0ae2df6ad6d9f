using Engine.Sound;

namespace Modules.Match3.Sounds;

/// <summary>Gives a clip for what happened.</summary>
public interface IMatch3SoundsSettings
{
    SoundClip? GetClip(object? data);
}
