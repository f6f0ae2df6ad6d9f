using System.Collections.Immutable;

namespace Screenplay;

/// <summary>The open end of the story so far: the links that wait for the next state's name, and the stage that they arrive with.</summary>
/// <param name="Links">Empty after a jump, where nothing falls through.</param>
/// <param name="Path">The answers that the lines are indented below; equal lines in different branches differ by it.</param>
sealed record Storyline(ImmutableList<Action<string>> Links, Stage Stage, string Path = "")
{
    /// <summary>Merges storylines. Those that have jumped away don't affect the stage.</summary>
    internal static Storyline Join(List<Storyline> storylines)
    {
        var arriving = storylines.FindAll(storyline => !storyline.Links.IsEmpty);
        return arriving.Count == 0
            ? storylines.FirstOrDefault() ?? new Storyline([], new Stage())
            : arriving.Aggregate((met, next) => met with { Links = met.Links.AddRange(next.Links), Stage = met.Stage.Meet(next.Stage) });
    }

    internal Storyline Branch(string answer, Action<string> link) => new([link], Stage, $"{Path}/{answer}");

    internal void LeadTo(string state) => Links.ForEach(link => link(state));
}
