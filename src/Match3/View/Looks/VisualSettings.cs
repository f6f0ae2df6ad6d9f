using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Collections;

namespace Modules.Match3;

/// <summary>
/// The look of one kind of board entity. In every list element i serves health i + 1: sprites and animations of the nearest
/// health stand in for missing ones, effects do not. A colour without an entry takes that of <see cref="ObjectColor.None"/>.
/// </summary>
public sealed class VisualSettings : VisualSettingsBase
{
    public const string ArtifactExitPath = "Visuals/ArtifactExit";

    /// <summary>The kind's icon in the goal panel.</summary>
    public Sprite? targetIcon;

    /// <summary>Replaces the common object template.</summary>
    public SceneObject? customObjectTemplate;

    public VisualType visualType = VisualType.Sprite;
    public Dictionary<ObjectColor, List<Sprite>> sprites = [];
    public TilemapDescription? tilemapDescription;

    /// <summary>Whether a random sprite of the colour is used instead of the one for the health.</summary>
    public bool isRandomSprite;

    public Dictionary<ObjectColor, List<Sprite>>? backSprites;
    public Dictionary<ObjectColor, List<Sprite>>? shadowSprites;
    public List<SkeletonData>? skeletonDataAssets;
    public List<Dictionary<AnimationType, string>>? animations;

    /// <summary>Makes a follower for every bone whenever the view is refreshed.</summary>
    public bool spawnFullSkeleton;

    /// <summary>Whether the tap is layered over the idle animation instead of replacing it.</summary>
    public bool mergeTapAnimation;

    public string? specialSortingLayerName;
    public int? specialSortingOrder;

    /// <summary>Whether a board object takes the layer and order of these settings when it is set up.</summary>
    public bool canControlVisualSorting = true;

    public Dictionary<ObjectColor, Sprite>? spawnerIcons;
    public Dictionary<ObjectColor, Sprite>? spawnerBackIcons;

    /// <summary>Whether effects become children of the entity and move with it.</summary>
    public bool bindVfxToParent;

    /// <summary>Idle effects at bones.</summary>
    public List<List<ObjectAnimationFxInfo>>? objectIdleEffects;

    public float? specialIdleVfxZOffset;

    /// <summary>Effects that events of the skeleton fire.</summary>
    public List<List<ObjectAnimationFxInfo>>? objectEffects;

    /// <summary>Events of the skeleton that are passed on as <see cref="VisualComponent.SpecialEventTriggered"/>.</summary>
    public List<List<string>>? objectSpecialEvents;

    public List<SceneObject?> damageVfx = [];
    public List<ColoredFxType> colorDamageVfx = [];
    public bool hasBoosterDamageVfx;
    public List<SceneObject?> boosterDamageVfx = [];
    public List<SceneObject?> specialRegenerationVfx = [];

    /// <summary>Idle effects that need no bone.</summary>
    public List<SceneObject?> specialIdleVfx = [];

    /// <summary>The curve set of the bounce that answers a tap.</summary>
    public CurvePlacement tapTweener;

    public List<SceneObject?> tapVfx = [];
    public CurvePlacement flyToUiCurve;
    public Dictionary<ObjectColor, List<Texture>> normalMapTextures = [];

    public VisualType Type => visualType;

    public SceneObject? ObjectTemplate => customObjectTemplate;

    public TilemapDescription? TilemapDescription => tilemapDescription;

    public bool IsRandomSprite => isRandomSprite;

    public IReadOnlyList<SkeletonData>? SkeletonDataAssets => skeletonDataAssets;

    public bool SpawnFullSkeleton => spawnFullSkeleton;

    public bool MergeTapAnimation => mergeTapAnimation;

    public string? SpecialSortingLayerName => specialSortingLayerName;

    public int? SpecialSortingOrder => specialSortingOrder;

    public bool CanControlVisualSorting => canControlVisualSorting;

    public bool BindVfxToParent => bindVfxToParent;

    public bool HasBoosterDamageVfx => hasBoosterDamageVfx;

    public CurvePlacement FlyToUiCurve => flyToUiCurve;

    public Sprite? TargetIcon => targetIcon;

    /// <summary>The resource path of a kind's look, such as "Visuals/ObjectType/Bomb".</summary>
    public static string PathOf<TKind>(TKind kind) where TKind : struct, Enum => $"Visuals/{typeof(TKind).Name}/{kind}";

    /// <summary>The look of a kind of object, protection, wall or teleport; an empty one when the game has registered none.</summary>
    public static VisualSettings For<TKind>(TKind kind) where TKind : struct, Enum => Resources.Find<VisualSettings>(PathOf(kind)) ?? new();

    public static VisualSettings ForArtifactExit() => Resources.Find<VisualSettings>(ArtifactExitPath) ?? new();

    public Sprite? GetSprite(ObjectColor color, int hp) => GetSprite(color, hp, isRandomSprite);

    public Sprite? GetSprite(ObjectColor color, int hp, bool isRandomVisual) => ChooseSprite(sprites, color, hp, isRandomVisual);

    public Sprite? GetBackSprite(ObjectColor color, int hp) => ChooseSprite(backSprites, color, hp, isRandomSprite);

    public Sprite? GetShadowSprite(ObjectColor color, int hp) => ChooseSprite(shadowSprites, color, hp, isRandomSprite);

    /// <summary>The colour's own sprites, without the fallback.</summary>
    public List<Sprite>? GetRandomSprites(ObjectColor objectColor) => sprites.GetValueOrDefault(objectColor);

    public Sprite? GetFirstSprite() => sprites.Values.FirstOrDefault()?.FirstOrDefault();

    public Sprite? GetForSpawnersFrontSprite(ObjectColor color) => ByColor(spawnerIcons, color);

    public Sprite? GetForSpawnersBackSprite(ObjectColor color) => ByColor(spawnerBackIcons, color);

    public SkeletonData? GetSkeletonData(int hp) => Nearest(skeletonDataAssets, hp);

    public Dictionary<AnimationType, string>? GetAnimations(int hp) => Nearest(animations, hp);

    public List<ObjectAnimationFxInfo>? GetObjectAnimationIdleFxInfos(int hp) => hp > 0 ? Nearest(objectIdleEffects, hp) : null;

    public List<ObjectAnimationFxInfo>? GetObjectAnimationFxInfos(int hp) => hp > 0 ? Nearest(objectEffects, hp) : null;

    public List<string>? GetObjectSpecialEvents(int hp) => hp > 0 ? Nearest(objectSpecialEvents, hp) : null;

    public Tween? GetTapTween(Transform transform) =>
        Match3LevelsManager.Host.ObjectTapTween?.GetTapScaleTween(transform, transform.LocalScale, tapTweener);

    public SceneObject? GetTapVfx(Transform parent, int hp) => Spawn(tapVfx, parent, hp);

    public SceneObject? GetDamageVfx(Transform parent, int hp) => Spawn(damageVfx, parent, hp);

    public SceneObject? GetBoosterDamageVfx(Transform parent, int hp) => Spawn(boosterDamageVfx, parent, hp);

    public SceneObject? GetSpecialRegenerationVfx(Transform parent, int hp) => Spawn(specialRegenerationVfx, parent, hp);

    public SceneObject? GetSpecialIdleVfx(Transform parent, int hp) =>
        Spawn(specialIdleVfx, parent, hp, specialIdleVfxZOffset ?? Visuals.DefaultVfxShiftZ);

    /// <summary>A coloured damage effect that belongs to the caller. The library shifts it once more, in front of the plain one.</summary>
    public SceneObject? GetColorDamageVfx(Transform parent, ObjectColor color, int hp) =>
        ColorDamageOf(parent, hp) is var (kind, root, position) ? Visuals.Library[kind, color, root, position] : null;

    /// <summary>Shows the same effect without handing it out, so that the board can reuse it.</summary>
    public void PlayColorDamageVfx(Transform parent, ObjectColor color, int hp)
    {
        if (ColorDamageOf(parent, hp) is var (kind, root, position))
            Visuals.Library.Play(kind, color, root, position);
    }

    public bool GetNormalMapTexture(ObjectColor color, int hp, [NotNullWhen(true)] out Texture? texture)
    {
        texture = ByColor(normalMapTextures, color)?.ElementAtOrDefault(hp - 1);
        return texture is not null;
    }

    /// <summary>Sets the sprite of a colour and health for every entity of the kind; lower healths without a sprite get it too.</summary>
    public void InjectSprite(ObjectColor color, int hp, Sprite? sprite)
    {
        if (sprite is null)
            return;
        if (!sprites.TryGetValue(color, out var list))
            sprites[color] = list = [];
        while (list.Count < hp)
            list.Add(sprite);
        list[hp - 1] = sprite;
    }

    static T? ByColor<T>(Dictionary<ObjectColor, T>? map, ObjectColor color) where T : class =>
        map?.GetValueOrDefault(color) ?? map?.GetValueOrDefault(ObjectColor.None);

    static T? Nearest<T>(List<T>? byHealth, int hp) where T : class =>
        byHealth is { Count: > 0 } ? byHealth[Math.Clamp(hp, 1, byHealth.Count) - 1] : null;

    static Sprite? ChooseSprite(Dictionary<ObjectColor, List<Sprite>>? map, ObjectColor color, int hp, bool isRandom) =>
        isRandom ? ByColor(map, color)?.RandomObject() : Nearest(ByColor(map, color), hp);

    (ColoredFxType Kind, Transform? Root, Vector3 Position)? ColorDamageOf(Transform parent, int hp) => hp > 0 && hp <= colorDamageVfx.Count
        ? (colorDamageVfx[hp - 1], bindVfxToParent ? parent : null, parent.Position + new Vector3(0, 0, Visuals.DefaultVfxShiftZ))
        : null;

    SceneObject? Spawn(List<SceneObject?> byHealth, Transform parent, int hp, float shiftZ = Visuals.DefaultVfxShiftZ)
    {
        if (hp <= 0 || hp > byHealth.Count || byHealth[hp - 1] is not { } template)
            return null;

        var effect = template.Instantiate(bindVfxToParent ? parent : null, parent.Position + new Vector3(0, 0, shiftZ));
        effect.Transform.Rotation = parent.Rotation;
        return effect;
    }
}
