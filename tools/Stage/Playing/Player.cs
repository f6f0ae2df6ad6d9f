using System.Globalization;
using System.Numerics;
using Desktop;
using Engine;
using Engine.Drawing;
using Engine.Platform;
using Engine.Touch;
using Modules.Match3;
using Quenlith;
using Quenlith.Match3;
using Stage.Bot;
using Stage.Bursts;
using Stage.Journeys;

namespace Stage;

/// <summary>Executes the commands of a script, with one finger and a back key.</summary>
sealed class Player(RunningGame game, OffscreenRenderer? renderer, string shots)
{
    const float Patience = RunningGame.Patience;

    /// <summary>Frames that a finger stays down for a tap.</summary>
    const int TapFrames = 4;

    /// <summary>Frames that a finger takes from one end of a drag to the other.</summary>
    const int DragFrames = 12;

    /// <summary>Frames for which it then holds still, so that lists don't coast on.</summary>
    const int DragRestFrames = 15;

    /// <summary>Frames in which a popup that was touched last can close, and the game behind it.</summary>
    const int SettlingFrames = 60;

    const int FilmFrames = 12;
    const int FilmColumns = 6;
    const int FilmReduction = 3;

    internal Pupil Pupil => new(game);

    internal void Wait(float seconds) => game.Pass(seconds);

    internal void Tap(float x, float y) => Tap(PointAt(x, y));

    internal void Tap(Component target) => Tap(Picking.PointOf(target.Owner));

    internal void ReadToChoice() => new Reading.StoryFinger(game).ReadToChoice();

    internal void Drag(float x1, float y1, float x2, float y2)
    {
        var from = PointAt(x1, y1);
        var to = PointAt(x2, y2);
        Input.Press(from);
        game.Step();
        for (var i = 1; i <= DragFrames; i++)
        {
            Input.MoveTo(Vector2.Lerp(from, to, (float)i / DragFrames));
            game.Step();
        }

        for (var i = 0; i < DragRestFrames; i++)
            game.Step();
        Input.Lift();
        game.Step();
    }

    internal void Press(string name) => Tap(PressTarget.Find(name));

    internal void PressKey(Key key)
    {
        Input.Press(key);
        game.Step();
    }

    internal void Type(string text)
    {
        Input.Type(text);
        game.Step();
    }

    internal void AwaitScene(string name) =>
        game.Await(() => Scenes.IsLoaded(name), () => $"it isn't loaded after {Patience} seconds. {Rest.LoadedScenes}");

    /// <summary>Opens a level in place of whatever is shown, and waits until it is ready for its first move.</summary>
    internal void OpenLevel(string level, int seed) => OpenLevel(() => DirectLevel.Open(level, seed));

    internal void OpenLessons(string level) => OpenLevel(() => DirectLevel.OpenWithTutorials(level, seed: 1));

    void OpenLevel(Action open)
    {
        try
        {
            open();
        }
        catch (ArgumentException exception)
        {
            throw new ScriptException(exception.Message);
        }

        game.Await(() => DirectLevel.IsPlayable, () => $"the level isn't ready after {Patience} seconds. {Rest.LoadedScenes}");
    }

    internal void Swap(int x1, int y1, int x2, int y2) => CreateBot().Swap(new Vector2Int(x1, y1), new Vector2Int(x2, y2));

    internal void UseTool(InLevelBoosterType tool, int x, int y) => CreateBot().UseTool(tool, new Vector2Int(x, y));

    internal void PlayMoves(int moves) => CreateBot().Play(moves);

    internal void AwaitEndOf(string name) =>
        game.Await(() => game.HasLost(name), () => $"it {(Scenes.IsLoaded(name) ? "is still" : "was never")} loaded after {Patience} seconds.");

    internal void Shoot(string name) => Save(renderer!.Capture(), name);

    /// <summary>Lets the game run and saves evenly spaced frames, the first and the last among them, as one picture.</summary>
    internal void Film(string name, float seconds)
    {
        var frames = new List<Picture> { renderer!.Capture() };
        var stepsDone = 0;
        while (frames.Count < FilmFrames)
        {
            var due = MathF.Round(seconds / GameLoop.StepSeconds * frames.Count / (FilmFrames - 1));
            for (; stepsDone < due; stepsDone++)
                game.Step();
            frames.Add(renderer.Capture());
        }

        Save(ContactSheet.Of(frames, FilmColumns, FilmReduction), name);
    }

    internal void SetMinimised(bool isMinimised) => game.SetMinimised(isMinimised);

    /// <summary>Stores the value as an int, a float or else a string; quotes force a string.</summary>
    internal static void SetPreference(string key, string value)
    {
        if (int.TryParse(value, CultureInfo.InvariantCulture, out var whole))
            Preferences.Current.SetInt(key, whole);
        else if (value.Contains('.') && float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            Preferences.Current.SetFloat(key, number);
        else
            Preferences.Current.SetString(key, value is ['"', .. var text, '"'] ? text : value);
        Preferences.Current.Save();
    }

    internal void DemandSight(string name, bool isSeen)
    {
        if (Sight.Has(name) != isSeen)
            throw new ScriptException(isSeen ? "it isn't there." : "it is there.");
    }

    internal void DemandRest(string[] scenes)
    {
        if (Rest.Missing(scenes) is { } missing)
            throw new ScriptException(missing);
    }

    internal void DemandRecovery() => new Aftermath(new Traveller(game, seed: 1, log: null)).Check();

    internal void GoBack(string[] scenes)
    {
        var frame = 0;
        game.Await(() =>
        {
            if (Rest.Missing(scenes) is null)
                return true;
            if (frame++ % 60 == 0)
                StepBack();
            return false;
        }, () => $"after {Patience} seconds {Rest.Missing(scenes)}");
    }

    internal void Restart()
    {
        game.Close();
        game.Start();
    }

    internal void Kill() => game.Start();

    internal void PlayAtRandom(int seed, float seconds)
    {
        var monkey = new Monkey(seed);
        for (var frame = 0; frame < seconds / GameLoop.StepSeconds; frame++)
        {
            monkey.Play(frame);
            StepAnyway();
        }

        // Let whatever the monkey started finish.
        Input.Lift();
        for (var frame = 0; frame < SettlingFrames; frame++)
            StepAnyway();
    }

    LevelPlayer CreateBot() => new(game, new GreedySkill(seed: 1));

    void Save(Picture picture, string name)
    {
        var file = Path.Combine(shots, name + ".png");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        picture.Save(file);
    }

    /// <summary>Plays a frame, and restarts the game if the monkey has closed it.</summary>
    void StepAnyway()
    {
        game.Step();
        if (GameLoop.IsQuitting)
            game.Start();
    }

    /// <summary>In a level the back key only asks whether to quit, and in a story it opens the settings: both are left by their buttons.</summary>
    void StepBack()
    {
        if (Scenes.FindFirst<QuitMatch3Popup>() is { } question)
            Tap(question.yesButton);
        else if (Scenes.FindFirst<SettingsPopup>()?.quitButton is { Owner.IsActiveSelf: true } leave && UiManager.Instance.ActivePopups.Count == 1)
            Tap(leave);
        else
            Input.Press(Key.Escape);
    }

    void Tap(Vector2 point)
    {
        Input.Press(point);
        for (var i = 0; i < TapFrames; i++)
            game.Step();
        Input.Lift();
        game.Step();
    }

    /// <summary>Scripts count from the upper left, as picture viewers do.</summary>
    static Vector2 PointAt(float x, float y) => new(x, Screen.Height - y);
}
