/*
 * Runs a single story in a scene of its own. Register loads the script and settles the first
 * state, then registers Build as the scene's builder; Start does the same and then enters the game
 * loop. Build creates the stage, cameras, music and canvas and hands over script and state, which
 * OnStarted passes to the player. From there the story is shown through PlainPresentation, which
 * reads this component's public fields whenever it needs them.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Sound;
using Engine.Text;
using Modules.Scheduling;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>Plays one story by itself, for writers and tests: no managers, no stars, no saves.</summary>
public sealed class StoryPreview : Component, IGameplayArea
{
    public const string SceneName = "StoryPreviewScene";

    public GameplayController player = null!;
    public CameraController cameras = null!;
    public StoryWidgets widgets = null!;
    public FadeBlackTransition fade = null!;
    public SoundSource music = null!;
    public Label endLabel = null!;

    /// <summary>
    /// Set by Build, as is firstState; OnStarted relies on both.
    /// </summary>
    ScriptData script = null!;
    string firstState = "";

    /// <summary>
    /// Created on first use and then kept, because the instance holds the choices and outfits of
    /// the run.
    /// </summary>
    public GameplayAreaController GameplayAreaController => field ??= new PlainPresentation(this);

    /// <summary>Whether the story has come to an ending.</summary>
    public bool HasEnded => endLabel.Owner.IsActiveSelf;

    /// <summary>Opens a story as the first scene of the process.</summary>
    /// <param name="start">A scene, a label or a state; null for the story's beginning.</param>
    /// <exception cref="ArgumentException">There is no such story or start.</exception>
    public static void Start(string story, string? start = null)
    {
        Game.Register();
        Register(story, start);
        GameLoop.Start(SceneName);
    }

    /// <summary>Registers the preview's scene for a story.</summary>
    public static void Register(string story, string? start = null)
    {
        var stories = Resources.PathsIn(StoryScript.Folder).ConvertAll(Path.GetFileName);
        // The name is looked up before anything is loaded, and a script without data ends in the
        // same exception as an unknown name.
        if (!stories.Contains(story) || StoryScript.Load(StoryScript.PathOf(story))?.Data is not { } script)
            throw new ArgumentException($"There is no story '{story}'. There are: {string.Join(", ", stories)}.");

        // Resolved here and not in the builder, so a wrong start throws before the scene is
        // registered.
        var state = start is null ? script.storySettingsData.firstStoryState : FindStart(script, start);
        Scenes.Register(SceneName, () => Build(script, state));
    }

    protected override void OnStarted()
    {
        // The bubbles get their widgets before Play, since a state may ask for a bubble through
        // TalkCharacter.
        Get<BubbleManager>().Initialize(widgets);
        player.Initialize(script);
        player.Play(firstState);
    }

    protected override void OnDisabled()
    {
        // The player stops before the tweens are killed, so that it can't start new ones
        // afterwards.
        player.Stop();
        StoryTweens.KillAll();
    }

    static string FindStart(ScriptData script, string name)
    {
        var sections = script.Scenes.SelectMany(scene => scene.Sections).ToList();
        // A state's name wins over a section's. Otherwise the search begins at the first section
        // of that name and takes the first state from there on, so an empty section falls through
        // to the next: with A[a1], B[], C[c1], the name B gives c1.
        var state = sections.Select(section => section.FindState(name)).FirstOrDefault(found => found is not null)
            ?? sections.SkipWhile(section => section.Name != name).SelectMany(section => section.States).FirstOrDefault();
        return state?.Name ?? throw new ArgumentException($"The story '{script.Name}' has no scene, label or state '{name}'.");
    }

    static void Build(ScriptData script, string state)
    {
        new SceneObject(nameof(Scheduler)).Add<Scheduler>();
        var root = new SceneObject("Story");
        var preview = root.Add<StoryPreview>();
        preview.script = script;
        preview.firstState = state;
        preview.player = StoryStageLayout.Add<GameplayController>(root);
        preview.cameras = CameraController.AddRig(root);
        preview.music = root.Add<SoundSource>();
        preview.music.loop = true;

        var canvas = AddCanvas();
        preview.widgets = StoryWidgetsLayout.Add<AnswerPanel, Wardrobe>(canvas);
        preview.fade = UiManagerTemplate.AddFade(canvas);
        preview.endLabel = canvas.AddWhiteText("ui.story.end", TextSize.Display).Sized(Screen.Width, 200);
        // Must start inactive, or HasEnded would be true before the story begins.
        preview.endLabel.Owner.SetActive(false);
    }

    static Canvas AddCanvas()
    {
        var camera = new SceneObject("interfaceCamera").Add<Camera>();
        camera.Transform.LocalPosition = new Vector3(0, 0, -1000);
        camera.order = ScreenOrder.InterfaceCamera;
        camera.layers = 0;

        var canvas = new SceneObject("Screen").Add<Canvas>();
        canvas.Camera = camera;
        return canvas;
    }
}
