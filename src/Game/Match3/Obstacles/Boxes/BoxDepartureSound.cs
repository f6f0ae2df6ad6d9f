using Engine;
using Engine.Sound;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Plays a clip once, when its empty box is lifted off the board into the view of the interface's camera.</summary>
sealed class BoxDepartureSound : Component
{
    const string Sound = "BoxLeaves";

    protected override void OnAfterFrame(float deltaTime)
    {
        if (Owner.Layer != DefaultTargetCollector.InterfaceLayer)
            return;

        Match3LevelsManager.Host.PlayAudioClip(Resources.Load<SoundClip>($"Sounds/{Sound}"));
        Enabled = false;
    }
}
