/*
 * Puts a character on a story's stage and passes poses, walks and animations on to a controller
 * that belongs to the current character. Create takes a product from the factory, parents it and
 * initializes it; Initialize binds the identity and then replaces the controller. Move and SetPose
 * work on the record they are given and do not store it, whereas MotionTime reads Data, so the
 * caller has to assign Data for the two to agree.
 */
using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>A person on the stage of a story.</summary>
public class StoryCharacter : BaseCharacter, IStoryCharacter, ISceneObject<SceneCharacterData, StateCharacterData>
{
    StoryCharacterController? controller;

    /// <summary>Which outfit she wears: the names of her body and clothes presets, or "wardrobe".</summary>
    public string? SkinSetName { get; set; }

    public SceneCharacterData SceneData { get; set; } = new();

    public StateCharacterData Data { get; set; } = new();

    public string? CharacterGender { get; set; }

    /// <summary>
    /// Built on first use, so the character can be driven before Initialize has run, which then
    /// replaces it.
    /// </summary>
    public StoryCharacterController Controller => controller ??= new StoryCharacterController(this);

    public SkeletonAnimator SkeletonAnimation => CharacterSkeletonAnimation;

    public string Name => SceneData.guid;

    public float MotionTime => Controller.CalculateTweenTime(Data);

    public bool IsLeftOriented
    {
        get => Controller.IsLeftOriented;
        set => Controller.IsLeftOriented = value;
    }

    public static StoryCharacter Create(Transform? parent, SceneCharacterData sceneData)
    {
        // StoryTemplates names the character templates after the genders and puts a StoryCharacter
        // on each, which the cast relies on.
        var character = (StoryCharacter)CharacterFactory.Create(sceneData.gender.ToString())!;
        character.Transform.SetParent(parent);
        character.Initialize(sceneData);
        return character;
    }

    public void Initialize(SceneCharacterData sceneData)
    {
        SceneData = sceneData;
        CharacterGender = sceneData.gender.ToString();
        Initialize(sceneData.guid, null);
    }

    /// <summary>If <paramref name="data"/> is null, the character keeps her current look.</summary>
    public override void Initialize(string characterId, CharacterData? data)
    {
        base.Initialize(characterId, data);
        // Uses the field and not the property, so that a first initialization does not build a
        // controller only to detach it.
        controller?.Detach();
        controller = new StoryCharacterController(this);
        if (data is null)
            return;

        // The old clothes come off before Dress, so that no piece of them stays on with the new
        // outfit.
        RemoveCategoryParts(CharacterCustomizationCategory.Clothes);
        Dress(data);
    }

    public override void ReturnToFactory()
    {
        base.ReturnToFactory();
        SkinSetName = "";
    }

    public override void SetAction(string action) => Controller.SetAction(action);

    public void PlayAnimation(StoryObjectAnimationData animationData) => Controller.PlayAnimation(animationData);

    public void PlayAnimationSequence(StoryObjectAnimationSetData animationSetData) => Controller.PlayAnimationSequence(animationSetData);

    public void StopAnimations() => Controller.StopAnimations();

    public void SetPose(StateCharacterData data) => Controller.SetPose(data);

    public void Move(StateCharacterData data) => Controller.Move(data, null);
}
