using System.Numerics;
using Engine;
using Engine.Touch;
using Modules.Saving;
using Modules.Story;
using Quenlith.Match3;
using Quenlith.Story;

namespace Quenlith.Tests.Stories.Playing;

/// <summary>A reader who taps twice, leaves or minimises the game while an answer is still being taken.</summary>
public class ImpatientReaderTest : StoryGameTest
{
    const int Free = 0;
    const int Priced = 1;
    const int Price = 2;

    static string[] Choices => [.. Save.StoriesProgress.Find("example")!.GlobalChoices.Select(choice => choice.id)];

    [Theory]
    [InlineData(Free, Priced)]
    [InlineData(Priced, Free)]
    [InlineData(Priced, Priced)]
    public void OfTwoQuickTapsOneAnswerCountsAndOnlyThatIsPaid(int first, int second)
    {
        Launch();
        foreach (var gap in (int[])[0, 1, 5, 9, 10, 11, 12])
        {
            ReadToChoiceAnew();
            var buttons = StoryScreen.AnswerPanel.OptionButtons;
            TapQuickly(buttons[first]);
            Step(gap);
            TapQuickly(buttons[second]);
            Pass(3);

            Assert.NotEqual(Choice, State.Name);
            Assert.Equal(Assert.Single(Choices) == "askedMarco" ? 0 : Price, Stars);
            Assert.Equal("", Unrest(ScenesNames.UiScreens.StoryGameScreenScene, ScenesNames.StoryScene));
        }

        Assert.Empty(log.Texts(LogLevel.Error));
    }

    [Fact]
    public void BehindATooDearAnswerAFreeOneDoesNotCount()
    {
        Launch();
        foreach (var gap in (int[])[0, 3, 6, 9, 12])
        {
            ReadToChoiceAnew();
            StatisticsManager.Instance.DecreaseSoftCurrency(Stars);
            var buttons = StoryScreen.AnswerPanel.OptionButtons;
            TapQuickly(buttons[Priced]);
            Step(gap);
            TapQuickly(buttons[Free]);
            Pass(2);

            Assert.Empty(Choices);
            Popup<StartMatch3Popup>().Close(immediately: false);
            Pass(1);
        }
    }

    /// <summary>She taps where the answers will be, and neither the way to the question nor the question itself picks one.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.25f)]
    public void ReadingOnPicksNoAnswerBeforeItWasSeen(float secondsBetweenTaps)
    {
        Launch();
        ReadToChoiceAnew();
        var place = UiManager.WorldToScreenPoint(StoryScreen.AnswerPanel.OptionButtons[Free].Transform.Position);
        GameManager.Instance.RestartStory(Example);
        Pass(3);

        var secondsSeen = 0f;
        for (var frame = 0; Choices.Length == 0 && frame < 3600; frame++)
        {
            if (frame % (int)(secondsBetweenTaps / GameLoop.StepSeconds) == 0)
            {
                Input.Press(new Vector2(place.X, place.Y));
                Input.Lift();
            }

            Step();
            if (State.Name == Choice && !Scenes.FindFirst<Bubble>()!.IsTyping)
                secondsSeen += GameLoop.StepSeconds;
        }

        Assert.InRange(secondsSeen, 0.5f, 3);
    }

    [Fact]
    public void ReadingOnWearsNoOutfitBeforeItWasSeen()
    {
        Launch();
        ReadOn();
        Answer(Free, seconds: 0);
        var wardrobe = StoryScreen.Wardrobe;
        var framesSeen = 0;
        for (var frame = 0; frame < 3600 && (framesSeen == 0 || wardrobe.Owner.IsActiveSelf); frame++)
        {
            if (frame % 6 == 0)
                TapQuickly(wardrobe.chooseButton);
            Step();
            if (wardrobe.Owner.IsActiveSelf)
                framesSeen++;
        }

        Assert.InRange(framesSeen, 20, 60);
    }

    /// <summary>The first lesson on stars leads to the play button. Its press can't start a level then.</summary>
    [Fact]
    public void WithoutStarsAndHeartsTheWayBackToTheStoryIsOpen()
    {
        Launch();
        CustomPlayerPrefs.SetBool(TutorialKeys.NoStarPopupTutorialKey, false, true);
        ReadToChoiceAnew();
        StatisticsManager.Instance.DecreaseSoftCurrency(Stars);
        while (LivesManager.Instance.IsAtLeastOneLive())
            LivesManager.Instance.DecrementLivesCount();

        Answer(Priced);
        Popup<EnoughStarsTutorialPopup>();
        Tap(StoryScreen.BottomBar.PlayMatch3Button!);
        Tap(Popup<InfoLivesPopup>().closeButton!);
        Assert.Equal("", Unrest(ScenesNames.UiScreens.StoryGameScreenScene, ScenesNames.StoryScene));

        Tap(StoryScreen.BottomBar.PlayMatch3Button!);
        Popup<StartMatch3Popup>();
    }

    [Theory]
    [InlineData("story")]
    [InlineData("level")]
    [InlineData("level at the end")]
    public void AStoryOrALevelCanBeOpenedAtAnyMomentOfAStory(string next)
    {
        Launch();
        if (next.EndsWith("end", StringComparison.Ordinal))
            ReadToEnding();
        if (next == "story")
            GameManager.Instance.StartStory(Example);
        else
            GameManager.Instance.StartMatch3();
        Pass(8);

        Assert.Equal((true, 1f, false), (Ui.IsEnableInput, Time.Scale, Ui.IsCovered));
        Assert.Empty(log.Texts(LogLevel.Error));

        void ReadToEnding()
        {
            ReadOn();
            Answer(Free);
            ReadOn();
            Tap(StoryScreen.Wardrobe.chooseButton);
            ReadOn(until: () => !Ui.IsEnableInput);
        }
    }

    [Theory]
    [InlineData("menu")]
    [InlineData("settings")]
    [InlineData("minimise")]
    public void AnInterruptedPaymentLeavesEitherTheStarsOrTheAnswer(string interruption)
    {
        Launch();
        foreach (var seconds in (float[])[0, 0.2f, 0.9f, 1.5f])
        {
            ReadToChoiceAnew();
            Answer(Priced, seconds);
            Interrupt(interruption);
            Pass(4);

            Assert.Equal(Stars == Price ? [] : ["askedMarco"], Choices);
            Assert.Equal(Stars == Price, State.Name == Choice);
            Assert.Equal("", Unrest(ScenesNames.UiScreens.StoryGameScreenScene, ScenesNames.StoryScene));
        }

        Assert.Empty(log.Texts(LogLevel.Error));
    }

    [Theory]
    [InlineData("menu")]
    [InlineData("settings")]
    public void AStoryInterruptedAtAnyLineOrTransitionCanBeReadOnAndIsRewardedOnce(string interruption)
    {
        var random = new Random(1);
        Launch();
        Save.IsFirstStart = false;
        for (var taps = 0; !Save.IsCompleted(Example); taps++)
        {
            Assert.True(taps < 200, "The story does not reach its end.");
            GoOn();
            Step(random.Next(40));
            Interrupt(interruption);
            Pass(3);
        }

        Assert.Equal(Price + Example.StoryReward, Stars);
        Assert.Equal((true, 1f), (Ui.IsEnableInput, Time.Scale));
        Assert.False(Ui.IsCovered);
        Assert.Empty(log.Texts(LogLevel.Error));
    }

    static void ReadToChoiceAnew()
    {
        StatisticsManager.Instance.AddSoftCurrency(Price - Stars);
        Save.PermanentStoriesProgress.Clear();
        GameManager.Instance.RestartStory(Example);
        Pass(3);
        ReadOn();
    }

    /// <summary>Takes the next step of the story, behind a recap if there is one.</summary>
    static void GoOn()
    {
        if (SceneName == "sleeves")
            Tap(StoryScreen.AnswerPanel.skipButton!, seconds: 4);

        if (State.HasWardrobe)
            TapQuickly(StoryScreen.Wardrobe.chooseButton);
        else if (State.bubbleData.Answers.Count > 0)
            TapQuickly(StoryScreen.AnswerPanel.OptionButtons[Free]);
        else
            TapQuickly(new Vector2(540, 1500));
    }

    /// <summary>Takes the reader out of the story and brings her back, unless it has ended meanwhile.</summary>
    static void Interrupt(string interruption)
    {
        switch (interruption)
        {
            case "menu":
                GameManager.Instance.StopStory();
                Pass(4);
                if (!Save.IsCompleted(Example))
                    GameManager.Instance.StartStory(Example);
                Pass(4);
                if (StoryGameScreen.Active is not null && SceneName == "sleeves")
                    Tap(StoryScreen.AnswerPanel.skipButton!);
                break;
            case "settings":
                Input.Press(Key.Escape);
                Pass(2);
                if (Ui.ActivePopups is [SettingsPopup settings])
                    Tap(settings.closeButton!);
                break;
            default:
                GameLoop.SetPaused(true);
                GameLoop.SetPaused(false);
                Step(seconds: 600);
                break;
        }
    }

    static void TapQuickly(Component target)
    {
        var place = UiManager.WorldToScreenPoint(target.Transform.Position);
        TapQuickly(new Vector2(place.X, place.Y));
    }

    static void TapQuickly(Vector2 point)
    {
        Input.Press(point);
        Step();
        Input.Lift();
        Step();
    }
}
