using Modules.Singletons;
using Modules.Story;

namespace Quenlith;

/// <summary>Sets the language in which stories are told when the game starts.</summary>
public class GameLocalizationManager : SingletonComponent<GameLocalizationManager>, IInitializable
{
    public void Initialize() => StoryLocalizationManager.SwitchLanguage(Language.English);
}
