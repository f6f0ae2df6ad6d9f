using Engine;
using Modules.Story;

namespace Story.Tests;

public sealed class ScriptDataTest : GameTest
{
    [Theory]
    [InlineData("b>c a>b c>", "a", "a b c")]
    [InlineData("a>b b>a", null, null)]
    [InlineData("a>a", null, "a")]
    public void TheFirstStateIsTheOneThatNothingLinksTo(string links, string? first, string? sorted)
    {
        var scene = SceneOf(links);
        Assert.Equal(first, scene.GetFirstState()?.Name);
        scene.SortStateData();
        if (sorted is not null)
            Assert.Equal(sorted, string.Join(' ', scene.GetAllStates().Select(state => state.Name)));
    }

    [Fact]
    public void SortingAChainThatRunsIntoALoopEndsWithAnError()
    {
        SceneOf("a>b b>c c>b").SortStateData();
        Assert.Contains("sequence is too big", Assert.Single(log.Texts(LogLevel.Error)));
    }

    [Fact]
    public void ACopyOfAPersonLosesHerTweensAndKeepsHerAnimations()
    {
        var person = new StateCharacterData { TweenSequenceInfo = { TweenList = { new TweenInfo() } } };
        var copy = new StateCharacterData(person);
        Assert.Empty(copy.TweenSequenceInfo.TweenList);
        Assert.NotSame(person.animationData.Animations[0], Assert.Single(copy.animationData.Animations));
    }

    [Fact]
    public void APhoneAnswerKeepsItsKindWhenItIsPacked()
    {
        var scene = SceneOf("a>");
        scene.GetFinalState()!.bubbleData.Answers.Add(new PhoneAnswerData { answerWithPhoto = true });
        var read = StoryScript.Unpack(new StoryScript { Data = { Scenes = { scene } } }.Pack());
        Assert.True(Assert.IsType<PhoneAnswerData>(read.Data.Scenes[0].GetFinalState()!.bubbleData.Answers[0]).answerWithPhoto);
    }

    [Theory]
    [InlineData(2, 1, 1, 2)]
    [InlineData(1, 2, 1, 2)]
    [InlineData(1, 1.5f, 3, 4.5f)]
    public void AJoinedTweenCountsOnlyWithWhatItLastsLonger(float first, float joined, int loops, float seconds)
    {
        var record = new StateObjectData();
        record.TweenSequenceInfo.TweenList.Add(new() { duration = first });
        record.TweenSequenceInfo.TweenList.Add(new() { duration = joined, loops = loops, order = TweenOrder.Join });
        Assert.Equal(seconds, new StoryObjectController<StateObjectData>(new SceneObject("prop").Transform).CalculateTweenTime(record));
    }

    static SceneData SceneOf(string links)
    {
        var section = new SectionData();
        section.States.AddRange(links.Split(' ').Select(link => new StateData { Name = link[..1], defaultStateLink = link[2..] }));
        return new SceneData { Sections = { section } };
    }
}
