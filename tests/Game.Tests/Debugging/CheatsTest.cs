using Engine;
using Engine.Interface;
using Engine.Touch;
using Modules.Match3;
using Modules.Match3.Cheats;
using Quenlith.Match3;
using Quenlith.Tests.Match3;
using static Modules.Match3.Cheats.CheatProcessResults;

namespace Quenlith.Tests.Debugging;

public class CheatsTest : BoardTest
{
    const string Level = """
        R G B Y
        G B # R
        R R G B
        Y G R Y
        """;

    readonly CheatProcessor cheats = new();

    [Fact]
    public void MovesChangeAndRefusedLinesChangeNothing()
    {
        (string Line, CheatProcessResults Answer, int Moves)[] cases =
        [
            ("moves add 5", Ok, 10), ("add moves 5", Ok, 15), ("  MOVES   Remove 3 ", Ok, 12), ("moves set 5", Ok, 5),
            ("moves remove 100", SomethingGoneWrong, 5), ("moves add 2147483647", SomethingGoneWrong, 5),
            ("moves reset 3", WrongParametersCount, 5), ("moves add", WrongParametersCount, 5), ("moves add 5 6", WrongParametersCount, 5),
            ("moves add -3", WrongNumberSign, 5), ("moves add x", CannotParseParameter, 5), ("moves finish", UnknownCommand, 5),
            ("moves", WrongCommandCount, 5), ("moves 5 add", WrongCommandCount, 5), ("level win now", WrongParametersCount, 5),
            ("level add", UnknownCommand, 5), ("win", None, 5), ("", None, 5), ("moves\tadd 5", None, 5),
        ];
        Play(new TextLevel(Level).Moves(5));

        Assert.Equal(cases, cases.Select(row => (row.Line, cheats.ProcessCheat(row.Line), Session.MovesLeft)).ToList());
        Assert.Equal(GameFlowState.InProcess, Session.State);
    }

    [Theory]
    [InlineData("moves set 0", GameFlowState.LevelFailed, 0)]
    [InlineData("moves reset", GameFlowState.LevelFailed, 0)]
    [InlineData("level lose", GameFlowState.LevelFailed, 5)]
    [InlineData("level win", GameFlowState.LevelCompleted, 5)]
    public void ALevelEndsAtOnceButOnlyWhileThereIsOne(string line, GameFlowState state, int moves)
    {
        Pass(StartTime);
        Assert.Equal(SomethingGoneWrong, cheats.ProcessCheat(line));
        Play(new TextLevel(Level).Moves(5).Goal(ObjectColor.Red, 30));

        Assert.Equal((Ok, state, moves), (cheats.ProcessCheat(line), Session.State, Session.MovesLeft));
        WaitUntil(() => state == GameFlowState.LevelCompleted
            ? Scenes.FindFirst<Match3WinPopup>() is not null
            : Scenes.IsLoaded(ScenesNames.UiPopups.AddMovePopup));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AWonLevelCannotBeEndedAgain()
    {
        Play(new TextLevel(Level).Moves(5).Goal(ObjectColor.Red, 30));
        Assert.Equal(Ok, cheats.ProcessCheat("level win"));

        Assert.All(["level win", "level lose", "moves set 0"], line => Assert.Equal(SomethingGoneWrong, cheats.ProcessCheat(line)));
        Assert.Equal(GameFlowState.LevelCompleted, Session.State);
    }

    [Fact]
    public void ThePanelPaintsAlongTheFingerWithoutMakingAMove()
    {
        Play(new TextLevel(Level).Moves(5));
        Assert.Null(Scenes.FindFirst<CheatConsole>());
        CheatConsole.Install();
        BoostersCheatPanel.Load(Scenes.FindFirst<CheatConsole>()!.Transform);
        Step(2);
        Scenes.FindObject("Blue")!.Get<Toggle>().IsOn = true;
        Scenes.FindObject("Bomb")!.Get<Toggle>().IsOn = true;

        Input.Press(ScreenPointOf(0, 2));
        foreach (var x in new[] { 0, 1, 2 })
        {
            Input.MoveTo(ScreenPointOf(x, 2));
            Step(2);
        }

        Input.Lift();
        Pass(1);

        Assert.Equal([(0, 2, ObjectColor.Blue), (1, 2, ObjectColor.Blue)],
            from y in Enumerable.Range(0, 4)
            from x in Enumerable.Range(0, 4)
            where Board[x, y].Content?.ObjectType == ObjectType.Bomb
            select (x, y, Board[x, y].Content!.Color));
        Assert.Equal(5, Session.MovesLeft);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheSpaceKeyWritesAScreenshotOnlyWithTheCheatsAndReleasesTheCameras()
    {
        var pictures = Directory.CreateDirectory(Path.Combine(folder, "screenshots"));
        var path = Path.Combine(pictures.FullName, "test_screenshot");
        File.WriteAllText(path, "older");
        Play(Level);
        Input.Press(Key.Space);
        Step();
        Assert.Equal("older", File.ReadAllText(path));

        CheatConsole.Install();
        Input.Press(Key.Space);
        Step();

        Assert.Equal(Engine.Drawing.Screen.Width, Engine.Drawing.Picture.Read(path).Width);
        Assert.All([Ui.UiCamera, Match3Camera.EngineCamera], camera => Assert.Null(camera.target));
    }

    [Fact]
    public void ALevelEditorSuppliesTheLevelAndUnlocksTheBoostersForGood()
    {
        Pass(StartTime);
        var boosters = BoostersSettingsManager.Instance;
        var playersLevel = Match3LevelsManager.Host.LevelData;
        var edited = new Modules.Match3.Data.LevelData();
        boosters.SetInLevelBoosterCount(InLevelBoosterType.Hammer, 0);
        LevelEditorProxy.Load();
        Assert.Null(LevelEditorProxy.LevelData);
        Assert.Equal((true, 0), Hammer());

        LevelEditorProxy.Proxy_LevelData += () => playersLevel;
        LevelEditorProxy.Proxy_LevelData += () => edited;
        LevelEditorProxy.LevelEditor_OnEnable();
        Assert.Same(edited, Match3LevelsManager.Host.LevelData);

        LevelEditorProxy.LevelEditor_OnDisable();
        Assert.NotSame(edited, Match3LevelsManager.Host.LevelData);
        Assert.Equal((false, 1), Hammer());

        (bool IsLocked, int Stock) Hammer() =>
            (boosters.IsInLevelBoosterLocked(InLevelBoosterType.Hammer), boosters.GetInLevelBoosterCount(InLevelBoosterType.Hammer));
    }
}
