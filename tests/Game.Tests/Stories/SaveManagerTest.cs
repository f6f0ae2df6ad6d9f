/*
 * Checks how the player's progress is written to CustomPlayerPrefs and read back. Prepare sets up
 * the SaveManager; a test then changes Data or plants a text under Key, calls Restart and looks at
 * what was loaded. The last test needs no storage and covers the recap lists of a story
 * descriptor.
 */
using Engine;
using Engine.Platform;
using Engine.Storage;
using Modules.Saving;
using Modules.Story;
using Quenlith.Story;

namespace Quenlith.Tests.Stories;

public class SaveManagerTest : GameTest
{
    const string Key = "data.json";

    /// <summary>
    /// Asks for the instance at each use, so after a Restart it gives the newly loaded container
    /// and not the old one.
    /// </summary>
    static DataContainer Data => SaveManager.Instance.Data;

    protected override void Prepare() => new SceneObject("SaveManager").Add<SaveManager>().Initialize();

    [Fact]
    public void ANewPlayerHasAnEmptyContainerFromTheStart()
    {
        // Compared as a whole, so names, order and null values all count as part of the stored
        // format.
        const string Empty = """
            {"isFirstStart":true,"mainCharacterData":null,"storiesProgress":{"progress":{}},"permanentStoriesProgress":{"progress":{}}}
            """;

        Assert.Equal(Empty, CustomPlayerPrefs.GetString(Key));
    }

    [Fact]
    public void AllProgressIsThereAfterARestart()
    {
        Data.IsFirstStart = false;
        Data.MainCharacterData = new CharacterData { gender = CharacterGender.Female };
        Data.MainCharacterData.SkinParts.Add(new CharacterSkinPart(CharacterBodyPart.Shirt, "blue"));
        var story = Data.StoriesProgress.GetStoryDescriptor("velvet");
        story.stateName = "s2";
        story.progress = 1;
        story.lastPlayedDate = new DateTime(2026, 3, 4, 5, 6, 7, DateTimeKind.Utc);
        story.GlobalChoices.Add(new GlobalChoiceData { id = "kind" });
        story.AddStoryCutscene("ball");
        story.SetWardrobeCharactersData("anna", new CharacterData());
        story.SetCharacterSkinSetType("anna", CharacterSkinSetType.Wardrobe);
        // Adds without creating the list first: the indexer has to supply one for a state that has
        // no entry yet.
        Data.PermanentStoriesProgress.GetStoryDescriptor("velvet").allChooses["s1"].Add(2);
        SaveManager.Instance.SaveData();

        Restart();

        var text = CustomPlayerPrefs.GetString(Key);
        // Writing the loaded data again must give the same text, so nothing was lost or altered on
        // the way.
        Assert.Equal(text, StoredText.Write(Data));
        Assert.True(Data.ChoiceWasSelected(new GlobalChoiceData { id = "kind" }));
        Assert.Equal([2], Data.PermanentStoriesProgress.GetStoryDescriptor("velvet").allChooses["s1"]);
        // Single pieces pin the format down: enums are stored as numbers, so renumbering a member
        // would change the meaning of existing saves. The padding spaces keep the quotes apart
        // from the raw string's delimiters, and Trim removes them.
        string[] forms =
        [
            """ "isFirstStart":false """, """ "gender":1,"skinParts":[{"bodyPart":196609,"characterSkinPart":"blue"}] """,
            """ "color":{"r":247,"g":221,"b":196,"a":255} """,
            """ "stateName":"s2","progress":1.0 """, """ "globalChoices":[{"id":"kind"}] """,
            """ "characterSkinSetTypes":{"anna":2} """, """ "lastPlayedDate":"2026-03-04T05:06:07Z" """,
            """ {"allChooses":{"chooses":{"s1":[2]}},"receivedStoryReward":false} """,
        ];
        Assert.All(forms, form => Assert.Contains(form.Trim(), text));
    }

    [Fact]
    public void WhatIsMissingKeepsItsDefaultAndWhatIsUnknownIsIgnored()
    {
        // Holds an unknown "later" at two levels, while isFirstStart, progress and lastPlayedDate
        // are missing.
        const string Text = """{"later":[{}],"storiesProgress":{"progress":{"velvet":{"stateName":"s2","later":1}}}}""";
        CustomPlayerPrefs.SetString(Key, Text, true);
        Restart();

        var story = Data.StoriesProgress.GetStoryDescriptor("velvet");
        Assert.True(Data.IsFirstStart);
        Assert.Equal(("s2", 0f), (story.stateName, story.progress));
        Assert.Equal(Clock.UtcNow, story.lastPlayedDate);
    }

    [Theory]
    [InlineData("""{"storiesProgress":null}""")]
    [InlineData("""{"storiesProgress":{"progress":{"velvet":null}}}""")]
    [InlineData("""{"storiesProgress":{"progress":{"velvet":{"globalChoices":null}}}}""")]
    [InlineData("""{"isFirstStart":false,"storiesProgress":{"progress":{"vel""")]
    [InlineData("""{"isFirstStart":"perhaps"}""")]
    [InlineData("null")]
    public void ADamagedTextIsKeptAsideAndTakesNothingElseWithIt(string text)
    {
        CustomPlayerPrefs.SetInt("soft_currency_count", 40, false);
        CustomPlayerPrefs.SetString(Key, text, true);
        Restart();

        // One of the texts breaks off after "isFirstStart":false. True here shows that a damaged
        // text is dropped whole and not used up to the break.
        Assert.True(Data.IsFirstStart);
        Assert.Single(log.Texts(LogLevel.Error));
        Data.StoriesProgress.GetStoryDescriptor("velvet").stateName = "s1";
        SaveManager.Instance.SaveData();
        Restart();

        Assert.Equal("s1", Data.StoriesProgress.GetStoryDescriptor("velvet").stateName);
        // The later save under the normal key must not overwrite the copy that was put aside.
        Assert.Equal(text, CustomPlayerPrefs.GetString("data.json.damaged"));
        Assert.Equal(40, CustomPlayerPrefs.GetInt("soft_currency_count"));
    }

    [Fact]
    public void TheShortRecapEndsWhereTheStoryGoesOnAndTheFullOneStays()
    {
        var story = new StoryDescriptor { ResumeState = "s5" };
        // The second "ball" adds nothing, so three calls leave two entries.
        foreach (var scene in new[] { "ball", "shop", "ball" })
            story.AddStoryCutscene(scene);

        // "s4" is not the resume state and changes nothing; "s5" matches it and empties the short
        // list alone.
        story.UpdateCutsceneState("s4");
        Assert.Equal(["ball", "shop"], story.CutsceneList);
        story.UpdateCutsceneState("s5");

        Assert.Empty(story.CutsceneList);
        Assert.Equal(["ball", "shop"], story.FullCutsceneList);
    }
}
