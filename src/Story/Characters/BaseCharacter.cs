using Engine;
using Engine.Animation;
using Engine.Tweens;
using Modules.Logging;
using Modules.Scheduling;

namespace Modules.Story;

/// <summary>A person on screen. Merges the skins of the worn parts into one, and passes skin and hair colours to the shader effect.</summary>
public class BaseCharacter : FactoryProduct<BaseCharacter>
{
    const string CombinedSkinName = "Character";
    const int MaskLayers = 4;

    static readonly Static<HashSet<string>> reportedSkins = new(() => []);

    /// <summary>Defaults to the animator on the same object.</summary>
    public SkeletonAnimator? skeletonAnimation;

    // A part that was removed keeps its entry in clothParts or bodyParts, with an empty name.
    readonly Dictionary<CharacterBodyPart, string> skinParts = [];
    readonly Dictionary<CharacterBodyPart, string> clothParts = [];
    readonly Dictionary<CharacterBodyPart, string> bodyParts = [];

    Skin? characterSkin;
    SkinColorData skinColorData = new();
    HairColorData hairColorData = new();
    bool followsVisibility;

    public SkeletonAnimator CharacterSkeletonAnimation => skeletonAnimation ??= Get<SkeletonAnimator>();

    /// <summary>The look that was given to <see cref="Initialize"/>.</summary>
    public CharacterData? CharacterData { get; private set; }

    public string CharacterId { get; set; } = "";

    /// <summary>The last skin of every part that was ever applied, also of those that were taken off since.</summary>
    public IReadOnlyDictionary<CharacterBodyPart, string> SkinParts => skinParts;

    /// <summary>The skin into which the worn parts are merged.</summary>
    public Skin CharacterSkin => characterSkin ??= Skeleton.Skin ?? new Skin(CombinedSkinName);

    public SkinColorData SkinColors
    {
        get => skinColorData;
        set
        {
            skinColorData = value;
            Renderer.Values.SetSkinColors(value);
        }
    }

    public HairColorData HairColors
    {
        get => hairColorData;
        set
        {
            hairColorData = value;
            Renderer.Values.SetHairColors(value);
        }
    }

    public SkeletonRenderer Renderer => CharacterSkeletonAnimation.Get<SkeletonRenderer>();

    Skeleton Skeleton => CharacterSkeletonAnimation.Skeleton;

    /// <summary>Only stores the data; call <see cref="InitializeSkin"/> and the colour setters afterwards.</summary>
    public virtual void Initialize(string characterId, CharacterData? data)
    {
        characterSkin = null;
        CharacterId = characterId;
        CharacterData = data;
    }

    public virtual void SetAction(string action) { }

    public virtual void SetCharacterAnimation(CharacterAnimations characterAnimations) { }

    public virtual void FlipX(bool isNeedFlip) { }

    public override void ReturnToFactory()
    {
        Tween.KillByTarget(Transform);
        RemoveCategoryParts(CharacterCustomizationCategory.Clothes);
        ApplySkinWithMask();
        base.ReturnToFactory();
    }

    /// <summary>Applies a whole look: its parts and its colours.</summary>
    public void Dress(CharacterData look)
    {
        InitializeSkin(look.SkinParts);
        SkinColors = look.skinColorData;
        HairColors = look.hairColorData;
    }

    /// <summary>Wears exactly these parts. Nothing is left of a look that this character had before it came out of the pool.</summary>
    public void InitializeSkin(IReadOnlyList<CharacterSkinPart>? startSkin)
    {
        if (startSkin is null)
            return;

        bodyParts.Clear();
        clothParts.Clear();
        characterSkin = new Skin(CombinedSkinName);
        foreach (var part in startSkin)
        {
            if (string.IsNullOrEmpty(part.characterSkinPart))
                continue;

            TakeOff(part.bodyPart);
            skinParts[part.bodyPart] = part.characterSkinPart;

            // A jacket that no longer exists must not count as worn: its mask would take the sleeves off the blouse.
            if (TryAddAttachments(part.characterSkinPart))
                WornParts(part.bodyPart)[part.bodyPart] = part.characterSkinPart;
        }

        ApplySkinWithMask();
        Renderer.Preload();
    }

    /// <summary>Starts to load the textures of the bare figure and of parts that it will soon wear.</summary>
    public void Preload(IEnumerable<CharacterSkinPart> parts)
    {
        Skeleton.Data.Skins[0].QueuePreload();
        foreach (var part in parts)
            Skeleton.Data.FindSkin(part.characterSkinPart ?? "")?.QueuePreload();
    }

    /// <summary>Puts on again what was last worn as that part.</summary>
    public void SetSkinPart(CharacterBodyPart part)
    {
        if (skinParts.GetValueOrDefault(part) is { Length: > 0 } name)
            SetSkinPart(part, name);
    }

    /// <summary>An empty name means that nothing is worn as that part.</summary>
    public void SetSkinPart(CharacterBodyPart part, string? partName)
    {
        if (part.IsCloth())
            SetClothSkinPart(part, partName ?? "");
        else
            SetBodySkinPart(part, partName ?? "");
    }

    /// <summary>Puts on the clothes of a list, and skips its body parts.</summary>
    public void UpdateClothPart(IEnumerable<CharacterSkinPart> newClothParts)
    {
        foreach (var part in newClothParts.Where(part => part.bodyPart.IsCloth()))
            SetClothSkinPart(part.bodyPart, part.characterSkinPart ?? "");
    }

    public bool IsWearing(CharacterBodyPart part) => WornParts(part).GetValueOrDefault(part) is { Length: > 0 };

    /// <summary>Takes a part off and returns whether it was worn. The sleeves that a jacket had hidden show again.</summary>
    public bool RemoveBodyPart(CharacterBodyPart bodyPart)
    {
        if (!TakeOff(bodyPart))
            return false;

        if (bodyPart.IsCloth())
            ApplySkinWithMask();
        return true;
    }

    /// <summary>Takes off the body parts, or the clothes but for hair, make-up and marks.</summary>
    public void RemoveCategoryParts(CharacterCustomizationCategory characterCustomizationCategory)
    {
        var parts = characterCustomizationCategory == CharacterCustomizationCategory.Clothes ? clothParts : bodyParts;
        foreach (var part in parts.Keys.Where(part => !part.SurvivesStrip()).ToList())
        {
            TakeOff(part);
            parts.Remove(part);
        }
    }

    /// <summary>What is worn now, body parts first.</summary>
    public List<CharacterSkinPart> GetValidateSkinParts() =>
    [
        .. bodyParts.Concat(clothParts)
            .Where(part => Skeleton.Data.FindSkin(part.Value) is not null)
            .Select(part => new CharacterSkinPart(part.Key, part.Value)),
    ];

    /// <summary>Writes both colour records again, after one was changed in place.</summary>
    public void UpdateMaterialBlock()
    {
        SkinColors = skinColorData;
        HairColors = hairColorData;
    }

    /// <summary>The skin that hides what would show through these tops, or null.</summary>
    public static string? MaskFor(IEnumerable<CharacterBodyPart> worn)
    {
        var layer = worn.Select(MaskLayerOf).DefaultIfEmpty().Max();
        return layer > 0 ? MaskName(layer) : null;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        CharacterSkeletonAnimation.BonesUpdated += OnFirstPose;
    }

    protected override void OnDestroyed()
    {
        Scheduler.InstanceIfExist?.UnscheduleAllMethodForTarget(this);
        base.OnDestroyed();
    }

    protected override void OnBecameVisible() => AnimateIfVisible();

    protected override void OnBecameInvisible() => AnimateIfVisible();

    void OnFirstPose()
    {
        CharacterSkeletonAnimation.BonesUpdated -= OnFirstPose;
        Scheduler.Instance.CallMethodWithDelay(this, FollowVisibility, 0, false);
    }

    void FollowVisibility()
    {
        followsVisibility = true;
        AnimateIfVisible();
    }

    /// <summary>An inactive object doesn't animate anyway, and must be ready to when it is switched on within the frame.</summary>
    void AnimateIfVisible()
    {
        if (followsVisibility)
            CharacterSkeletonAnimation.Enabled = Renderer.IsVisible || !Owner.IsActiveInHierarchy;
    }

    Dictionary<CharacterBodyPart, string> WornParts(CharacterBodyPart part) => part.IsCloth() ? clothParts : bodyParts;

    /// <summary>Leaves the mask as it is, for callers that apply it after further changes.</summary>
    bool TakeOff(CharacterBodyPart part)
    {
        var parts = WornParts(part);
        if (parts.GetValueOrDefault(part) is not { Length: > 0 } name)
            return false;

        parts[part] = "";
        RemoveAttachments(name);
        return true;
    }

    void SetClothSkinPart(CharacterBodyPart part, string partName)
    {
        if (clothParts.GetValueOrDefault(part) == partName)
            return;

        TakeOff(part);
        if (partName.Length == 0 || TryAddAttachments(partName))
        {
            clothParts[part] = partName;
            skinParts[part] = partName;
        }

        ApplySkinWithMask();
    }

    void SetBodySkinPart(CharacterBodyPart part, string partName)
    {
        TakeOff(part);
        bodyParts[part] = TryAddAttachments(partName) ? partName : "";
        skinParts[part] = partName;
        ShowSkin();
    }

    bool TryAddAttachments(string skinName)
    {
        if (Skeleton.Data.FindSkin(skinName) is { } skin)
        {
            CharacterSkin.Add(skin);
            return true;
        }

        if (skinName.Length > 0 && reportedSkins.Value.Add(skinName))
            CustomDebug.LogWarning("Skin not found " + skinName, this);
        return false;
    }

    /// <summary>Garments share slots, so what the removed one had covered shows again: the blouse under a dress.</summary>
    void RemoveAttachments(string oldSkinName)
    {
        if (Skeleton.Data.FindSkin(oldSkinName) is not { } removed)
            return;

        CharacterSkin.Remove(removed);
        foreach (var name in bodyParts.Values.Concat(clothParts.Values).Reverse())
            if (Skeleton.Data.FindSkin(name) is { } worn)
                CharacterSkin.FillGaps(worn);
        ShowSkin();
    }

    void ApplySkinWithMask()
    {
        for (var layer = 1; layer <= MaskLayers; layer++)
            if (Skeleton.Data.FindSkin(MaskName(layer)) is { } old)
                CharacterSkin.Remove(old);

        var worn = clothParts.Where(part => part.Value.Length > 0).Select(part => part.Key);
        if (MaskFor(worn) is { } name && Skeleton.Data.FindSkin(name) is { } mask)
            CharacterSkin.Add(mask);
        ShowSkin();
    }

    void ShowSkin()
    {
        Skeleton.Skin = CharacterSkin;
        CharacterSkeletonAnimation.Apply();
    }

    static string MaskName(int layer) => $"Mask/Layer_{layer}";

    static int MaskLayerOf(CharacterBodyPart part) => part switch
    {
        CharacterBodyPart.TShirt => 1,
        CharacterBodyPart.Shirt or CharacterBodyPart.Coat => 2,
        CharacterBodyPart.Blazers => 4,
        _ => 0,
    };
}
