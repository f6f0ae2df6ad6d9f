using Engine;

namespace Modules.Story;

/// <summary>A part of a story that plays with one set of objects.</summary>
public class SceneData : NamedData
{
    /// <summary>Covers the change into this scene.</summary>
    public TransitionPairSettings transitionSettings = TransitionPairSettings.Fading(seconds: 0.5f);

    [Stored] List<SectionData> sections = [];
    [Stored] List<SceneCharacterData> characters = [];
    [Stored] List<SceneSpriteObjectData> spriteObjects = [];
    [Stored] List<SceneParticleSystemObjectData> particleSystemObjects = [];
    [Stored] List<SceneTextObjectData> textObjects = [];
    [Stored] List<SceneAnimatedObjectData> animatedObjects = [];
    [Stored] List<string> tags = [];

    /// <summary>Whether a recap offers to skip this scene.</summary>
    public bool skipable;

    public SceneData() { }

    public SceneData(SceneData other) : base(other)
    {
        transitionSettings = new TransitionPairSettings(other.transitionSettings);
        sections.CopyFrom(other.sections, static item => new SectionData(item));
        characters.CopyFrom(other.characters, static item => new SceneCharacterData(item));
        spriteObjects.CopyFrom(other.spriteObjects, static item => new SceneSpriteObjectData(item));
        particleSystemObjects.CopyFrom(other.particleSystemObjects, static item => new SceneParticleSystemObjectData(item));
        textObjects.CopyFrom(other.textObjects, static item => new SceneTextObjectData(item));
        animatedObjects.CopyFrom(other.animatedObjects, static item => new SceneAnimatedObjectData(item));
        tags = [.. other.tags];
        skipable = other.skipable;
    }

    public List<SectionData> Sections => sections;

    public List<SceneCharacterData> Characters => characters;

    public List<SceneSpriteObjectData> SpriteObjects => spriteObjects;

    public List<SceneParticleSystemObjectData> ParticleSystemObjects => particleSystemObjects;

    public List<SceneTextObjectData> TextObjects => textObjects;

    public List<SceneAnimatedObjectData> AnimatedObjects => animatedObjects;

    public List<string> Tags => tags;

    /// <summary>Whether the scene is being replayed in a recap, so its states are not saved as progress.</summary>
    public bool IsCutscene { get; set; }

    /// <summary>The declarations of all kinds.</summary>
    public ObjectCollection<SceneObjectData> SceneObjectData =>
        field ??= new(characters, spriteObjects, particleSystemObjects, textObjects, animatedObjects);

    public List<StateData> GetAllStates() => [.. sections.SelectMany(section => section.States)];

    /// <summary>The first state that no state of the scene has as its default link, or null.</summary>
    public StateData? GetFirstState()
    {
        var states = GetAllStates();
        return states.Find(state => !states.Exists(other => other.defaultStateLink == state.Name));
    }

    public StateData? GetFinalState() => GetAllStates().LastOrDefault();

    public SectionData? FindSection(string? name) => sections.FindElement(name);

    public int FindSectionIndex(string? name) => sections.FindElementIndex(name);

    /// <summary>The section before the first one of that name, or null.</summary>
    public SectionData? FindSectionUpper(string? name) => sections.FindElementUpper(name);

    public void ForeEachState(Action<SectionData, StateData>? callback) =>
        sections.ForEach(section => section.ForeEachState(state => callback?.Invoke(section, state)));

    public void SortStateData() => sections.ForEach(static section => section.SortStateData());
}
