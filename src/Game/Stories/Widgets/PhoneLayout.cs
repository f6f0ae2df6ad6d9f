using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>Builds the phone of a story, which slides up over a blurred stage.</summary>
public static class PhoneLayout
{
    const float Width = 860;
    const float Height = 1480;

    /// <summary>From the phone's edge to its screen, which the frame overlaps a little.</summary>
    const float Bezel = 36;

    const float PhotoSize = 600;
    const float Seconds = 0.3f;

    static readonly Color ink = new(0.353f, 0.137f, 0.267f);

    /// <summary>The parent must be at the origin, since the phone's camera is positioned relative to it.</summary>
    public static Phone Add(Component parent)
    {
        var phone = parent.AddGroup("phone").Stretched().Add<Phone>();
        phone.backgroundTween = AddBackdrop(phone);
        phone.Add<PhoneMessageFactory>().templates =
            [Resources.Load<MessageItem>(nameof(TextMessageItem))!, Resources.Load<MessageItem>(nameof(PhotoMessageItem))!];

        var body = phone.AddGroup("body").Sized(Width, Height).At(0, 60).Sliding(phone, 0, -Screen.Height);
        var screen = body.AddFrame("Story/phoneScreen", 0, 0).Stretched(Bezel);
        screen.Color = new Color(1, 0.98f, 0.96f);
        phone.messageModule = AddMessages(screen);
        phone.cameraModule = AddCamera(screen, phone);
        phone.launchScreenModule = AddLaunchScreen(screen);
        phone.cameraModule.flashImage = screen.AddFrame("Story/phoneScreen", 0, 0).Stretched();
        phone.cameraModule.flashImage.Alpha = 0;
        phone.statusBarImage = screen.AddPicture("Story/phoneStatus").Anchored(Anchor.Top).At(0, -56);
        body.AddFrame("Story/phoneFrame", 0, 0).Stretched();
        phone.Owner.SetActive(false);
        return phone;
    }

    [ResourceBuilder(nameof(TextMessageItem))]
    internal static SceneObject BuildTextMessage()
    {
        var item = BuildMessage<TextMessageItem>(narrowest: 140, widest: 590);
        item.messageLabel = item.AddText("", TextSize.Caption).Aligned(TextAlignment.Left | TextAlignment.Middle);
        item.messageLabel.Margins = new Border(34, 28, 34, 28);
        return item.Owner;
    }

    [ResourceBuilder(nameof(PhotoMessageItem))]
    internal static SceneObject BuildPhotoMessage()
    {
        var item = BuildMessage<PhotoMessageItem>(narrowest: 200, widest: 400);
        item.photoImage = item.AddArea("photo", Color.White);
        return item.Owner;
    }

    static T BuildMessage<T>(float narrowest, float widest) where T : MessageItem, new()
    {
        var bubble = new SceneObject(typeof(T).Name).Add<Image>();
        bubble.DrawMode = DrawMode.Sliced;
        bubble.catchesTouches = false;
        var item = bubble.Add<T>();
        item.messageBubbleImage = bubble;
        item.minMessageBubbleImageValue = narrowest;
        item.maxMessageBubbleImageValue = widest;
        return item;
    }

    static PhoneBackgroundTween AddBackdrop(Component phone)
    {
        var glass = phone.AddArea("backdrop", Color.White).Stretched().CatchingTouches();
        glass.Material = new Material("Backdrop");
        var backdrop = glass.Add<PhoneBackgroundTween>();
        backdrop.blurImage = glass;
        backdrop.duration = Seconds;
        backdrop.endBlurValue = 16;
        backdrop.startBlurMultiplayerColor = Color.White;
        backdrop.endBlurMultiplayerColor = new Color(0.62f, 0.5f, 0.62f);
        return backdrop;
    }

    static MessageModule AddMessages(Component screen)
    {
        var module = screen.AddGroup("messages").Stretched().Add<MessageModule>();
        module.RectTransform.AnchorMin = new Vector2(0, 0.5f);
        module.endMaxAnchor = Vector2.One;
        module.stretchDuration = Seconds;
        module.animationCurve = AnimationCurve.Smooth((0, 0), (1, 1));
        module.companionNameLabel = module.AddText("", TextSize.Large).Anchored(Anchor.Top).Sized(600, 80).At(0, -140);
        module.AddArea("rule", ink.WithAlpha(0.15f)).Anchored(Anchor.Top).Sized(Width - 2 * Bezel, 3).At(0, -198);

        module.messageScroll = module.AddGroup("conversation").Add<ScrollView>();
        module.messageScroll.Rect().Stretch(bottom: 30, top: 200);
        var content = module.messageScroll.content = module.messageScroll.AddGroup("content").Pivoted(Anchor.Top);
        content.AnchorMin = Anchor.TopLeft;
        content.AnchorMax = Anchor.TopRight;
        module.scrollPadding = new Border(40, 40, 40, 24);
        module.itemSpacing = 20;

        module.answerPanel = module.AddGroup("phoneAnswers").Add<PhoneAnswerPanel>();
        module.inputMessageSettings = new() { SideType = SideType.Left, MessageSprite = Sprite.Named("Story/messageIn"), MessageTextColor = ink };
        module.outputMessageSettings =
            new() { SideType = SideType.Right, MessageSprite = Sprite.Named("Story/messageOut"), MessageTextColor = Color.White };
        return module;
    }

    static CameraModule AddCamera(Component screen, Component phone)
    {
        var back = screen.AddFrame("Story/phoneScreen", 0, 0).Stretched();
        back.Color = new Color(0.12f, 0.06f, 0.12f);
        var module = back.Add<CameraModule>();
        module.photoCamera = phone.Owner.AddChild("photoCamera").Add<Camera>();
        module.photoCamera.Enabled = false;
        module.photoCamera.layers = 1u << SpriteObject.defaultLayer | 1u << SpriteObject.backgroundLayer;
        module.photoCamera.clearColor = Color.Black;
        module.photoCamera.target = new RenderTexture((int)PhotoSize, (int)PhotoSize);

        var picture = back.AddArea("picture", Color.White).Sized(Width - 2 * Bezel, Width - 2 * Bezel).At(0, 80);
        picture.Sprite = new Sprite(module.photoCamera.target);
        picture.AddFrame("Story/viewfinder", 0, 0).Stretched(50);
        back.AddPicture("Interface/roundCream").Anchored(Anchor.Bottom).At(0, 190);
        back.Owner.SetActive(false);
        return module;
    }

    static LaunchScreenModule AddLaunchScreen(Component screen)
    {
        var wallpaper = screen.AddPicture("Story/phoneWallpaper").Stretched();
        var module = wallpaper.Add<LaunchScreenModule>();
        module.closeButton = wallpaper.Add<Button>();
        module.closeButton.Style = null;
        module.callSprite = Sprite.Named("Story/phoneCall");
        module.messageSprite = Sprite.Named("Story/phoneMessage");
        module.notificationImage = wallpaper.AddPicture("Story/phoneMessage").At(0, 220);
        module.characterNameLabel = wallpaper.AddWhiteText("", TextSize.Display).ShrinkToFit(TextSize.Large).Sized(680, 130).At(0, -10);
        module.appNameLabel = wallpaper.AddWhiteText("", TextSize.Body).Sized(680, 70).At(0, -115);
        wallpaper.AddWhiteText("ui.phone.open", TextSize.Caption).Anchored(Anchor.Bottom).Sized(680, 60).At(0, 130);
        wallpaper.Owner.SetActive(false);
        return module;
    }
}
