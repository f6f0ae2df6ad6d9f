using Engine;
using Engine.Platform;
using Modules.Collections;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>The resumable progress of one story: the saved state and the player's choices so far.</summary>
public class StoryDescriptor
{
    /// <summary>The state at which the story resumes; null before it has started.</summary>
    public string? stateName;

    /// <summary>How much of the story has been played, from 0 to 1.</summary>
    public float progress;

    public int weightOfChoose;

    [Stored] List<ChooseDescriptor> choosesDescriptors = [];
    [Stored] IngameCharacterSaveData ingameCharacterSaveData = new();
    [Stored] List<PhoneDescriptor> phoneDescriptors = [];
    [Stored] List<GlobalChoiceData> globalChoices = [];
    [Stored] List<string> cutsceneList = [];
    [Stored] List<string> fullCutsceneList = [];
    [Stored] List<int> wardrobeChoiceSet = [];
    [Stored] CharacterData mainCharacterCustomizationSkin = new();

    public DateTime lastPlayedDate = Clock.UtcNow;

    RecapRoute? recap;

    public List<ChooseDescriptor> ChoosesDescriptors => choosesDescriptors;

    public IngameCharacterSaveData IngameCharacterSaveData => ingameCharacterSaveData;

    public List<PhoneDescriptor> PhoneDescriptors => phoneDescriptors;

    /// <summary>Choices that other stories ask for.</summary>
    public List<GlobalChoiceData> GlobalChoices => globalChoices;

    /// <summary>Key scenes since the story was last resumed: the short recap.</summary>
    public List<string> CutsceneList => cutsceneList;

    /// <summary>All key scenes so far: the full recap.</summary>
    public List<string> FullCutsceneList => fullCutsceneList;

    /// <summary>The outfit that is shown in each slot of the wardrobe.</summary>
    public List<int> WardrobeChoiceSet => wardrobeChoiceSet;

    public CharacterData MainCharacterCustomizationSkin => mainCharacterCustomizationSkin;

    /// <summary>The state in which a recap ends and the story goes on.</summary>
    public string? ResumeState { get; set; }

    /// <summary>
    /// Prepares a freshly loaded script for the recap, the full one after a long absence, and returns the state at which play begins.
    /// </summary>
    public string ResumeStory(ScriptData story, string startState)
    {
        if ((Clock.UtcNow - lastPlayedDate).TotalDays > GameSettings.Instance.DaysFromLastLaunchForFullRecap)
            cutsceneList = [.. fullCutsceneList];
        lastPlayedDate = Clock.UtcNow;
        ResumeState = startState;
        recap = new RecapRoute(story, cutsceneList, startState);
        return recap.FirstState;
    }

    /// <summary>Records a chosen answer; the count is that of all answers offered.</summary>
    public void AddAnswer(AnswerData answer, int answerCount)
    {
        weightOfChoose += answer.weightOfChoose;
        if (answer.idChoose > 0)
            choosesDescriptors.Add(new ChooseDescriptor { idChoose = answer.idChoose, countOfChoose = answerCount });
        if (!string.IsNullOrWhiteSpace(answer.storeChoice.id))
            globalChoices.AddExclusive(answer.storeChoice);
    }

    /// <summary>
    /// Call it for every state reached, before its people are dressed. The resume state ends the recap and empties the short list of
    /// key scenes.
    /// </summary>
    public void UpdateCutsceneState(string state)
    {
        if (state != ResumeState)
            return;

        cutsceneList.Clear();
        recap?.Undo();
        recap = null;
    }

    /// <summary>Remembers a key scene for the recaps.</summary>
    public void AddStoryCutscene(string cutscene)
    {
        cutsceneList.AddExclusive(cutscene);
        fullCutsceneList.AddExclusive(cutscene);
    }

    public CharacterData? GetWardrobeCharactersData(string characterId) =>
        ingameCharacterSaveData.GetWardrobeCharactersData(characterId);

    public CharacterData? GetCustomizationCharactersData(string characterId) =>
        ingameCharacterSaveData.GetCustomizationCharactersData(characterId);

    public void SetWardrobeCharactersData(string characterId, CharacterData characterData) =>
        ingameCharacterSaveData.SetWardrobeCharactersData(characterId, characterData);

    public void SetCustomizationCharactersData(string characterId, CharacterData characterData) =>
        ingameCharacterSaveData.SetCustomizationCharactersData(characterId, characterData);

    public void SetCharacterSkinSetType(string characterId, CharacterSkinSetType type) =>
        ingameCharacterSaveData.SetCharacterSkinSetType(characterId, type);
}
