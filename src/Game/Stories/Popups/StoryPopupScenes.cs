using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;
using Quenlith.Match3.Fading;

namespace Quenlith.Story;

/// <summary>Builds the popups around a story.</summary>
static class StoryPopupScenes
{
    const float PanelWidth = 940;
    const float TextWidth = 800;

    static readonly Vector2 coverSize = new(570, 760);

    [SceneBuilder(ScenesNames.UiPopups.StartStoryPopupScene)]
    internal static void BuildStart()
    {
        var (popup, panel) = Popups.Add<StartStoryPopup>("", PanelWidth, UiPopupType.StartStory);
        popup.labelName = panel.TitleLabel().Sized(500, 90);
        var below = AddCoverSlot(popup, panel);
        popup.descriptionText = below.AddText("", TextSize.Body).ShrinkToFit(TextSize.Small).Sized(TextWidth, 130).At(0, 140);
        (popup.progressBarImage, popup.targetButtonImage) = below.AddGroup("progress").At(0, 10).AddStoryProgress(width: 620);
        popup.completeTargetSrite = Sprite.Named("Interface/tick");

        popup.playButton = below.AddButton(ButtonColor.Green, "ui.startstory.play", 460, 136).At(0, -140);
        popup.playButtonLocalize = popup.playButton.Owner.FindInChildren<LocalizedLabel>(withInactive: true)!;
        popup.completeButtonSprite = Sprite.Named("Interface/buttonRaspberry");
        popup.completePressedSprite = Sprite.Named("Interface/buttonRaspberryPressed");
        popup.replayButton = below.AddRoundButton(ButtonColor.Cream, "iconReplay").At(330, -140);
        popup.tutorialBlocker = popup.AddArea("tutorialBlocker", Color.Clear).Stretched().CatchingTouches();
        popup.tutorialBlocker.Enabled = false;
        popup.fadeSettings = popup.AddSpotlight();
    }

    [SceneBuilder(ScenesNames.UiPopups.EndStoryPopupScene)]
    internal static void BuildEnd()
    {
        var (popup, panel) = Popups.Add<EndStoryPopup>("ui.story.end", PanelWidth, UiPopupType.EndStory);
        popup.openSfxPath = "StarWon";
        var below = AddCoverSlot(popup, panel);
        var lines = below.AddGroup("lines").Sized(TextWidth, 0).At(0, 80).Stacked(spacing: 6);
        popup.episodeNameText = lines.AddText("ui.endstory.episode", TextSize.Large).ShrinkToFit(TextSize.Small).Sized(TextWidth, 130);
        var reward = lines.AddGroup("reward").Sized(TextWidth, 130);
        reward.AddShowpiece("Level/bigStar", new(130, 130), raysSize: 230, y: 0);
        popup.rewardText = reward.AddWhiteText("ui.endstory.reward", TextSize.Title).Sized(140, 90).At(130, -4);
        popup.rewardObject = reward.Owner;

        popup.nextEpisodeButton = below.AddButton(ButtonColor.Green, "ui.endstory.menu", 520, 136).At(0, -150);
        popup.nextEpisodeButtonSfxPath = Sounds.Click;
        popup.localize = popup.nextEpisodeButton.Owner.FindInChildren<LocalizedLabel>(withInactive: true)!;
    }

    [SceneBuilder(ScenesNames.UiPopups.ReplayStoryPopupScene)]
    internal static void BuildReplay()
    {
        var (popup, panel) = Popups.Add<ReplayStoryPopup>("ui.replaystory.title", PanelWidth, hasCross: false);
        panel.AddText("ui.replaystory.body", TextSize.Body).Sized(TextWidth, 290);
        var choice = panel.AddGroup("choice").Sized(TextWidth, 172);
        popup.closeButton = choice.AddButton(ButtonColor.Cream, "ui.replaystory.no", 350).At(-200, 0);
        popup.yesButton = choice.AddButton(ButtonColor.Raspberry, "ui.replaystory.yes", 350).At(200, 0);
        popup.yesButtonSfxPath = Sounds.Click;
    }

    [SceneBuilder(ScenesNames.UiPopups.EnoughtStarsPopupScene)]
    internal static void BuildEnoughStars()
    {
        var (popup, panel) = Popups.Add<EnoughStarsPopup>("ui.enoughstars.title", type: UiPopupType.EnoughtStars);
        AddStarLesson(panel, "ui.enoughstars.body");
        popup.playButton = panel.AddButton(ButtonColor.Green, "ui.enoughstars.play", 520, 136);
        popup.playButtonSfxPath = Sounds.Click;
    }

    [SceneBuilder(ScenesNames.UiPopups.EnoughtStarsTutorialPopup)]
    internal static void BuildEnoughStarsTutorial()
    {
        var (_, panel) = Popups.Add<EnoughStarsTutorialPopup>("ui.enoughstars.short");
        AddStarLesson(panel.At(0, 140), "ui.enoughstars.tutorial");
    }

    /// <summary>
    /// Leaves room for the cover at the top of the panel and returns the area below it. The slot itself is no part of the panel, so
    /// that the cover's flight is not scaled and faded with it.
    /// </summary>
    static RectTransform AddCoverSlot(StoryCoverPopup popup, Image panel)
    {
        const float BelowHeight = 470;

        // The panel's padding is larger above its content than below.
        const float ContentOffset = -30;

        var content = panel.AddGroup("content").Sized(TextWidth, coverSize.Y + BelowHeight);
        popup.coverTransform = popup.AddGroup("cover").Sized(coverSize.X, coverSize.Y).At(0, ContentOffset + BelowHeight / 2);
        return content.AddGroup("details").Sized(TextWidth, BelowHeight).At(0, -coverSize.Y / 2 - 14);
    }

    static void AddStarLesson(Component panel, string term)
    {
        panel.AddCard(720, 400).AddShowpiece("Level/bigStar", new(300, 300), raysSize: 380, y: 0);
        panel.AddText(term, TextSize.Body).Sized(720, 180);
    }
}
