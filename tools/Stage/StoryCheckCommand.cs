/*
 * Create binds the parsed arguments to Run, which compiles the named files together with those
 * from GameStories in one pass, then narrows the result to the stories to report. The exit code is
 * 1 for a missing file or a mistake in a reported story, otherwise 0.
 */
using System.CommandLine;
using Engine.Platform;
using Screenplay;

namespace Stage;

/// <summary>
/// Checks screenplays: prints the file and line of each error, and the statistics of each valid story with the answers that it forgets.
/// </summary>
static class StoryCheckCommand
{
    internal static Command Create()
    {
        var files = new Argument<string[]>("files") { Description = "Screenplays; all of the game if none is named" };
        var command = new Command("story-check", "Checks stories and prints their mistakes, or their figures") { files };
        command.SetAction(parsed => Run(parsed.GetValue(files) ?? [], parsed.InvocationConfiguration.Output));
        return command;
    }

    static int Run(string[] named, TextWriter output)
    {
        // A folder counts as missing too, since File.Exists is false for it; nothing is compiled
        // then.
        if (named.FirstOrDefault(file => !File.Exists(file)) is { } missing)
        {
            output.WriteLine($"{missing}: there is no such file");
            return 1;
        }

        // The game's other stories are compiled too, since a story may recall their choices.
        var files = named.Concat(GameStories()).DistinctBy(Path.GetFullPath);
        var assets = StoryAssets.Read(Application.ContentFolder);
        var all = StoryCompiler.Compile(files.Select(file => (file, File.ReadAllText(file))), assets);
        // Names are matched as typed. This works because DistinctBy keeps the first spelling of a
        // path and the named files come first: "./a" stays "./a" even if GameStories yields "a".
        var stories = all.FindAll(story => named.Length == 0 || named.Contains(story.File));
        foreach (var story in stories)
        {
            var isSound = story.Mistakes.Count == 0;
            output.WriteLine(isSound ? StoryFigures.Of(story) : string.Join(output.NewLine, story.Mistakes));
            if (isSound)
                ForgottenChoices.Find(story, all).ForEach(answer => output.WriteLine($"  {answer}"));
        }

        // Mistakes in stories compiled only for their choices are neither printed nor counted.
        return stories.Exists(story => story.Mistakes.Count > 0) ? 1 : 0;
    }

    /// <summary>
    /// Ordinal sorting keeps the report's order independent of file system and culture.
    /// </summary>
    static IEnumerable<string> GameStories() => Directory
        .EnumerateFiles(Path.Combine(Application.ContentFolder, "..", StoryCompiler.Folder), "*" + StoryCompiler.Extension,
            SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(Environment.CurrentDirectory, file))
        .Order(StringComparer.Ordinal);
}
