/*
 * Forms the root of the tree of scenes, sections and states, with lookups by name and walks over
 * it. The callback walks build on each other: states are reached through sections and sections
 * through scenes, so they come in list order together with their owners.
 */
using Engine;

namespace Modules.Story;

/// <summary>A whole story. Its name is the key of the player's progress.</summary>
public class ScriptData : NamedData
{
    public StorySettingsData storySettingsData = new();
    [Stored] List<SceneData> scenes = [];

    public ScriptData() { }

    public ScriptData(ScriptData other) : base(other)
    {
        storySettingsData = new StorySettingsData(other.storySettingsData);
        scenes.CopyFrom(other.scenes, static item => new SceneData(item));
    }

    public List<SceneData> Scenes => scenes;

    public SceneData? FindScene(string? name) => scenes.FindElement(name);

    public int FindSceneIndex(string? name) => scenes.FindElementIndex(name);

    /// <summary>The scene before the first one of that name, or null.</summary>
    public SceneData? FindSceneUpper(string? name) => scenes.FindElementUpper(name);

    public void ForeEachScene(Action<SceneData>? callback) => scenes.ForEach(scene => callback?.Invoke(scene));

    public void ForeEachSection(Action<SceneData, SectionData>? callback) =>
        ForeEachScene(scene => scene.Sections.ForEach(section => callback?.Invoke(scene, section)));

    public void ForeEachState(Action<SceneData, SectionData, StateData>? callback) =>
        ForeEachSection((scene, section) => section.ForeEachState(state => callback?.Invoke(scene, section, state)));

    /// <summary>Walks the states until the predicate holds for one.</summary>
    public void ForeEachState(Func<SceneData, SectionData, StateData, bool>? predicate)
    {
        if (predicate is null)
            return;

        // Exists stops at the first state for which the predicate returns true, and the return
        // then leaves both loops. If the second state of a section matches, its third state and
        // the later sections and scenes are not visited.
        foreach (var scene in scenes)
            foreach (var section in scene.Sections)
                if (section.States.Exists(state => predicate(scene, section, state)))
                    return;
    }

    /// <summary>
    /// The scene's copy constructor does not carry this flag over, so a copied story starts with it
    /// cleared.
    /// </summary>
    public void ResetCutsceneStates() => ForeEachScene(static scene => scene.IsCutscene = false);
}
