namespace Modules.Match3.Blueprints;

/// <summary>Applies the vote of layers.</summary>
public static class PropertyEffectExtension
{
    /// <summary>What the vote says, or the given answer when the layers have no opinion.</summary>
    public static bool Decide(this PropertyEffect vote, bool withoutVote) =>
        vote == PropertyEffect.None ? withoutVote : vote == PropertyEffect.ForceTrue;
}
