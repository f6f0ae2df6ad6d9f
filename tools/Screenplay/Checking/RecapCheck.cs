using Modules.Story;

namespace Screenplay;

/// <summary>A recap replays scenes that exist, and never asks the reader to pay again.</summary>
static class RecapCheck
{
    internal static void Run(CompiledStory story)
    {
        var scenes = new HashSet<SceneData>(story.RecapScenes);
        foreach (var state in story.Script.Scenes.SelectMany(scene => scene.GetAllStates()).Where(state => state.keyStateData.enabled))
            if (story.Script.FindScene(state.keyStateData.cutscene) is { } scene && scene.GetFirstState() is not null)
                scenes.Add(scene);
            else
                story.Report(state, $"link to nowhere: there is no scene '{state.keyStateData.cutscene}' with a first state to recap");

        foreach (var answer in story.RecapScenes.SelectMany(scene => scene.GetAllStates()).SelectMany(state => state.bubbleData.Answers))
            if (answer.storeChoice.id != "")
                story.Report(answer, "a recap changes nothing, so its answers cannot be remembered");

        foreach (var state in scenes.SelectMany(scene => scene.GetAllStates()))
        {
            if (state.HasWardrobe)
                story.Report(state, "a recap scene cannot have a wardrobe");
            foreach (var answer in state.bubbleData.Answers.Where(answer => answer.price > 0))
                story.Report(answer, "a recap scene cannot have a priced answer");
        }
    }
}
