using Modules.Story;

namespace Screenplay;

/// <summary>A person as the directions so far have left her.</summary>
sealed record Actor(Role Role)
{
    internal const string Calm = "Neutral";
    internal const string AtEase = "Def";

    /// <summary>Null while she is not on the stage.</summary>
    internal float? X { get; init; }

    internal Bearing Bearing { get; init; } = new();

    /// <summary>Null to face the others automatically.</summary>
    internal bool? FacesRight { get; init; }

    internal string Mood { get; init; } = Calm;

    /// <summary>The gesture that she holds between her lines.</summary>
    internal string Stance { get; init; } = AtEase;

    internal string Outfit { get; init; } = Role.Outfits[0];

    /// <summary>Set from a change of clothes until a state has shown her in them.</summary>
    internal CharacterSkinSetType? NewOutfitSource { get; init; }

    internal string ShownName { get; init; } = Role.Name;

    /// <summary>As she is at the start of a scene: only her clothes and her name carry over.</summary>
    internal Actor OffStage() => new(Role) { Outfit = Outfit, NewOutfitSource = NewOutfitSource, ShownName = ShownName };
}
