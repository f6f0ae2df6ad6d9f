using Engine;
using Engine.Sound;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Plays a clip through the board's host when its effect appears.</summary>
public sealed class EffectSound : Component
{
    public SoundClip? clip;

    protected override void OnEnabled() => Match3LevelsManager.Host.PlayAudioClip(clip);
}
