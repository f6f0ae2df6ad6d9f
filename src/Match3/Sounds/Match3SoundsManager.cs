using Engine;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>Plays the sounds of a swap that matches and of one that does not.</summary>
public sealed class Match3SoundsManager : Component
{
    /// <summary>Assigned by the scene builder.</summary>
    public MatchManager matchManager = null!;

    /// <summary>Assigned by the scene builder.</summary>
    public Board board = null!;

    protected override void OnCreated()
    {
        board.PreMatched += PlaySwipe;
        matchManager.MatchFailed += PlayCantSwipe;
    }

    protected override void OnDestroyed()
    {
        board.PreMatched -= PlaySwipe;
        matchManager.MatchFailed -= PlayCantSwipe;
    }

    void PlaySwipe() => Match3LevelsManager.Host.PlayAudioClip(SoundsLibrary.SfxType.Swipe);

    void PlayCantSwipe() => Match3LevelsManager.Host.PlayAudioClip(SoundsLibrary.SfxType.CantSwipe);
}
