using Engine;

namespace Modules.Story;

/// <summary>One step of a story: what is said and offered, where everything stands, and what comes next. Links lead to its name.</summary>
public class StateData : NamedData
{
    public BubbleData bubbleData = new();
    public PhoneData? phoneData = new();

    /// <summary>The next state unless an answer leads elsewhere. An empty, unknown or its own name ends the story.</summary>
    public string? defaultStateLink;

    public StateCameraData camera = new();

    /// <summary>Seconds from the end of its motions until it goes on or waits for the player.</summary>
    public float switchStateDelay;

    /// <summary>The fraction of the story that is done here, from 0 to 1.</summary>
    public float stateProgress;

    public WardrobeAnimations wardrobeAnimations = new();
    public KeyStateData keyStateData = new();

    /// <summary>Waits for the player although it has no bubble that stays.</summary>
    public bool waitForTap;

    [Stored] List<StateCharacterData> characters = [];
    [Stored] List<StateSpriteObjectData> spriteObjects = [];
    [Stored] List<StateParticleSystemObjectData> particleSystemObjects = [];
    [Stored] List<StateTextObjectData> textObjects = [];
    [Stored] List<StateAnimatedObjectData> animatedObjects = [];
    [Stored] List<string> tags = [];
    public CharacterCustomizationData? characterCustomizationData;

    /// <summary>Shown instead of the answers unless it is empty.</summary>
    public WardrobeSettings? wardrobeSettings = new();

    /// <summary>Covers the change into this state from another of the same scene.</summary>
    public TransitionPairSettings transitionSettings = TransitionPairSettings.Fading(seconds: 0);

    public StateSkipSettings stateSkipSettings = new();

    public StateData() { }

    public StateData(StateData other) : base(other)
    {
        bubbleData = new BubbleData(other.bubbleData);
        if (other.phoneData is not null)
            phoneData = new PhoneData(other.phoneData);
        defaultStateLink = other.defaultStateLink;
        camera = new StateCameraData(other.camera);
        switchStateDelay = other.switchStateDelay;
        stateProgress = other.stateProgress;
        wardrobeAnimations = new WardrobeAnimations(other.wardrobeAnimations);
        keyStateData = new KeyStateData(other.keyStateData);
        waitForTap = other.waitForTap;
        characters.CopyFrom(other.characters, static item => new StateCharacterData(item));
        spriteObjects.CopyFrom(other.spriteObjects, static item => new StateSpriteObjectData(item));
        particleSystemObjects.CopyFrom(other.particleSystemObjects, static item => new StateParticleSystemObjectData(item));
        textObjects.CopyFrom(other.textObjects, static item => new StateTextObjectData(item));
        animatedObjects.CopyFrom(other.animatedObjects, static item => new StateAnimatedObjectData(item));
        tags = [.. other.tags];
        if (other.characterCustomizationData is not null)
            characterCustomizationData = new CharacterCustomizationData(other.characterCustomizationData);
        if (other.wardrobeSettings is not null)
            wardrobeSettings = new WardrobeSettings(other.wardrobeSettings);
        transitionSettings = new TransitionPairSettings(other.transitionSettings);
        stateSkipSettings = new StateSkipSettings(other.stateSkipSettings);
        EntryStateLinks.AddRange(other.EntryStateLinks);
    }

    public List<StateCharacterData> Characters => characters;

    public List<StateSpriteObjectData> SpriteObjects => spriteObjects;

    public List<StateParticleSystemObjectData> ParticleSystemObjects => particleSystemObjects;

    public List<StateTextObjectData> TextObjects => textObjects;

    public List<StateAnimatedObjectData> AnimatedObjects => animatedObjects;

    public List<string> Tags => tags;

    /// <summary>The records of all kinds of objects.</summary>
    public ObjectCollection<StateObjectData> StateObjects =>
        field ??= new(characters, spriteObjects, particleSystemObjects, textObjects, animatedObjects);

    public bool HasWardrobe => wardrobeSettings is { IsEmpty: false };

    public bool RecentlyUpdated { get; set; }

    public List<string> EntryStateLinks { get; } = [];
}
