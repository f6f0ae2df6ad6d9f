/*
 * Holds the photo settings as plain values, except that each read of the sprite or the skin name
 * draws again from its list, so a caller must keep the result to show the same photo twice.
 */
using Engine.Animation;
using Engine.Drawing;
using Modules.Collections;

namespace Modules.Match3;

/// <summary>The look of the photos that a polaroid camera makes.</summary>
public sealed class PolaroidPhotoVisualSettings : VisualSettingsBase
{
    public List<Sprite> photos = [];
    /// <summary>
    /// Drawn independently of the photos, so equal indexes in the two lists do not form a pair.
    /// </summary>
    public List<string> skins = [];

    /// <summary>
    /// Starts as an animation, unlike in VisualSettings, where a sprite is the default.
    /// </summary>
    public VisualType VisualType { get; init; } = VisualType.Animation;

    public SkeletonData? PhotoAnimation { get; init; }

    public string FlyAnimation { get; init; } = "";

    public string SpawnAnimation { get; init; } = "";

    public string FlyEffectBoneName { get; init; } = "";

    public int SortingLayerId { get; init; }

    public int SortingOrder { get; init; }

    public CurvePlacement FlyToUiCurve { get; init; }

    /// <summary>A random photo.</summary>
    public Sprite? PhotoSprite => photos.RandomObject();

    /// <summary>A random skin.</summary>
    public string? PhotoSkinName => skins.RandomObject();
}
