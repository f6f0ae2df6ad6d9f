using Engine;

namespace Quenlith.Story;

/// <summary>Builds the scene that holds a story's world.</summary>
static class StoryScene
{
    [SceneBuilder(ScenesNames.StoryScene)]
    internal static void Build()
    {
        var root = new SceneObject("Story");
        root.Add<BaseStory>().gameplayController = StoryStageLayout.Add<StoryGameplayController>(root);
    }
}
