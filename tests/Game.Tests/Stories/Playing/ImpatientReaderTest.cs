using System.Numerics;
using Engine;
using Engine.Touch;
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
