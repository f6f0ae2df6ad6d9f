using Modules.Story;

namespace Screenplay;

/// <summary>A wardrobe dresses the first live character, who must be the heroine and on the stage.</summary>
static class WardrobeCheck
{
    internal static void Run(CompiledStory story, StoryGraph graph)
    {
        foreach (var state in graph.States.Where(state => state.HasWardrobe))
        {
            var first = graph.SceneOf(state).Characters.FirstOrDefault();
            if (first is not { isMainCharacter: true } || !state.Characters.Exists(record => record.guid == first.guid && !record.removed))
                story.Report(state, "the heroine is not the first live character of this wardrobe; put her on the stage before it");
            if (state.wardrobeSettings!.WardrobeSlotDatas.Count > StoryLayout.MostWardrobeSlots)
                story.Report(state, $"a wardrobe has at most {StoryLayout.MostWardrobeSlots} slots");
        }
    }
}
