using static Modules.Match3.Sounds.SoundsLibrary;

namespace Modules.Match3;

/// <summary>Asks the host for the sounds that objects, layers and walls have in common.</summary>
static class EntitySounds
{
    public static void PlayCreation(Enum kind, bool isLevelLoaded) => Play(kind, isLevelLoaded ? ActionType.CreateInGame : ActionType.CreateOnStart);

    public static void PlayLoss(Enum kind, int healthLeft) => Play(kind, healthLeft <= 0 ? ActionType.Destroy : ActionType.Damage);

    static void Play(Enum kind, ActionType action) => Match3LevelsManager.Host.PlayAudioClip(kind, action, false);
}
