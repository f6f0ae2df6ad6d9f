using Engine.Drawing;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>
/// While the player reads, loads the textures of the people, props and garments that the next states of the scene show, so that
/// nobody's entrance stalls a frame. A new scene loads behind its transition.
/// </summary>
sealed class StoryPreloader(GameplayController controller, GameplayAreaController area, IngameCharacterSaveData outfits)
{
    /// <summary>More than one, because a state without a line passes at once.</summary>
    const int StatesAhead = 2;

    internal void PreloadFrom(StateData current)
    {
        if (!TexturePreloads.IsEnabled)
            return;

        List<StateData> states = [current];
        for (var step = 0; step <= StatesAhead; step++)
        {
            states.ForEach(Preload);
            states = [.. states.SelectMany(SuccessorsInScene).Distinct()];
        }
    }

    IEnumerable<StateData> SuccessorsInScene(StateData state)
    {
        var answers = state.HasWardrobe ? state.wardrobeSettings!.TransferDatas : state.bubbleData.Answers;
        return answers.Select(answer => answer.stateLink).Append(state.defaultStateLink)
            .Select(link => controller.StateSequence.GetValueOrDefault(link ?? ""))
            .OfType<StateData>()
            .Where(next => controller.StateScenes[next] == controller.StateScenes[state]);
    }

    void Preload(StateData state)
    {
        foreach (var character in area.Characters)
            if (state.Characters.Find(record => record.guid == character.SceneData.guid) is { removed: false } record)
                character.Preload(PartsOf(character, record).Concat(character.SceneData.isMainCharacter ? GarmentsOnOffer(state) : []));

        foreach (var prop in area.SpriteObjects)
            if (state.SpriteObjects.Exists(record => record.guid == prop.SceneData.guid && !record.removed))
                prop.SpriteRenderer.Sprite?.Texture.QueuePreload();
    }

    IEnumerable<CharacterSkinPart> PartsOf(StoryCharacter character, StateCharacterData record)
    {
        var presets = CharactersSkinSettingsCollection.Instance;
        var source = record.overrideCloth ? record.overrideClothType : outfits.GetCharacterSkinSetType(character.CharacterId);
        var chosen = source == CharacterSkinSetType.Wardrobe ? outfits.GetWardrobeCharactersData(character.CharacterId) : null;
        var clothes = chosen ?? presets.GetCharacterClothesData(record.clothPreset);
        return [.. presets.GetCharacterBodyData(record.bodyPreset)?.SkinParts ?? [], .. clothes?.SkinParts ?? []];
    }

    static IEnumerable<CharacterSkinPart> GarmentsOnOffer(StateData state) =>
        from slot in state.wardrobeSettings?.WardrobeSlotDatas ?? []
        from set in slot.WardrobeSetDatas
        from part in set.CharacterSkinParts
        select part;
}
