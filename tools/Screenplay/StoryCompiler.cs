namespace Screenplay;

/// <summary>Turns screenplays into scripts and checks them.</summary>
public static class StoryCompiler
{
    public const string Folder = "content/stories";
    public const string Extension = ".story";

    /// <summary>Compiles stories together, since one may recall the choices of another.</summary>
    public static List<CompiledStory> Compile(IEnumerable<(string File, string Text)> sources, StoryAssets assets)
    {
        var stories = sources.Select(source => new ScreenplayReader(source.File, assets).Read(source.Text)).ToList();
        foreach (var story in stories)
        {
            var graph = new StoryGraph(story);
            Progress.Assign(graph);
            FlowCheck.Run(story, graph);
            WardrobeCheck.Run(story, graph);
            RecapCheck.Run(story);
            ForkCheck.Run(story, graph, stories);
            TextFitCheck.Run(story, graph, assets.Font);
        }

        return stories;
    }
}
