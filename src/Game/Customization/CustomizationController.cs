using Engine;
using Modules.Story;

namespace Quenlith.Customization;

/// <summary>
/// The state of the customization screen: the character, what is offered and how she reacts. Its owner initializes it, hands it
/// to the <see cref="CustomizationPopup"/>, updates it every frame and moves the camera when asked.
/// </summary>
public class CustomizationController
{
    /// <summary>The cooldown of reactions.</summary>
    public const float AnimationDelayInSeconds = 2;

    List<SceneCharacterData> characterSceneDatas = [];
    CharacterCustomizationGenderData currentCharacterGenderCustomizationData = new();
    StoryCharacter? cachedCharacter;
    ClothMatcher? matcher;
    Timer? timer;

    public event Action<StateCameraData>? OnNeedChangeCamera;

    public CharacterCustomizationData CharacterCustomizationData { get; private set; } = new();

    /// <summary>Null until a gender is chosen.</summary>
    public BaseCharacter? Character => cachedCharacter;

    /// <summary>Every category with its parts, in ascending order; a part's group number is its category's position.</summary>
    public IReadOnlyList<(CharacterPartCategory Category, List<CharacterBodyPart> Parts)> CharacterPartCategories =>
        field ??= [.. Enum.GetValues<CharacterPartCategory>().Select(category => (category, category.Parts().ToList()))];

    CharacterCustomizationAnimationData Animations => currentCharacterGenderCustomizationData.characterCustomizationAnimationData;

    /// <summary>Clears the stage of people. The scene must declare a character of each offered gender.</summary>
    public void Initialize(CharacterCustomizationData data, SceneData sceneData)
    {
        CharacterFactory.ReturnAllProducts();
        cachedCharacter = null;
        matcher = null;
        CharacterCustomizationData = data;
        characterSceneDatas = [.. sceneData.Characters];
    }

    /// <summary>Shows the scene's first character of that gender, in her own look.</summary>
    /// <exception cref="InvalidOperationException">The scene declares no such character.</exception>
    public void ChangeCharacter(CharacterGender type)
    {
        var (declaration, look) = FindCharacter(type);
        RestartCooldown();
        cachedCharacter?.ReturnToFactory();
        cachedCharacter = StoryCharacter.Create(null, declaration);
        cachedCharacter.Initialize(declaration.guid, look);

        currentCharacterGenderCustomizationData = CharacterCustomizationData.GenderDatas.Of(type) ?? new();
        matcher = new ClothMatcher(cachedCharacter, currentCharacterGenderCustomizationData.clothMatchingData);
        PlayIdle();
    }

    /// <summary>Puts on a skin and takes off what doesn't go with it. An empty name only takes the part off.</summary>
    public void SetSkinPart(CharacterBodyPart characterBodyPart, string skinPart)
    {
        if (TryStartCooldown())
            Play(ReactionsTo(characterBodyPart));
        if (skinPart.Length > 0)
            matcher?.MakeRoomFor(characterBodyPart);
        cachedCharacter?.SetSkinPart(characterBodyPart, skinPart);
    }

    /// <summary>Puts on again all that the matching rules hide at the moment.</summary>
    public void SetHiddenBodyPart() => matcher?.RestoreAll();

    public void PlayCharacterTapReaction()
    {
        if (TryStartCooldown())
            Play(Animations.tapData);
    }

    /// <summary>A reaction loops until the owner calls this or another one starts.</summary>
    public void PlayIdle() => Play(Animations.idleData);

    public void UpdateController(float deltaTime) => timer?.Update(deltaTime);

    public void ChangeCameraZoomAndPosition(StateCameraData stateCameraData) => OnNeedChangeCamera?.Invoke(stateCameraData);

    /// <summary>A set of one step: a random one of the animations.</summary>
    public static StoryObjectAnimationSetData SetAnimations(CharacterAnimationsData characterAnimationsData) =>
        new() { Animations = [new StoryObjectAnimationData(PickRandom(characterAnimationsData.Datas))] };

    (SceneCharacterData Declaration, CharacterData Look) FindCharacter(CharacterGender gender)
    {
        foreach (var declaration in characterSceneDatas)
            if (CharactersSkinSettingsCollection.Instance.GetCharacterData(declaration.Name) is { } look && look.gender == gender)
                return (declaration, look);

        throw new InvalidOperationException($"Cannot customize a {gender} character: the scene declares none that has a look.");
    }

    CharacterAnimationsData? ReactionsTo(CharacterBodyPart part)
    {
        var category = Animations.ActionDatas.Of(part.Category());
        return category?.Datas.Of(part) is { IsDataCountValidated: true } own ? PickRandom(own.Datas) : category?.categoryDatas;
    }

    void Play(CharacterAnimationsData? animations)
    {
        if (animations is { IsDataCountValidated: true })
            cachedCharacter?.PlayAnimationSequence(SetAnimations(animations));
    }

    bool TryStartCooldown()
    {
        if (timer is not { CurrentTime: > AnimationDelayInSeconds })
            return false;

        RestartCooldown();
        return true;
    }

    void RestartCooldown()
    {
        timer ??= new Timer(float.MaxValue, isLoop: false);
        timer.Stop();
        timer.Start();
    }

    static T PickRandom<T>(List<T> items) => items[Chance.Range(0, items.Count)];
}
