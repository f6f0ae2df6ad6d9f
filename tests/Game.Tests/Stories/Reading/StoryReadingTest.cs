/*
 * Plays the reel in the full StoryPreview with simulated touches and checks what a reader sees.
 * Open starts the preview at a state and collects the names of the entered states in seen, which
 * most tests use to tell whether the story moved on. Tap presses and lifts with frames in between,
 * while TapAnywhere fires random touches for the long runs. Waiting with Pass matters as much as
 * tapping, because typing, presses and motions need time to finish.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Text;
using Engine.Touch;
using Modules.Story;
using Quenlith.Kit;
using Quenlith.Story;

namespace Quenlith.Tests.Stories;

/// <summary>Reads the sample reel with a finger.</summary>
public sealed class StoryReadingTest : GameTest
{
    /// <summary>
    /// Used for taps that should hit no particular control, and as the place to slide a finger off
    /// a button.
    /// </summary>
    static readonly Vector2 freeSpot = new(540, 1700);

    readonly List<string> seen = [];

    StoryPreview preview = null!;

    StoryWidgets Widgets => preview.widgets;

    /// <summary>
    /// Searches anew at each use, so a test that needs the same bubble before and after a tap keeps
    /// it in a local.
    /// </summary>
    static Bubble Bubble => Scenes.FindFirst<Bubble>()!;

    StoryCharacter Heroine => preview.GameplayAreaController.Characters[0];

    [Fact]
    public void ATapOnTheTextCompletesItAndTheNextOneGoesOn()
    {
        Open("speech");
        Pass(0.7f);
        var bubble = Bubble;
        // The line must be partly typed here, at least four characters short; otherwise the first
        // tap would already go on.
        Assert.InRange(bubble.textLabel.VisibleCharacters, 1, bubble.textLabel.CharacterCount - 4);

        Tap(bubble);
        Assert.Equal(bubble.textLabel.CharacterCount, bubble.textLabel.VisibleCharacters);
        Assert.Equal(["speech"], seen);
        Tap(bubble);
        Assert.Contains("late.setup", seen);
    }

    [Fact]
    public void AnAnswerCountsWhenItsPressHasPlayedAndNotWhenTheFingerSlidesOff()
    {
        Open("choice");
        Pass(1);
        var panel = Widgets.answerPanel;
        Assert.True(panel.HasPriceAnswers);
        Assert.Equal([false, true, true], panel.OptionButtons.Take(3).Select(button => button.star!.Enabled));
        Input.Press(Picking.PointOf(panel.OptionButtons[0].Owner));
        Step();
        // Moves off the button before lifting, which must cancel the press.
        Input.MoveTo(freeSpot);
        Input.Lift();
        Pass(1);
        Assert.Equal(["choice"], seen);

        Tap(panel.OptionButtons[1]);
        // The second answer's press is still playing, so this tap on the third must change
        // nothing: a second later the story is in tookPriced.
        Tap(panel.OptionButtons[2]);
        Assert.Equal(["choice"], seen);
        Pass(1);
        Assert.Equal(["choice", "tookPriced"], seen);
        Assert.False(panel.HasPriceAnswers);
        Assert.Equal("That will matter later.", Assert.Single(Scenes.FindAll<AnswerNotification>()).notificationTextField.Text);
        Pass(3);
        Assert.Empty(Scenes.FindAll<AnswerNotification>());
    }

    [Fact]
    public void TheRecapsSkipButtonLeadsToItsStateAndPaidStarsPlayBeforeTheyReport()
    {
        Open("choice");
        Pass(1);
        var panel = Widgets.answerPanel;
        var spent = 0;
        panel.OptionButtons[1].PlaySpendStars(() => spent++);
        // The callback must not come at once: it is still missing after a frame, and has come
        // exactly once after a second.
        Step();
        Assert.Equal(0, spent);
        Pass(1);
        Assert.Equal(1, spent);

        panel.ShowSkipButton("speech");
        Step();
        Tap(panel.skipButton!);
        Pass(0.5f);
        Assert.Equal(["choice", "speech"], seen);
        Assert.False(panel.skipButton!.Owner.IsActiveSelf);
    }

    [Fact]
    public void TheRecapsSkipButtonAnswersWhileALineIsTyped()
    {
        Open("speech");
        // Short enough that the line is still being typed, when a tap elsewhere would merely
        // complete it.
        Pass(0.3f);
        Widgets.answerPanel.ShowSkipButton("choice");
        Step();

        Tap(Widgets.answerPanel.skipButton!);
        Pass(2);

        Assert.Contains("choice", seen);
    }

    [Fact]
    public void LargerTextGrowsBubbleAndAnswersWithoutOverlap()
    {
        Open("choice");
        Pass(1);
        var answer = Widgets.answerPanel.OptionButtons[1];
        var height = answer.RectTransform.Size.Y;
        TextScaleManager.SetTextScale(StoryLayout.LargestTextScale);
        Pass(1);
        Assert.Equal(StoryLayout.BubbleFontSize * StoryLayout.LargestTextScale, Bubble.textLabel.FontSize);
        Assert.True(answer.RectTransform.Size.Y > height);

        // The upper edge of the answers; the bubble's lower edge may reach at most one unit below
        // it.
        var top = Widgets.answerColumn.Transform.Position.Y + Widgets.answerColumn.Size.Y;
        Assert.True(Bubble.Transform.Position.Y + Bubble.CachedRectTransform.Min.Y >= top - 1);
    }

    [Fact]
    public void ANewLanguageIsTypedAnew()
    {
        Open("narration");
        Pass(2);
        StoryLocalizationManager.SwitchLanguage(Language.German);
        Assert.StartsWith("Erzählung", Bubble.textLabel.Text);
        // Checked without a frame in between, so the switch itself must have reset the typing.
        Assert.Equal(0, Bubble.textLabel.VisibleCharacters);
    }

    [Fact]
    public void PhoneLinesPileUpUntilAnotherKindFollows()
    {
        Open("phone1");
        for (var line = 1; line <= 4; line++)
        {
            // Each second brings one line and each tap calls the next, so after the n-th wait
            // there are n bubbles. The fourth tap leads on to the answers.
            Pass(1);
            Assert.Equal(line, Scenes.FindAll<Bubble>().Count);
            Tap(Widgets.bubbleCarusel);
        }

        var heights = Scenes.FindAll<Bubble>().ConvertAll(bubble => bubble.Transform.Position.Y);
        // Compares the heights with their own sorted copy: an earlier line must stand higher than
        // a later one.
        Assert.Equal(heights.OrderDescending(), heights);

        // Answers take touches only once they have been seen for a moment.
        Pass(1);
        Tap(Widgets.answerPanel.OptionButtons[0]);
        Pass(1);
        Tap(freeSpot);
        Pass(1);
        Assert.Equal(ReplicaType.Direct, Assert.Single(Scenes.FindAll<Bubble>()).CachedBubbleData!.replicaType);
    }

    [Fact]
    public void ThePhoneLineThatAsksIsSeenWholeAboveItsAnswersInTheLargestText()
    {
        // Set before the preview starts, so the line is laid out large from the beginning. Open is
        // not used because it always loads the other reel.
        TextScaleManager.SetTextScale(StoryLayout.LargestTextScale);
        StoryPreview.Start("buttonsByTheBay", "persuade");
        preview = Scenes.FindFirst<StoryPreview>()!;
        Pass(4);

        var line = Bubble.textSpriteTransform;
        Assert.Equal(1, line.Get<CanvasGroup>().Alpha);
        Assert.True(line.WorldRect().Max.Y <= Widgets.bubbleCarusel.Rect().WorldRect().Max.Y);
    }

    [Theory]
    [InlineData("Outfit", "TShirt/breton Shorts/sailor | Dress/sundress")]
    [InlineData("Shoes", "Shoes/gold")]
    [InlineData("Necklace", "Dress/velvetGown Shoes/ruby | Dress/velvetGown Shoes/ruby Necklace/pearls")]
    [InlineData("Tiara", "Dress/velvetGown Necklace/pearls | Dress/velvetGown Necklace/pearls Hat/tiara")]
    [InlineData("Jewels", " | Necklace/ruby | Hat/tiara")]
    public void AWardrobeRowIsCalledWhatItChanges(string caption, string sets)
    {
        var slot = new WardrobeSlotData();
        // Each part between bars is one set. A blank part gives a set without garments, so " |
        // Necklace/ruby | Hat/tiara" makes three sets. What the sets share does not count for the
        // caption: with the same gown and shoes in both, only the pearls differ and the row is
        // called Necklace.
        foreach (var garments in sets.Split('|'))
        {
            var set = new WardrobeSetData();
            set.CharacterSkinParts.AddRange(garments.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(CharacterSkinPart.Named));
            slot.WardrobeSetDatas.Add(set);
        }

        Open("speech");
        var row = Resources.Load<WardrobeSkinPartButtons>("StoryWidgets/WardrobeRow")!.Instantiate();
        row.SetCaption(slot);

        Assert.Equal(caption, row.caption!.Get<Label>().Text);
    }

    [Fact]
    public void TryingSetsOnNeverChangesThePriceAndTheChosenOutfitStays()
    {
        Open("wear");
        Pass(1);
        Tap(freeSpot);
        Pass(1.5f);
        var (rows, bar) = (Scenes.FindAll<WardrobeSkinPartButtons>(), Widgets.wardrobe.progressBar);
        // Four presses forward and four back return each row to its first set. Twenty rounds with
        // an exact comparison to 0 would reveal any remainder that adds up.
        for (var round = 0; round < 20; round++)
            foreach (var row in rows)
                for (var press = 0; press < 8; press++)
                    Tap(press < 4 ? row.rightArrowButton : row.leftArrowButton);
        Assert.Equal(0, bar.FillAmmount);

        Tap(rows[0].rightArrowButton);
        Assert.Equal(0.34f, bar.FillAmmount);
        Tap(rows[0].rightArrowButton);
        Tap(rows[1].rightArrowButton);
        Tap(rows[2].rightArrowButton);
        Pass(0.5f);
        Assert.Equal(2.1f, bar.FillAmmount);
        // Read after half a second, when the bar stands at 2.1 and two of the three stars are
        // shown.
        Assert.Equal([true, true, false], Scenes.FindAll<WardrobeStar>().Select(star => star.IsShow));

        Tap(Widgets.wardrobe.chooseButton);
        Pass(1);
        Assert.Equal("dear", seen[^1]);
        Tap(freeSpot);
        Pass(2);
        Assert.Equal("kept", seen[^1]);
        // The outfit is checked two states after the choice, so it must outlast the change of
        // state.
        Assert.Contains("Dress/polkaDress", Heroine.GetValidateSkinParts().Select(part => part.characterSkinPart));
        Assert.Equal(Cast.Mara.Skin.name, Heroine.SkinColors.name);
    }

    [Theory]
    [InlineData("speech", 100)]
    [InlineData("afterPhone", 4)]
    [InlineData("tweens", 1)]
    public void ATapDuringMotionsSkipsAsTheStateSays(string stateBefore, float timeScale)
    {
        Open(stateBefore);
        Pass(2);
        Tap(freeSpot);
        // The tap leads on to the state with the motions; its skip button appears some frames
        // later, or the check after the loop fails.
        for (var frame = 0; frame < 120 && !Widgets.forceSkipButton.Owner.IsActiveSelf; frame++)
            Step();
        Assert.True(Widgets.forceSkipButton.Owner.IsActiveSelf);

        while (preview.fade.IsCovering)
            Step();
        // Reads the scale inside the event, because it is back at 1 by the end. Starting from 0
        // also proves that the event came, even where the expected scale is 1.
        var fastest = 0f;
        Widgets.forceSkipButton.OnStateSkipped += () => fastest = Time.Scale;
        Tap(freeSpot);
        Assert.Equal(timeScale, fastest);
        Pass(2);
        Assert.Equal(1, Time.Scale);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AReaderWhoTapsOnEveryFrameComesToTheEnd(int seed)
    {
        Open(null);
        // A fixed seed repeats the same taps, so a failure can be reproduced.
        var random = new Random(seed);
        for (var frame = 0; frame < 20_000 && !preview.HasEnded; frame++)
            TapAnywhere(random);

        Assert.True(preview.HasEnded, $"The reader is stuck at {seen[^1]}.");
        // Equal to its distinct names means that no state was entered twice.
        Assert.Equal(seen.Distinct(), seen);
        Assert.Equal(1, Time.Scale);
        AssertNothingLogged();
    }

    [Fact]
    public void AReaderWhoLeavesAtAnyFrameLeavesNothingBehind()
    {
        const int Readers = 10;
        Game.Register();
        StoryPreview.Register("reel");
        // Gives the game loop a scene to run in before the first reader's scene is loaded.
        Scenes.Register("Empty", () => new SceneObject("Empty"));
        GameLoop.Start("Empty");
        var random = new Random(1);
        for (var reader = 0; reader < Readers; reader++)
        {
            Scenes.Load(StoryPreview.SceneName);
            Step(3);
            // Between 0 and 1499 frames, so a reader may also leave right after the three opening
            // steps.
            for (var frames = random.Next(1500); frames > 0; frames--)
                TapAnywhere(random);

            Scenes.Unload(Scenes.Find(StoryPreview.SceneName)!);
            // Lets delayed callbacks run out after the scene is gone. The language and text size
            // changes below then reach whatever is still subscribed, and trouble there shows in
            // the log.
            Pass(2);
            StoryLocalizationManager.SwitchLanguage(Language.English);
            TextScaleManager.SetTextScale(1);
            Assert.Equal(1, Time.Scale);
            // Counts inactive objects too, so something merely hidden does not pass as removed.
            Assert.Empty(Scenes.FindAll<Bubble>(withInactive: true));
            Assert.Empty(Scenes.FindAll<StoryCharacter>(withInactive: true));
            AssertNothingLogged();
        }
    }

    /// <summary>
    /// Presses and lifts within one frame, unlike Tap, which gives the press a frame of its own.
    /// </summary>
    static void TapAnywhere(Random random)
    {
        Input.Press(new Vector2(random.Next(Screen.Width), random.Next(Screen.Height)));
        Input.Lift();
        Step();
    }

    static void Tap(Component target) => Tap(Picking.PointOf(target.Owner));

    static void Tap(Vector2 point)
    {
        Input.Press(point);
        Step();
        Input.Lift();
        Step(2);
    }

    void Open(string? state)
    {
        StoryPreview.Start("reel", state);
        preview = Scenes.FindFirst<StoryPreview>()!;
        // Subscribed before the first step, so the opening state is in seen as well.
        preview.player.PlayStateStarted += (_, current, _) => seen.Add(current.Name!);
        Step();
    }

    void AssertNothingLogged() => Assert.Empty(log.Texts(LogLevel.Error).Concat(log.Texts(LogLevel.Warning)));
}
