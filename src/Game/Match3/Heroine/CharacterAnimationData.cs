using Engine;

namespace Quenlith.Match3;

/// <summary>The skeleton's animations for one reaction of the heroine: at least one.</summary>
public sealed record CharacterAnimationData(Match3CharacterAnimationType match3CharacterAnimationType, List<string> Names)
{
    public string GetAnimation() => Names[Chance.Range(0, Names.Count)];
}
