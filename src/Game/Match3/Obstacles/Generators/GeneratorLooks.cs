using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Gifts, mail boxes with their letters, and polaroids with their photos.</summary>
static class GeneratorLooks
{
    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.Gift, Gift);
        Looks.Register(ObjectType.MailBox, MailBox);
        Looks.Register(ObjectType.Mail, Letter);
        Looks.Register(ObjectType.Polaroid, Polaroid);
        Looks.Register(ObjectType.PolaroidPhoto, Photo);
    }

    [LibraryContent]
    internal static void AddTo(Visuals library) => library.polaroidPhotoVisualSettings = new PolaroidPhotoVisualSettings
    {
        PhotoAnimation = SpecialLooks.Skeleton("photo"),
        skins = ["default", "hills", "cat"],
        SpawnAnimation = "spawn",
        FlyAnimation = "fly",
        FlyEffectBoneName = "photo",
        SortingLayerId = library.GetSortingLayerId(SortingLayerNames.BoardMask),
        SortingOrder = SpecialLooks.Order,
        FlyToUiCurve = CurvePlacement.PolaroidPhotoFlyToUi,
    };

    static VisualSettings Gift()
    {
        var look = SpecialLooks.Animated("gift", icon: "gift", ("idle", "open"));
        look.objectSpecialEvents = [[GiftBooster.SpecialOpenEffect, GiftBooster.SpecialStartEffect]];
        return look;
    }

    /// <summary>At health 1 its door hangs open and its flag is down; only a spent box is hit then.</summary>
    static VisualSettings MailBox()
    {
        var look = SpecialLooks.Animated("mailBox", icon: "mailBox", ("open", "vanish"), ("closed", "send"));
        look.damageVfx = [GeneratorEffects.MailBoxVanish(), GeneratorEffects.MailBoxOpen()];
        return look;
    }

    static VisualSettings Letter()
    {
        var sprites = Looks.ByColor(color => $"Specials/letter{color}");
        sprites[ObjectColor.None] = [SpecialLooks.Picture("letter")];
        return new VisualSettings
        {
            sprites = sprites,
            specialSortingOrder = SpecialLooks.Order,
            colorDamageVfx = [ColoredFxType.PieceBurst],
            tapTweener = CurvePlacement.ObjectTap,
            targetCollectible = TarvoDefaultTargetCollector.Small(),
        };
    }

    static VisualSettings Polaroid()
    {
        var look = SpecialLooks.Animated("polaroid", icon: "polaroid", ("idle", "shoot"));
        look.damageVfx = [GeneratorEffects.PolaroidFlash()];
        return look;
    }

    static VisualSettings Photo()
    {
        var look = SpecialLooks.Animated("photo", icon: "photoSea", ("fly", "spawn"));
        look.customObjectTemplate = ObjectTemplate.Build();
        look.customObjectTemplate.Add<PolaroidPhotoObject>(photo => photo.photoBoardObject = look.customObjectTemplate.Get<BoardObject>());
        return look;
    }
}
