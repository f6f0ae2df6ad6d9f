using Modules.Story;

namespace Quenlith.Customization;

/// <summary>Applies the matching rules to one character, and remembers the parts that they hide.</summary>
sealed class ClothMatcher(BaseCharacter character, ClothMatchingData matchingData)
{
    readonly List<CharacterBodyPart> currentHideBodyPart = [];
    CharacterBodyPart lastChangeBodyPart = CharacterBodyPart.Face;

    /// <summary>Call it before a garment is put on. Further garments of the same part change nothing more.</summary>
    internal void MakeRoomFor(CharacterBodyPart part)
    {
        if (part == lastChangeBodyPart || !part.IsCloth())
            return;

        lastChangeBodyPart = part;
        if (matchingData.CategoryClothMatchingDatas.Of(part.Category()) is null)
            return;

        var toHide = PartsRuled(part, ClothMatchingType.MatchWithHide).ToList();
        Strip(PartsRuled(part, ClothMatchingType.NoMatch));
        RestoreAllBut(toHide);
        Hide(toHide);
    }

    internal void RestoreAll()
    {
        currentHideBodyPart.ForEach(character.SetSkinPart);
        currentHideBodyPart.Clear();
    }

    void Strip(IEnumerable<CharacterBodyPart> parts)
    {
        foreach (var part in parts)
        {
            character.RemoveBodyPart(part);
            currentHideBodyPart.Remove(part);
        }
    }

    void Hide(List<CharacterBodyPart> parts)
    {
        foreach (var part in parts)
            if (character.RemoveBodyPart(part) && !currentHideBodyPart.Contains(part))
                currentHideBodyPart.Add(part);
    }

    void RestoreAllBut(List<CharacterBodyPart> stillHidden)
    {
        foreach (var part in currentHideBodyPart.Except(stillHidden).Where(MatchesWhatIsWorn).Reverse().ToList())
        {
            character.SetSkinPart(part);
            currentHideBodyPart.Remove(part);
        }
    }

    /// <summary>New shoes must not bring a blouse back over the dress that hid it.</summary>
    bool MatchesWhatIsWorn(CharacterBodyPart part) => !PartsRuled(part, ClothMatchingType.NoMatch).Any(character.IsWearing);

    /// <summary>The parts against which a garment has a rule of that type: those of its category first, then its own.</summary>
    IEnumerable<CharacterBodyPart> PartsRuled(CharacterBodyPart garment, ClothMatchingType type)
    {
        if (matchingData.CategoryClothMatchingDatas.Of(garment.Category()) is not { } rules)
            return [];

        var byCategory = rules.CharacterPartMatchData
            .Where(rule => rule.clothMatchingType == type)
            .SelectMany(rule => rule.dataEnumType.Parts().Reverse());
        var byPart = (rules.Datas.Of(garment)?.Datas ?? [])
            .Where(rule => rule.clothMatchingType == type)
            .Select(rule => rule.dataEnumType);
        return byCategory.Concat(byPart);
    }
}
