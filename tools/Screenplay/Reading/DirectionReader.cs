using Engine.Tweens;
using Modules.Story;

namespace Screenplay;

/// <summary>Reads stage directions: "[place shop; music morning; Mara enters left]".</summary>
sealed class DirectionReader(StoryDraft draft)
{
    readonly PersonDirections people = new(draft);
    readonly ObjectDirections objects = new(draft);

    internal void Read(string line)
    {
        if (!line.EndsWith(']'))
            throw new ScreenplayException("expected ']' at the end of the direction");
        if (!draft.HasScene)
            throw new ScreenplayException("expected a first scene, such as '== shop', before any direction");

        foreach (var direction in line[1..^1].Split(';', StringSplitOptions.TrimEntries))
        {
            draft.Cues.LastDirections = line;
            draft.Try(() => ReadDirection(direction));
        }
    }

    void ReadDirection(string direction)
    {
        var words = new Words(direction);
        var keyword = words.Take("a direction");
        var rest = words.TakeRest();
        switch (keyword)
        {
            case "place" or "prop" or "effect" or "puppet" or "sign":
                objects.Read(keyword, rest);
                break;
            case "camera":
                ReadCamera(rest);
                break;
            case "transition":
                draft.Cues.Transition = ReadTransition(rest);
                break;
            case "skip":
                ReadSkip(rest);
                break;
            case "hide" or "music" or "recap" or "progress" or "starbar" or "pause":
                ReadShort(keyword, new Words(rest));
                break;
            default:
                people.Read(draft.TakeRole(new Words(keyword)), rest);
                break;
        }
    }

    void ReadShort(string keyword, Words words)
    {
        if (keyword == "hide")
            objects.Hide(words);
        else if (keyword == "music")
            draft.Stage = draft.Stage.Settle(Stage.MusicSubject) with { Music = words.TakeOneOf("music", draft.Assets.Music) };
        else if (keyword == "recap")
            draft.Cues.Recap = words.Take("a scene's name");
        else if (keyword == "progress")
            draft.Cues.Progress = words.TakeAmount();
        else if (keyword == "starbar")
            draft.Cues.Wardrobe.FewestStars = words.Accept("from") ? words.TakeCount() : throw words.Expected("'from'");
        else
            draft.Pause(words.HasNumber ? words.TakeAmount() : 0, waitsForTap: words.Accept("tap"));
        words.End();
    }

    void ReadCamera(string text)
    {
        var shot = new Shot();
        Words.ForEachClause(text, words =>
        {
            if (words.Accept<Framing>() is { } framing)
                shot = shot with { Framing = framing, Subject = words.IsEmpty ? null : draft.TakeRole(words).Name };
            else if (words.Accept("at"))
                shot = shot with { Center = words.TakePoint() };
            else if (words.Accept("zoom"))
                shot = shot with { Zoom = Math.Max(words.TakeAmount(), Lens.SmallestZoom) };
            else if (words.Accept("blur"))
                shot = shot with { Blur = words.TakeAmount() };
            else if (words.Accept("lens"))
                shot = shot with { FieldOfView = Math.Clamp(words.TakeAmount(), Lens.NarrowestView, Lens.WidestView) };
            else if (words.Accept("cut"))
                draft.Cues.CameraSeconds = 0;
            else if (words.Accept("in"))
                ReadCameraPace(words);
            else
                throw words.Expected("auto, wide, full, medium, close, at, zoom, blur, lens, cut or in");
        });
        draft.Stage = draft.Stage with { Shot = shot };
    }

    void ReadCameraPace(Words words)
    {
        draft.Cues.CameraSeconds = words.TakeAmount();
        draft.Cues.CameraEase = words.Accept<Ease>();
    }

    void ReadSkip(string text)
    {
        var words = new Words(text);
        var skip = new StateSkipSettings { stateSkipType = words.Take<StateSkipType>("way to skip") };
        if (skip.stateSkipType == StateSkipType.Speed && words.HasNumber)
            skip.stateSkipSpeed = words.TakeAmount();
        if (skip.stateSkipType == StateSkipType.Fade && !words.IsEmpty)
            skip.transitionSettings = ReadTransition(words.TakeRest());
        words.End();
        draft.Cues.Skip = skip;
    }

    /// <summary>Reads "clock 0.8 backward", or both halves: "focus 1, fade 0.5".</summary>
    static TransitionPairSettings ReadTransition(string text)
    {
        const float UsualSeconds = 0.6f;
        var halves = new List<TransitionSettings>();
        Words.ForEachClause(text, words => halves.Add(words.Accept("none") ? new TransitionSettings { time = 0 } : new TransitionSettings
        {
            type = words.Take<TransitionType>("transition"),
            time = words.HasNumber ? words.TakeAmount() : UsualSeconds,
            direction = words.Accept("backward") ? TransitionDirection.Backrward : TransitionDirection.Forward,
        }));
        return halves.Count is 1 or 2
            ? new TransitionPairSettings(halves[0], new TransitionSettings(halves[^1]))
            : throw new ScreenplayException("expected one transition, or one to cover and one to uncover");
    }
}
