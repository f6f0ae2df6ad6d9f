using System.Numerics;
using Engine;
using Engine.Touch;
using Modules.Assets;
using Modules.Story;
using Quenlith.Story;
using Quenlith.Tutorial;

namespace Quenlith.Tests.Stories.Playing;

/// <summary>A new player in a game whose one category holds the two sample stories. Tutorials count as passed.</summary>
public abstract class StoryGameTest : StartedGameTest
{
    /// <summary>The first choice of "example": a free answer, and one for 2 stars.</summary>
    protected const string Choice = "help";

    protected const string RemoteCall = "QzFirebaseFetchRemoteConfigString";

    protected override bool IsNewPlayer => true;

    protected static DataContainer Save => SaveManager.Instance.Data;

    protected static StorySettings Example => StoriesCategoriesSettings.Instance.GetStories("samples")![0];

    protected static StoryGameScreen StoryScreen => StoryGameScreen.Active!;

    protected static StateData State => StoriesManager.Instance.CurrentBaseStory!.gameplayController.CurrentState;

    protected static string SceneName => StoriesManager.Instance.CurrentBaseStory!.gameplayController.StateScenes[State].Name!;

    protected static int Stars => StatisticsManager.Instance.SoftCurrency;

    protected override void Prepare()
    {
        base.Prepare();
        Resources.Register(StoriesCategoriesSettings.FileName, () => new StoriesCategoriesSettings
        {
            StoriesCategoriesPriority = ["samples"],
            StoriesCategories = { ["samples"] = [Describe("example", 0), Describe("reel", 1)] },
        });
    }

    /// <summary>Lets the game start, up to its first screen.</summary>
    protected static void Launch()
    {
        while (GameManager.InstanceIfExist is not { HasStarted: true })
            Step();
        UiTutorialManager.Instance.ForcePassTutorials();
        Pass(StartTime);
    }

    protected void CloseAndLaunch()
    {
        GameLoop.Quit();
        Restart();
        Launch();
    }

    /// <summary>Taps through lines until the condition holds; by default until a choice, a wardrobe or the end.</summary>
    protected static void ReadOn(Func<bool>? until = null)
    {
        const int MostTaps = 200;
        until ??= () => State.HasWardrobe || State.bubbleData.Answers.Count > 0;
        for (var taps = 0; StoryGameScreen.Active is not null && !until(); taps++)
        {
            Assert.True(taps < MostTaps, $"The story is stuck at '{State.Name}'.");
            TapTheStage();
            Pass(0.2f);
        }

        Pass(3);
    }

    protected static void TapTheStage()
    {
        Input.Press(new Vector2(540, 1500));
        Step();
        Input.Lift();
    }

    protected static void Answer(int index, float seconds = 3) => Tap(StoryScreen.AnswerPanel.OptionButtons[index], seconds);

    /// <summary>From the choice on: an answer, an outfit for 0, 1 or 2 stars, and all lines up to the end popup.</summary>
    protected static void ReadToEnd(int answer, int outfit = 0)
    {
        ReadOn();
        Answer(answer);
        ReadOn();
        for (var press = 0; press < outfit; press++)
            Tap(Scenes.FindAll<WardrobeSkinPartButtons>()[0].rightArrowButton);
        Tap(StoryScreen.Wardrobe.chooseButton);
        ReadOn(until: () => false);
    }

    protected static T Popup<T>() where T : BasePopup => Assert.IsType<T>(Ui.ActivePopups[^1]);

    static StorySettings Describe(string name, int index) => new()
    {
        ProgressName = name,
        Category = "samples",
        Index = index,
        StoryReward = 1,
        StoryScript = new() { link = AssetLink.ToResource(StoryScript.PathOf(name)) },
        CoverObject = StoryCovers.Build("velvetPromise"),
    };
}
