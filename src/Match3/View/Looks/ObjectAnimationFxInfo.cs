using Engine;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>An effect at a bone of an entity's skeleton, and the sound that goes with it.</summary>
public sealed class ObjectAnimationFxInfo
{
    public SceneObject? vfx;

    /// <summary>The event of the skeleton that fires it; idle effects need none.</summary>
    public string eventName = "";

    public string boneName = "";
    public SoundsLibrary.SfxType sfxType;
}
