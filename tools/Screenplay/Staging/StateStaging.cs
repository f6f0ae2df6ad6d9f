/*
 * Turns the stage, the pending cues and an optional line into the records of one state: camera,
 * people, props and bubble. The view is worked out once, at construction, and both Make and
 * MakeSetUp aim the camera by it. StoryDraft calls MakeSetUp first if motions need a starting
 * instant, then Make for the state itself. Both go through AddPeople and AddProps, which declare
 * in the scene whatever is on the stage and leave it to the caller how people and moving props are
 * recorded.
 */
using Engine.Tweens;
using Modules.Story;

namespace Screenplay;

/// <summary>Makes one state from the stage, the cues and the line that is spoken in it, if any.</summary>
sealed class StateStaging(SceneData scene, Stage stage, Cues cues, Role? heroine)
{
    const float CameraSeconds = 0.45f;

    internal View View { get; } = View.Of(stage, stage.Shot, stage.Speaker);

    /// <summary>The instant before the motions begin, in which everything stands where it starts from.</summary>
    internal StateData MakeSetUp(Speech? speech, bool isCut)
    {
        // Without a cut the camera still stands where the last state left it, so that Make can
        // move it from there. Where no earlier view is known, it already stands at the new one.
        var state = new StateData { camera = CameraAt(isCut ? View : stage.View ?? View), stateProgress = Progress.Open };
        AddPeople(state, (actor, walk) => walk is null
            ? PeopleStaging.Standing(stage, actor, actor.X!.Value, isSpeaker: false)
            : PeopleStaging.Standing(stage, actor with { FacesRight = walk.FacesRight }, walk.From, isSpeaker: false));
        AddProps(state, motion => motion.Start().ToRecord());

        // The player clears a phone's chat at the first state that isn't one of its lines.
        if (!isCut && speech is { Kind: ReplicaType.Phone })
            state.bubbleData.replicaType = ReplicaType.Phone;
        return state;
    }

    /// <param name="isCut">The state begins behind a transition, so the camera needn't travel.</param>
    internal StateData Make(Speech? speech, bool isCut)
    {
        var state = new StateData { camera = CameraAt(View), stateProgress = cues.Progress ?? Progress.Open };
        // A directed time wins even behind a cut. Otherwise the camera takes no time behind a cut
        // or when the view has equal values; with walks of 1.2 and 0.8 seconds it travels for 1.2,
        // with none for 0.45.
        state.camera.time = cues.CameraSeconds ?? (isCut || View == stage.View ? 0 : TravelSeconds());
        state.camera.curveType = cues.CameraEase ?? Ease.InOutSine;
        state.stateSkipSettings = cues.Skip ?? state.stateSkipSettings;
        state.keyStateData = new KeyStateData { enabled = cues.Recap is not null, cutscene = cues.Recap };
        AddPeople(state, (actor, walk) => Act(actor, walk, speech?.Speaker == actor.Role.Name ? speech : null));
        AddProps(state, motion => motion.ToRecord());
        if (speech is not null)
            AddBubble(state, speech);
        return state;
    }

    /// <summary>The camera keeps pace with those who walk.</summary>
    float TravelSeconds() => cues.Walks.Values.Select(walk => walk.Seconds).Append(CameraSeconds).Max();

    StateCameraData CameraAt(View view)
    {
        var camera = view.ToRecord();
        camera.music = stage.Music;
        return camera;
    }

    StateCharacterData Act(Actor actor, Walk? walk, Speech? speech)
    {
        var record = walk is null
            ? PeopleStaging.Standing(stage, actor, actor.X!.Value, actor.Role.Name == stage.Speaker)
            : PeopleStaging.Walking(stage, actor, walk);
        // Directed animations replace those of speaking, even for the person whose line it is.
        if (cues.Plays.TryGetValue(actor.Role.Name, out var animations))
            record.animationData = PeopleStaging.Acting(actor, animations);
        else if (speech is not null)
            record.animationData = PeopleStaging.Speaking(actor, speech);
        return record;
    }

    void AddPeople(StateData state, Func<Actor, Walk?, StateCharacterData> makeRecord)
    {
        foreach (var (name, actor) in stage.Actors)
        {
            var walk = cues.Walks.GetValueOrDefault(name);
            // Whoever has neither a place nor a walk is off the stage. The record makers rely on
            // this when they read X of somebody who doesn't walk.
            if (actor.X is null && walk is null)
                continue;

            scene.Declare(PeopleStaging.Declare(actor.Role, actor.Role == heroine));
            state.Add(makeRecord(actor, walk));
        }
    }

    void AddProps(StateData state, Func<PropMotion, StateObjectData> makeMovingRecord)
    {
        foreach (var (id, prop) in stage.Props)
        {
            scene.Declare(prop.Declaration);
            state.Add(cues.Motions.TryGetValue(id, out var motion) ? makeMovingRecord(motion)
                : cues.Stopped.Contains(id) ? PropMotion.ToStoppedRecord(prop)
                : prop.ToRecord());
        }
    }

    void AddBubble(StateData state, Speech speech)
    {
        var x = stage.Actors.GetValueOrDefault(speech.Speaker)?.X;
        // The place is null for the narrator, for voices without a figure and for people off the
        // stage.
        state.bubbleData = BubbleStaging.Make(speech, x is null ? null : View.OnScreen(x.Value), speech.Speaker == heroine?.Name, cues.HasMotion);
        state.switchStateDelay = speech.Seconds ?? 0;
        state.waitForTap = speech.WaitsForTap;
    }
}
