using Engine;

namespace Modules.Story;

/// <summary>
/// The presentation of a story. It owns the live objects of the scene, and places, moves, animates and dresses them; camera,
/// bubbles, answers and transitions are left to the game.
/// </summary>
public abstract class GameplayAreaController
{
    /// <summary>The <see cref="StoryCharacter.SkinSetName"/> of a character in the outfit chosen in a wardrobe.</summary>
    const string WardrobeSkinSet = "wardrobe";

    protected readonly Transform worldAnchor;

    readonly LiveObjects<StoryCharacter, SceneCharacterData, StateCharacterData> characters = new(StoryCharacter.Create);
    readonly LiveObjects<SpriteObject, SceneSpriteObjectData, StateSpriteObjectData> sprites = new(SpriteObject.Create);
    readonly LiveObjects<TextObject, SceneTextObjectData, StateTextObjectData> texts = new(TextObject.Create);
    readonly LiveObjects<AnimatedObject, SceneAnimatedObjectData, StateAnimatedObjectData> animated = new(AnimatedObject.Create);

    readonly LiveObjects<ParticleSystemObject, SceneParticleSystemObjectData, StateParticleSystemObjectData> effects =
        new(ParticleSystemObject.Create);

    /// <param name="worldAnchor">The parent of all live objects. It must be at the origin, without rotation or scale.</param>
    protected GameplayAreaController(Transform worldAnchor)
    {
        this.worldAnchor = worldAnchor;
        SceneObjects = new ObjectCollection<ISceneObject>(Characters, SpriteObjects, ParticleSystemObjects, TextObjects, AnimatedObjects);
    }

    public Dictionary<string, SceneCharacterData> SceneCharactersDatas => characters.Declarations;

    public Dictionary<string, SceneSpriteObjectData> SceneSpriteObjectsDatas => sprites.Declarations;

    public Dictionary<string, SceneParticleSystemObjectData> SceneParticleSystemObjectsDatas => effects.Declarations;

    public Dictionary<string, SceneTextObjectData> SceneTextObjectsDatas => texts.Declarations;

    public Dictionary<string, SceneAnimatedObjectData> SceneAnimatedObjectsDatas => animated.Declarations;

    public IReadOnlyList<StoryCharacter> Characters => characters.Objects;

    public IReadOnlyList<SpriteObject> SpriteObjects => sprites.Objects;

    public IReadOnlyList<ParticleSystemObject> ParticleSystemObjects => effects.Objects;

    public IReadOnlyList<TextObject> TextObjects => texts.Objects;

    public IReadOnlyList<AnimatedObject> AnimatedObjects => animated.Objects;

    public ObjectCollection<ISceneObject> SceneObjects { get; set; }

    /// <summary>Records a character's present parts, in the look that is saved for her or in a new one.</summary>
    public static void SaveCharacterData(BaseCharacter character, Func<string, CharacterData?>? get, Action<string, CharacterData>? set)
    {
        var data = get?.Invoke(character.CharacterId);
        if (data is null)
        {
            data = new CharacterData
            {
                characterId = character.CharacterId,
                gender = Enum.Parse<CharacterGender>(character.Type),
                skinColorData = character.SkinColors,
                hairColorData = character.HairColors,
            };
            set?.Invoke(character.CharacterId, data);
        }

        data.SetParts(character.GetValidateSkinParts());
    }

    /// <summary>Updates the live objects for a new scene. Those with an equal declaration are kept.</summary>
    public virtual void SetSceneObjects(SceneData sceneData)
    {
        characters.SetObjects(sceneData.Characters, worldAnchor);
        sprites.SetObjects(sceneData.SpriteObjects, worldAnchor);
        effects.SetObjects(sceneData.ParticleSystemObjects, worldAnchor);
        texts.SetObjects(sceneData.TextObjects, worldAnchor);
        animated.SetObjects(sceneData.AnimatedObjects, worldAnchor);
    }

    public virtual void PlaceSceneObjects(StateData state)
    {
        characters.PlaceObjects(state.Characters);
        sprites.PlaceObjects(state.SpriteObjects);
        effects.PlaceObjects(state.ParticleSystemObjects);
        texts.PlaceObjects(state.TextObjects);
        animated.PlaceObjects(state.AnimatedObjects);
    }

    /// <summary>Starts the state's motions, dresses its people, and raises the time to the longest motion.</summary>
    public virtual void MoveSceneObjects(StateData stateData, ref float time)
    {
        characters.MoveObjects(stateData.Characters, ref time, SetCharacterSubsets);
        sprites.MoveObjects(stateData.SpriteObjects, ref time);
        effects.MoveObjects(stateData.ParticleSystemObjects, ref time);
        texts.MoveObjects(stateData.TextObjects, ref time);
        animated.MoveObjects(stateData.AnimatedObjects, ref time);
    }

    public virtual void AnimateObjects(StateData stateData)
    {
        foreach (var (character, record) in characters.Match(stateData.Characters))
            character.PlayAnimationSequence(record.animationData);
        foreach (var (puppet, record) in animated.Match(stateData.AnimatedObjects))
            puppet.PlayAnimationSequence(record.animationData);
    }

    /// <summary>Dresses one character for a state, usually through the longer overload.</summary>
    public abstract void SetCharacterSubsets(StoryCharacter character, StateCharacterData data);

    public abstract void PlaceCamera(StateCameraData data);

    /// <summary>Starts the camera's motion and leaves the time at least as long as that.</summary>
    public abstract void MoveCamera(StateCameraData data, ref float time);

    /// <summary>Shows the state's bubble.</summary>
    public abstract void TalkCharacter(StateData data);

    /// <summary>Offers the state's answers, or a way to go on, and reports once.</summary>
    public abstract void ShowAnswerPanel(StateData data, AnswerResult result);

    public abstract void ShowWardrobe(WardrobeSettings data, AnswerResult result);

    /// <summary>Hides the widgets of the previous state when a new scene is entered.</summary>
    public abstract void HideUiElements();

    public abstract void AllowForceSkip(bool allow, StateSkipSettings stateSkipSettings);

    /// <summary>Where an earlier choice has decided one of the answers, redirects to it with its index and link and returns true.</summary>
    public abstract bool ChoiceWasSelected<T>(IReadOnlyList<T> answers, Action<int, string> redirect) where T : BaseAnswerData;

    public abstract void HideBubble(bool withClear);

    public abstract void ShowAnswerNotifications(AnswerNotificationData notification);

    /// <summary>Covers the screen. The player waits for the callback without a limit.</summary>
    public abstract void ShowTransition(TransitionSettings settings, Action finish);

    public abstract void HideTransition(TransitionSettings settings, Action finish);

    public abstract bool IsTransitionActive();

    public abstract void EndStory();

    /// <summary>Dresses a character from the source that is saved for her, and returns the look; null for the player's own design.</summary>
    public virtual CharacterData? SetCharacterSubsets(StoryCharacter character, StateCharacterData data,
        Func<CharacterSkinSetType> getCharacterSkinSetType, Func<CharacterData?> getCharacterBodyData, Func<CharacterData?> getCharacterClothesData,
        IngameCharacterSaveData ingameCharacterSaveData)
    {
        if (data.overrideCloth)
            ingameCharacterSaveData.SetCharacterSkinSetType(character.CharacterId, data.overrideClothType);

        var presets = BuildSubset(character, getCharacterBodyData(), getCharacterClothesData());
        return getCharacterSkinSetType() switch
        {
            CharacterSkinSetType.Wardrobe => UpdateWardrobeCharacterParts(character, presets, ingameCharacterSaveData),
            CharacterSkinSetType.State => UpdateStateCharacterParts(character, data, presets),
            _ => null,
        };
    }

    /// <summary>Dresses a character through the longer overload, with the presets that her record names.</summary>
    protected void DressFromPresets(StoryCharacter character, StateCharacterData data, IngameCharacterSaveData outfits)
    {
        var presets = CharactersSkinSettingsCollection.Instance;
        SetCharacterSubsets(character, data, () => outfits.GetCharacterSkinSetType(character.CharacterId),
            () => presets.GetCharacterBodyData(data.bodyPreset), () => presets.GetCharacterClothesData(data.clothPreset), outfits);
    }

    /// <summary>Saves what a character wears as her wardrobe outfit, and dresses her from it in later states.</summary>
    protected static void KeepWardrobeOutfit(StoryCharacter character, IngameCharacterSaveData outfits)
    {
        SaveCharacterData(character, outfits.GetWardrobeCharactersData, outfits.SetWardrobeCharactersData);
        outfits.SetCharacterSkinSetType(character.CharacterId, CharacterSkinSetType.Wardrobe);
    }

    static CharacterData UpdateStateCharacterParts(StoryCharacter character, StateCharacterData data, CharacterData presets)
    {
        var skinSet = data.bodyPreset + data.clothPreset;
        if (skinSet != character.SkinSetName)
        {
            character.Initialize(presets.characterId, presets);
            character.SkinSetName = skinSet;
        }

        return presets;
    }

    static CharacterData? UpdateWardrobeCharacterParts(StoryCharacter character, CharacterData presets, IngameCharacterSaveData saved)
    {
        var chosen = saved.GetWardrobeCharactersData(character.CharacterId);
        if (chosen is null || character.SkinSetName == WardrobeSkinSet)
            return chosen;

        // A figure fresh from the pool still has the face and colours of its previous character.
        if (character.SkinParts.Count == 0 || string.IsNullOrEmpty(character.SkinSetName))
            character.Initialize(presets.characterId, presets);
        character.SkinSetName = WardrobeSkinSet;
        character.RemoveCategoryParts(CharacterCustomizationCategory.Clothes);
        character.UpdateClothPart(chosen.SkinParts);
        SaveCharacterData(character, saved.GetWardrobeCharactersData, saved.SetWardrobeCharactersData);
        return chosen;
    }

    static CharacterData BuildSubset(StoryCharacter character, CharacterData? body, CharacterData? clothes)
    {
        var look = new CharacterData { characterId = character.CharacterId, gender = character.SceneData.gender };
        if (body is not null)
        {
            look.SetSubset(body, CharacterCustomizationCategory.Body);
            look.skinColorData = body.skinColorData;
            look.hairColorData = body.hairColorData;
        }

        if (clothes is not null)
            look.SetSubset(clothes, CharacterCustomizationCategory.Clothes);
        return look;
    }
}
