/*
 * Runs the story player against a RecordingPresentation and compares the calls it makes. Open
 * builds the scene, loads the reel and hooks up the player's events; it must come first, since it
 * fills the fields that the tests use. Play then steps frames until EndStory is recorded. The
 * event handlers write into the same list as the presentation and note in starts where each state
 * begins, from which CallsOf cuts out one state's calls.
 */
using Engine;
using Modules.Scheduling;
using Modules.Story;
using Quenlith.Story;

namespace Quenlith.Tests.Stories;

/// <summary>Plays the sample reel to a presentation that writes down the calls.</summary>
public sealed class StoryPlayerTest : GameTest
{
    /// <summary>
    /// "Started" is written by the PlayStateStarted handler in Open, not by the presentation. The
    /// two skip calls stand side by side because nothing is recorded while the motions run.
    /// </summary>
    const string Enter = "MoveSceneObjects MoveCamera Started AllowForceSkip(True) AllowForceSkip(False)";
    /// <summary>
    /// Begins a state that stays in the scene of the one before; there the transition is hidden
    /// with time 0.
    /// </summary>
    const string SameScene = "HideTransition(Fade,0)";

    ScriptData script = null!;
    GameplayController player = null!;
    RecordingPresentation area = null!;

    /// <summary>Where each state's calls begin.</summary>
    Dictionary<string, int> starts = [];

    /// <summary>The calls from the entering of a state up to that of the next.</summary>
    static Dictionary<string, string> ExpectedCalls => new()
    {
        {
            "narration", $"SetSceneObjects(bubbles) PlaceSceneObjects PlaceCamera HideUiElements HideTransition(Fade,0.5) Talk {Enter} " +
            "AnimateObjects(x1) ShowAnswerPanel HideBubble(False) ChoiceWasSelected"
        },
        { "late.setup", $"{SameScene} {Enter} Talk AnimateObjects(x1) ChoiceWasSelected" },
        { "late", $"{SameScene} {Enter} Talk AnimateObjects(x1) ShowAnswerPanel HideBubble(False) ChoiceWasSelected" },
        { "auto", $"{SameScene} Talk {Enter} AnimateObjects(x1) HideBubble(False) ChoiceWasSelected" },
        { "autoTap", $"{SameScene} Talk {Enter} AnimateObjects(x1) HideBubble(False) ShowAnswerPanel ChoiceWasSelected" },
        { "germanOnly", $"{SameScene} Talk {Enter} AnimateObjects(x1) ChoiceWasSelected" },
        { "choice", $"{SameScene} Talk {Enter} AnimateObjects(x1) ShowAnswerPanel Chosen(2) Notice(Best) HideBubble(False) ChoiceWasSelected" },
        {
            "recalledPaid",
            $"{SameScene} Talk {Enter} AnimateObjects(x1) ShowAnswerPanel HideBubble(False) ChoiceWasSelected ShowTransition(Clock) covered"
        },
        { "phone2", $"{SameScene} Talk {Enter} AnimateObjects(x1) ShowAnswerPanel ChoiceWasSelected" },
        { "phone6", $"{SameScene} Talk {Enter} AnimateObjects(x1) ShowAnswerPanel ChoiceWasSelected HideBubble(True)" },
        { "fade", $"HideTransition(Fade,0.3) Talk {Enter} AnimateObjects(x1) HideBubble(False) ChoiceWasSelected ShowTransition(Fade) covered" },
        { "last", $"{SameScene} {Enter} Talk AnimateObjects(x1) ShowAnswerPanel EndStory" },
    };

    [Fact]
    public void TheReelMakesItsCallsInOrderAtNormalAndAtFullSpeed()
    {
        var slowFrames = Play(speed: 1);
        // Play opens a new area each time, so this reference keeps the first run's list for the
        // comparison below.
        var slow = area.Calls;
        foreach (var (state, calls) in ExpectedCalls)
            Assert.Equal($"{state}: {calls}", $"{state}: {CallsOf(state)}");
        Assert.Contains("ShowWardrobe Chosen(2)", string.Join(' ', slow));
        // The keys of starts are the states that were entered, so a missing key means that the
        // branch was not taken.
        Assert.DoesNotContain("recalledPlain", starts.Keys);

        Restart();
        var fastFrames = Play(speed: 100);
        Assert.Equal(slow, area.Calls);
        // Full speed must save between 300 and 1200 frames; with equal calls alone, a skip that
        // did nothing would pass.
        Assert.InRange(slowFrames - fastFrames, 5 * 60, 20 * 60);
        Assert.Empty(log.Texts(LogLevel.Error).Concat(log.Texts(LogLevel.Warning)));
    }

    [Theory]
    [InlineData("")]
    [InlineData("nowhere")]
    [InlineData("speech")]
    public void AnEmptyUnknownOrOwnLinkEndsTheStory(string link)
    {
        Open();
        player.StateSequence["speech"].defaultStateLink = link;
        player.Play("speech");
        Pass(1);
        // Nothing may stand between the two calls: with no state to go to, the story ends without
        // hiding the bubble or asking for earlier choices.
        Assert.Equal(["ShowAnswerPanel", "EndStory"], area.Calls[^2..]);
    }

    [Fact]
    public void ARedirectToNowhereEndsTheStory()
    {
        Open();
        // Choice stays 0 here, so the first answer is taken wherever there is one. The broken link
        // sits in the state that tookPlain leads to.
        player.StateSequence[player.StateSequence["tookPlain"].defaultStateLink!].bubbleData.Answers[0].stateLink = "nowhere";
        player.Play("choice");
        Pass(2);
        Assert.True(area.HasEnded);
        Assert.Empty(log.Texts(LogLevel.Error));
    }

    [Fact]
    public void StoppingEndsASkipButNotAPause()
    {
        Open();
        area.SkipSpeed = 2;
        player.Play("late.setup");
        Step(5);
        // The area set this scale when the player allowed skipping, so the player is now in the
        // middle of its motions.
        Assert.Equal(2, Time.Scale);
        player.Stop();
        Assert.Equal(1, Time.Scale);

        // A scale of 0 stands for a pause made outside the player; Stop must undo its own skip and
        // leave this one as it is.
        Time.Scale = 0;
        player.Play("speech");
        player.Stop();
        Assert.Equal(0, Time.Scale);
    }

    [Fact]
    public void AWalkerArrivesTurnedAndObjectsDeclaredAlikeStay()
    {
        Open();
        player.Play("late.setup");
        // Looks in mid-walk: Mara has not turned yet. After 1.1 seconds more, the walk and the
        // turn must both be over.
        Pass(0.3f);
        var (mara, marco) = (area.Characters[0], area.Characters[1]);
        Assert.StartsWith("Walk/", marco.SkeletonAnimation.AnimationName);
        Assert.False(mara.IsLeftOriented);

        Pass(1.1f);
        Assert.Equal(marco.Data.position, marco.Transform.LocalPosition);
        Assert.True(mara.IsLeftOriented);

        player.Stop();
        // Setting up another scene must keep the objects that it declares in the same way, so the
        // test compares identity and not just equal data.
        area.SetSceneObjects(script.FindScene("company")!);
        Assert.Same(mara, area.Characters[0]);
        Assert.Same(marco, area.Characters.Single(character => character.SceneData.Name == "Elias"));
    }

    [Theory]
    [InlineData(StorySpeed.Normal)]
    [InlineData(StorySpeed.Fastest)]
    public void AnAnimationAfterAWalkPlaysOnAlsoIfTheWalkIsSkipped(float speed)
    {
        Open();
        area.SkipSpeed = speed;
        // Gives the characters of the state after the walk an animation that the end of the walk
        // could overwrite.
        foreach (var person in player.StateSequence["late"].Characters)
            person.animationData = new() { Animations = [new("Scene/Lead")] };
        player.Play("late.setup");
        for (var frames = 0; frames < 120 && !area.Calls.Contains("ShowAnswerPanel"); frames++)
            Step();
        // One more frame gives a late end of the walk the chance to replace the animation, which
        // would fail the check.
        Step();
        Assert.Equal(["Scene/Lead", "Scene/Lead"], area.Characters.Select(person => person.SkeletonAnimation.AnimationName));
    }

    [Fact]
    public void AHiddenCharacterIsNotHandedOutAgain()
    {
        Open();
        player.Play("things");
        var hidden = Assert.Single(area.Characters);
        Assert.False(hidden.Owner.IsActiveSelf);
        // Being inactive does not make a character free: it still belongs to the scene, so the
        // factory has to hand out another one.
        Assert.NotSame(hidden, CharacterFactory.Create("Female"));
    }

    [Fact]
    public void AnimationStepsPlayOnceEachAndTheLastLoopsAlsoAfterANewInitialization()
    {
        Open();
        player.Play("speech");
        // Stops the player at once, so the character stands in the scene and the test alone drives
        // its animations.
        player.Stop();
        var mara = area.Characters[0];
        var ended = 0;
        var set = new StoryObjectAnimationSetData { Animations = [new("Tap/Wave"), new("Tap/Giggle"), new(CharacterPoses.Default)] };
        mara.Controller.OnAnimationEnded += () => ended++;
        mara.PlayAnimationSequence(set);
        Pass(9);
        // Three animations raise two ends, since the last one loops.
        Assert.Equal(2, ended);
        Assert.Equal(CharacterPoses.Default, mara.SkeletonAnimation.AnimationName);

        mara.PlayAnimationSequence(set);
        // Initializes in the middle of the sequence; the count staying at 2 shows that its steps
        // raise no further ends.
        mara.Initialize(mara.SceneData);
        Pass(9);
        Assert.Equal(2, ended);
    }

    [Fact]
    public void ADuplicateStateNameOrGuidIsRefused()
    {
        Open();
        var scene = script.FindScene("company")!;
        scene.Characters[1].guid = scene.Characters[0].guid;
        Assert.Throws<ArgumentException>(() => area.SetSceneObjects(scene));
        player.StateSequence["speech"].Name = "narration";
        Assert.Throws<ArgumentException>(() => player.Initialize(script));
    }

    /// <summary>Gives the frames that the reel took.</summary>
    int Play(float speed)
    {
        Open();
        area.SkipSpeed = speed;
        // Takes the third answer, hence Chosen(2) in the expected calls; shorter lists give their
        // last one.
        area.Choice = 2;
        player.Play(script.storySettingsData.firstStoryState);
        var frames = 0;
        // The limit turns a story that never ends into a failed comparison instead of an endless
        // loop.
        for (; !area.HasEnded && frames < 10_000; frames++)
            Step();
        return frames;
    }

    void Open()
    {
        Game.Register();
        // The builder assigns player and area when the scene is made, so both are usable only
        // after the start below.
        Scenes.Register("Reel", () =>
        {
            var root = new SceneObject("Reel");
            root.Add<Scheduler>();
            player = StoryStageLayout.Add<GameplayController>(root);
            root.Add<Holder>().GameplayAreaController = area = new RecordingPresentation(root.Transform);
            CameraController.AddRig(root);
        });
        GameLoop.Start("Reel");
        Step();

        // The positions belong to one area's Calls and would be meaningless for the new list.
        starts = [];
        script = StoryScript.Load(StoryScript.PathOf("reel"))!.Data;
        player.Initialize(script);
        player.AnswerChosen += (_, _, index) => area.Calls.Add($"Chosen({index})");
        player.PlayStateStarted += (_, state, _) =>
        {
            // The event comes after the state's first calls, so its beginning is sought backwards
            // from the latest HideTransition. If HideUiElements stands right before it, a new
            // scene was set up and four more calls belong to the state: in the first state
            // HideTransition is at 4, so the start is 0.
            var uncovering = area.Calls.FindLastIndex(call => call.StartsWith("HideTransition", StringComparison.Ordinal));
            starts[state.Name!] = area.Calls.ElementAtOrDefault(uncovering - 1) == "HideUiElements" ? uncovering - 4 : uncovering;
            area.Calls.Add("Started");
        };
    }

    string CallsOf(string state)
    {
        // Ends at the nearest later start, or at the end of the list for the state entered last.
        var end = starts.Values.Where(start => start > starts[state]).DefaultIfEmpty(area.Calls.Count).Min();
        return string.Join(' ', area.Calls[starts[state]..end]);
    }

    /// <summary>
    /// Carries the area on the scene's root as an IGameplayArea; it is filled before the player is
    /// initialized.
    /// </summary>
    sealed class Holder : Component, IGameplayArea
    {
        public GameplayAreaController GameplayAreaController { get; set; } = null!;
    }
}
