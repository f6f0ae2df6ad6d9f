/*
 * Builds the script while the screenplay is read from top to bottom. The current storyline holds
 * the stage and the links still waiting for a next state; AddState stages a state, and Append
 * gives its name to those links and leaves the state's own default link open. Jumps and labels
 * meet in a JumpTarget, which keeps links until the first state after the label exists. Cues
 * collect directions until a state uses them up or Leave replaces them. Finish must come last,
 * since it closes the open links and reports targets that never got a state.
 */
using Modules.Story;

namespace Screenplay;

/// <summary>A script while its screenplay is read: adds scenes and states, and links each state to those that lead to it.</summary>
sealed class StoryDraft(CompiledStory story, StoryAssets assets)
{
    const string End = "end";

    /// <summary>
    /// Filled by whichever comes first, the jump or the definition, so both share one target.
    /// </summary>
    readonly Dictionary<string, JumpTarget> targets = [];
    /// <summary>
    /// Holds set-up states too, so names are unique throughout the script and not just within a
    /// scene.
    /// </summary>
    readonly Dictionary<string, StateData> states = [];

    /// <summary>
    /// The first link is the script's own entry, so the first state appended becomes the first
    /// state of the story.
    /// </summary>
    Storyline storyline = new([link => story.Script.storySettingsData.firstStoryState = link], new Stage());

    /// <summary>The main storyline, suspended while a recap scene is read.</summary>
    Storyline? suspended;

    SceneData? scene;

    /// <summary>The state of the line just read, as long as answers can still follow it.</summary>
    StateData? question;

    /// <summary>Takes a translation of the text just read.</summary>
    Action<string, Language>? translate;

    internal CompiledStory Story => story;

    internal StoryAssets Assets => assets;

    internal Role? Heroine { get; set; }

    /// <summary>Speakers who have no figure.</summary>
    internal List<string> Voices { get; } = [];

    /// <summary>The number of the line that is being read.</summary>
    internal int Line { get; private set; } = 1;

    internal bool HasScene => scene is not null;

    internal Cues Cues { get; private set; } = new();

    internal Stage Stage
    {
        get => storyline.Stage;
        set => storyline = storyline with { Stage = value };
    }

    SceneData Scene => scene ?? throw new ScreenplayException("expected a first scene, such as '== shop'");

    /// <summary>
    /// Stays true past labels as long as no section has a state. Append must ask before it adds its
    /// state.
    /// </summary>
    bool IsAtSceneStart => Scene.Sections.TrueForAll(section => section.States.Count == 0);

    internal void Read(Block block, Action read)
    {
        Line = block.Line;
        Try(read);
    }

    /// <summary>Runs a step; an error is reported at the current line, and reading continues.</summary>
    internal void Try(Action read)
    {
        // Only mistakes in the screenplay are caught; other exceptions pass through.
        try
        {
            read();
        }
        catch (ScreenplayException mistake)
        {
            story.Report(Line, mistake.Message);
        }
    }

    internal Role TakeRole(Words words)
    {
        var name = words.TakeOneOf("person", assets.Roles.Select(role => role.Name));
        return assets.Roles.First(role => role.Name == name);
    }

    internal void BeginScene(string name, bool isRecap, bool isSkippable)
    {
        // The old scene is closed before the new one replaces it, because pending motions may
        // still need a state there.
        var before = CloseScene();
        scene = new SceneData { Name = name, skipable = isSkippable };
        scene.Sections.Add(new SectionData { Name = name });
        story.Script.Scenes.Add(scene);
        story.Locate(scene, Line);

        // Declared first in every scene, the heroine is the first live character wherever a wardrobe opens.
        if (Heroine is not null)
            scene.Declare(PeopleStaging.Declare(Heroine, isHeroine: true));

        // The links stay open, so the last state of the old scene leads on to the first of this
        // one.
        storyline = before with { Stage = before.Stage.Cleared() };
        if (isRecap)
        {
            story.RecapScenes.Add(scene);
            suspended = before;
            // Nothing leads into a recap by default, and it starts on a bare stage. The main
            // storyline waits in the meantime and resumes when the next scene begins or the story
            // finishes.
            storyline = new Storyline([], new Stage());
        }

        Define(name);
    }

    internal void BeginSection(string name)
    {
        // Leave gives pending motions their state in the old section; following its result keeps
        // the links that it cut.
        Follow(Leave());
        Scene.Sections.Add(new SectionData { Name = name });
        Define(name);
    }

    internal void Jump(string name)
    {
        // Leaving comes first even for the end, so that motions before the jump are still shown.
        // Afterwards nothing leads to the next line unless a label brings links.
        var left = Leave();
        if (name == End)
        {
            left.LeadTo("");
            return;
        }

        var target = TargetNamed(name);
        // The stage is kept for Define to merge at the label, and the line for reporting a target
        // that is never defined.
        target.Jumps.Add((Line, scene, left.Stage));
        // Links at once if the target has a state, otherwise when it gets one. If a label stands
        // directly before this jump, its Resolve is among these links, so it takes over the same
        // state.
        target.Link(left.LeadTo);
    }

    /// <summary>Ends the current storyline, after any pending motions, and returns it.</summary>
    internal Storyline Leave()
    {
        // Must precede the copy below, because the added state becomes the one that the storyline
        // leaves from.
        if (Cues.NeedsState)
            AddSilentState("beat");

        var left = storyline;
        Cues = new Cues();
        Follow(storyline with { Links = [] });
        return left;
    }

    internal void Follow(Storyline next)
    {
        storyline = next;
        question = null;
    }

    internal void Say(Speech speech)
    {
        var role = assets.Roles.Find(role => role.Name == speech.Speaker);
        var actor = role is null ? null : Stage.ActorOf(role);
        // The mood persists after the line. Somebody off the stage doesn't become its speaker, so
        // the camera stays with the last one who is present.
        if (actor is not null)
            Stage = Stage.With(actor with { Mood = speech.Mood ?? actor.Mood }) with { Speaker = actor.X is null ? Stage.Speaker : speech.Speaker };

        // The path and the speaker enter the hash, so the same words in another branch or from
        // another person get another name.
        var name = speech.StateName ?? StableNames.OfState(Scene.Name!, speech.Text, $"{storyline.Path}\n{speech.Speaker}");
        if (states.TryGetValue(name, out var twin))
            story.Report(Line, $"line {story.LineOf(twin)} has the same state name '{name}'; end one of them with a name of its own, such as #again");

        // AddState clears the question through Follow, so it is assigned only from the result. A
        // reported duplicate still gets a free name, and reading goes on.
        var bubble = (question = AddState(Unused(name), speech)).bubbleData;
        // Kept for the translations below the line, each of which sets the speaker's name in its
        // language as well.
        translate = (text, language) =>
        {
            bubble.Replics.SetString(Unescape(text), language);
            bubble.AuthorNames.SetString(actor?.ShownName ?? speech.Speaker, language);
        };
        translate(speech.Text, Language.English);
    }

    internal void Pause(float seconds, bool waitsForTap)
    {
        var state = AddSilentState("pause");
        state.switchStateDelay = seconds;
        state.waitForTap = waitsForTap;
    }

    /// <summary>The state that the answers below belong to: the line above them, or a silent one behind directions.</summary>
    internal StateData Question() => question is not null && Cues.LastDirections is null ? question : AddSilentState("choice");

    /// <summary>Adds a state that is never shown: the player is sent on from it by a remembered choice.</summary>
    internal StateData Fork(string choices)
    {
        // Pending motions get a state of their own first, as nobody would see them in the fork.
        Follow(Leave());
        var stage = Stage;
        var fork = AddState(Unused(StableNames.OfState(Scene.Name!, $"fork {choices}", storyline.Path)), null);
        // AddState marks new clothes as shown, which is untrue of a fork, so the earlier stage
        // returns. The view is dropped with it.
        Stage = stage with { View = null };
        return fork;
    }

    internal StateData OpenWardrobe(WardrobeSettings settings, string firstSlot)
    {
        var shot = Stage.Shot;
        // The full shot applies to the wardrobe alone. Only the shot is put back below; the view
        // stays, so the next camera move starts from the wardrobe.
        Stage = Stage with { Shot = new Shot { Framing = Framing.Full, Subject = Heroine!.Name } };
        var state = AddState(Unused(StableNames.OfState(Scene.Name!, "wardrobe", $"{storyline.Path}\n{firstSlot}")), null);
        state.wardrobeSettings = settings;
        Stage = Stage with { Shot = shot };
        return state;
    }

    /// <summary>Sets the English text, and lets translations follow.</summary>
    internal void Write(LocalizedStringSet texts, string english)
    {
        translate = (text, language) => texts.SetString(Unescape(text), language);
        translate(english, Language.English);
    }

    /// <summary>Reads "German: Guten Morgen!"</summary>
    internal void Translate(string line)
    {
        // Splits at the first colon only: "German: Er sagt: ja" gives "German" and "Er sagt: ja".
        if (translate is null || line.Split(':', 2, StringSplitOptions.TrimEntries) is not [var language, var text])
            throw new ScreenplayException("expected a translation such as '= German: Guten Morgen!' below a text");
        translate(text, new Words(language).Take<Language>("language"));
    }

    internal void Finish()
    {
        CloseScene().LeadTo("");
        // Undefined targets are resolved before the loop check, which frees labels that merely led
        // to them and leaves only defined ones there.
        foreach (var (name, target) in targets.Where(pair => pair.Value.Line is null))
        {
            target.Jumps.ForEach(jump => story.Report(jump.Line, $"link to nowhere: there is no scene or label '{name}'"));
            target.Resolve($"->{name}");
        }

        // A label whose links wait only for itself, directly or through other labels, never
        // receives a state.
        foreach (var (name, target) in targets.Where(pair => pair.Value.State is null))
            story.Report(target.Line!.Value, $"loop without a way out: '{name}' only jumps back to itself");
        story.Script.ForeEachScene(ObjectRecords.HideAbsentObjects);
    }

    /// <summary>Returns the storyline that continues in the next scene.</summary>
    Storyline CloseScene()
    {
        var left = Leave();
        if (suspended is not { } resumed)
            return left;

        left.LeadTo("");
        suspended = null;
        return resumed;
    }

    void Define(string name)
    {
        var target = TargetNamed(name);
        // Jumps may name a target earlier, but only one line may define it, and "end" is reserved
        // for the ending.
        if (name == End || target.Line is not null || !name.All(char.IsAsciiLetterOrDigit))
            throw new ScreenplayException($"expected a new name of letters and digits instead of '{name}'");

        target.Line = Line;
        // Gathers the stages of the jumps read so far, plus the current one if a state leads here
        // directly. Jumps from other scenes count only before this scene's first state and arrive
        // with a cleared stage. With no arrivals the current stage serves.
        var arrivals = target.Jumps.Where(jump => jump.Scene == scene || IsAtSceneStart)
            .Select(jump => jump.Scene == scene ? jump.Stage : jump.Stage.Cleared())
            .Concat(storyline.Links.IsEmpty ? [] : [Stage])
            .DefaultIfEmpty(Stage);
        var stage = arrivals.Aggregate((met, next) => met.Meet(next)) with { View = null };
        // The next state's name will also resolve this target, and with it the jumps that wait.
        Follow(storyline with { Links = storyline.Links.Add(target.Resolve), Stage = stage });
    }

    JumpTarget TargetNamed(string name) => targets.TryGetValue(name, out var target) ? target : targets[name] = new JumpTarget();

    StateData AddSilentState(string kind) =>
        AddState(Unused(StableNames.OfState(Scene.Name!, kind, $"{storyline.Path}\n{Cues.LastDirections}")), null);

    StateData AddState(string name, Speech? speech)
    {
        foreach (var subject in Stage.Unsettled)
            story.Report(Line, $"the branches that meet here differ in '{subject}'; make them agree, or direct it anew before this line");

        var staging = new StateStaging(Scene, Stage, Cues, Heroine);
        // Decided before any set-up is appended, since that ends the scene's start and uses up the
        // transition.
        var isCut = IsAtSceneStart || Cues.Transition is not null;
        // The set-up goes first and takes the incoming links; its own default link then leads to
        // the state proper.
        if (Cues.HasMotion && (Cues.NeedsSetUp || isCut))
            Append(staging.MakeSetUp(speech, isCut), Unused($"{name}.setup"));

        var state = staging.Make(speech, isCut);
        Append(state, name);
        // Clearing the unsettled subjects reports each difference at one state only.
        Stage = Shown(Stage) with { View = staging.View, Unsettled = Stage.Unsettled.Clear() };
        Cues = new Cues();
        return state;
    }

    void Append(StateData state, string name)
    {
        // At the start of a scene the transition belongs to the scene itself, otherwise to the
        // state. It is then cleared, so that a state after its set-up doesn't repeat it.
        if (Cues.Transition is { } transition && IsAtSceneStart)
            Scene.transitionSettings = transition;
        else
            state.transitionSettings = Cues.Transition ?? state.transitionSettings;
        Cues.Transition = null;

        // A recap shows old outfits without changing where the present ones come from.
        if (story.RecapScenes.Contains(Scene))
            state.Characters.ForEach(character => character.overrideCloth = false);

        state.Name = name;
        states[name] = state;
        story.Locate(state, Line);
        Scene.Sections[^1].States.Add(state);
        storyline.LeadTo(name);
        Follow(storyline with { Links = [link => state.defaultStateLink = link] });
    }

    /// <summary>The stage once a state has shown its people in their new clothes.</summary>
    static Stage Shown(Stage stage) =>
        stage.Actors.Values.Where(actor => actor.X is not null).Aggregate(stage, (shown, actor) => shown.With(actor with { NewOutfitSource = null }));

    string Unused(string name)
    {
        var unused = name;
        // If "shop.pause-1a2b" is taken, tries "shop.pause-1a2b-2", then "-3", until one is free.
        for (var number = 2; states.ContainsKey(unused); number++)
            unused = $"{name}-{number}";
        return unused;
    }

    static string Unescape(string text) => text.Replace(@"\n", "\n");
}
