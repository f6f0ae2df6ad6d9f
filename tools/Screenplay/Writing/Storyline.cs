using System.Collections.Immutable;

namespace Screenplay;

/// <summary>The story as it runs on to the next state: the links that wait for that state's name, and the stage they bring along.</summary>
/// <param name="Links">None behind a jump, where nothing runs on.</param>
/// <param name="Path">The answers that the lines are indented below; equal lines in different branches differ by it.</param>
sealed record Storyline(ImmutableList<Action<string>> Links, Stage Stage, string Path = "")
{
    /// <summary>Where storylines meet. Those that have jumped away have no say in the stage.</summary>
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
