using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>Builds the <see cref="StoryWidgets"/> into a screen, with that screen's own kinds of answer panel and wardrobe.</summary>
public static class StoryWidgetsLayout
{
    const string NoticePath = "StoryWidgets/Notice";

    /// <summary>Below the top bar, above the faces.</summary>
    const float NoticeHeight = 750;

    public static StoryWidgets Add<TPanel, TWardrobe>(Component parent)
        where TPanel : AnswerPanel, new()
        where TWardrobe : Wardrobe, new()
    {
        var widgets = parent.AddGroup("storyWidgets").Stretched().Add<StoryWidgets>();
        widgets.AddPicture("Story/shade").Anchored(Anchor.Bottom).Pivoted(Anchor.Bottom).Sized(Screen.Width + 400, 760).At(0, -8);
        widgets.answerPanel = AnswerPanelLayout.Add<TPanel>(widgets, out widgets.answerColumn);
        widgets.forceSkipButton = AddSkipButton(widgets);
        widgets.bubbleTransform = widgets.AddGroup("bubbles").Sized(Screen.Width, Screen.Height);
        AddCarusel(widgets);

        // A bubble takes the taps of the whole screen while it is typed, so the recap's skip button must lie over it.
        widgets.answerPanel.skipButton!.Transform.SetParent(widgets.Transform, keepWorldPlacement: false);
        widgets.wardrobe = WardrobeLayout.Add<TWardrobe>(widgets);
        widgets.answerNotificationTransform = widgets.AddGroup("notices").At(0, NoticeHeight);
        widgets.answerNotificationTemplate = Resources.Load<AnswerNotification>(NoticePath)!;
        widgets.answerNotificationSettings = Resources.Load<AnswerNotificationSettings>(nameof(AnswerNotificationSettings))!;
        return widgets;
    }

    [ResourceBuilder(nameof(AnswerNotificationSettings))]
    internal static AnswerNotificationSettings BuildNoticeSettings() => new()
    {
        MemorizedChoiceColor = new Color(0.62f, 0.45f, 0.9f),
        ImportantChoiceColor = new Color(0.98f, 0.33f, 0.53f),
        BestChoiceColor = new Color(1, 0.66f, 0.16f),
        ShowAnimationCurve = AnimationCurve.Smooth((0, 0), (0.55f, 1.2f), (1, 1)),
        HideAnimationCurve = AnimationCurve.Smooth((0, 0), (1, 1)),
    };

    [ResourceBuilder(NoticePath)]
    internal static SceneObject BuildNotice()
    {
        var notice = new SceneObject("notice").Add<RectTransform>().Add<AnswerNotification>();
        notice.canvasGroup = notice.Add<CanvasGroup>();
        notice.background = notice.AddRaised("Story/notice", 940, 116);
        notice.background.AddPicture("Particles/spark").Anchored(Anchor.Left).At(84, 0);
        notice.notificationTextField = notice.background.AddWhiteText("", StoryLayout.NoticeFontSize).ShrinkToFit(TextSize.Small)
            .Sized(StoryLayout.NoticeTextWidth + 40, 100).At(40, 0);
        return notice.Owner;
    }

    /// <summary>The whole screen takes the tap. Its sign appears only in a motion that lasts.</summary>
    static ForceSkipButton AddSkipButton(Component parent)
    {
        var area = parent.AddGroup("skip").Stretched().Add<TouchArea>();
        var sign = area.AddPicture("Interface/iconSkip").Anchored(Anchor.BottomRight).At(-100, 270);
        sign.Alpha = 0;
        var fading = sign.Add<Animator>();
        fading.machine = new StateMachine().State("appear", new AnimationClip("appear")
            .Add("", "color.a", AnimationCurve.Smooth((0, 0), (0.6f, 0), (0.9f, 0.9f))));

        var skip = area.Add<ForceSkipButton>();
        skip.button = area.Add<Button>();
        skip.button.Style = null;
        return skip;
    }

    static void AddCarusel(StoryWidgets widgets)
    {
        const float Bottom = -680;
        var size = new Vector2(980, StoryWidgets.CaruselHeight);
        widgets.caruselPlate = widgets.bubbleTransform.AddFrame("Interface/plate", size.X, size.Y).Pivoted(Anchor.Bottom).At(0, Bottom - 10);
        widgets.caruselPlate.Alpha = 0;

        var scroll = widgets.bubbleTransform.AddGroup("phoneLines").Pivoted(Anchor.Bottom).Sized(size.X, size.Y).At(0, Bottom).Add<ScrollView>();
        scroll.content = scroll.AddGroup("content").Anchored(Anchor.Bottom).Pivoted(Anchor.Bottom).Sized(size.X, size.Y);
        scroll.Add<NextButtonRelay>().nextButton = widgets.answerPanel.nextButton;
        widgets.bubbleCarusel = scroll.Add<BubbleCarusel>();
        widgets.bubbleCarusel.messageScroll = scroll;
        widgets.bubbleCarusel.itemSpacing = -14;
    }
}
