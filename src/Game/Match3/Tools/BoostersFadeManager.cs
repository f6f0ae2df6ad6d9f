using Engine;
using Engine.Interface;
using Modules.Match3;
using Modules.Scheduling;
using Modules.Singletons;
using Quenlith.BoardAnalysis;
using Quenlith.Match3.Fading;
using Quenlith.Tutorial;

namespace Quenlith.Match3;

/// <summary>While a tool is armed, darkens all but the tool's button and the cells on which it can be used.</summary>
public sealed class BoostersFadeManager : SingletonComponent<BoostersFadeManager>
{
    /// <summary>The button of the tool that was armed last.</summary>
    Button? fadeSender;

    Board? board;

    /// <summary>Off while the camera travels, and while a tutorial has the spotlight. Each level begins with it on.</summary>
    public bool IsFadeEnable { get; set; } = true;

    public Match3GameScreen? Match3GameScreen => TarvoMatch3ExternalManager.Instance.Match3GameScreen;

    public static FadeManager FadeManager => FadeManager.Instance;

    static BackgroundFadeManager? Background => BackgroundFadeManager.InstanceIfExist;

    static FadeColorSettings Colors => TarvoVisualsLibrary.VisualsLibrary.TutorialFadeColorSettings;

    static BoostersSettingsManager Stock => BoostersSettingsManager.Instance;

    public void FadeIn(Button? sender)
    {
        if (!IsFadeEnable || board is null)
            return;

        Match3GameScreen?.SetSideButtonsActive(true);
        ApplyColors();
        FadeManager.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: true);
        Background?.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: true);
        FadeManager.SetObjectFadeImmune(sender?.Owner, isNeedGraphicRaycaster: true);
        CutHoles(board);
        Suspend(sender, Colors.FadeIn);
        FadeManager.FadeIn(isNeedCatchTouches: false);
        Background?.FadeIn();
    }

    public void FadeOut(Button? sender, Action? callback = null)
    {
        if (!IsFadeEnable)
            return;

        Match3GameScreen?.SetSideButtonsActive(false);
        ApplyColors();
        Suspend(sender, Colors.FadeOut);
        FadeManager.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: false, callback);
        Background?.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: false);
    }

    /// <summary>Puts an armed tool away, and ends its darkening at once.</summary>
    public void ForceRemoveFade()
    {
        if (!IsFadeEnable || Stock.SelectedInLvlBoosterType == InLevelBoosterType.None)
            return;

        Disarm();
        FadeManager.CompleteDynamic();
        Background?.CompleteDynamic();
    }

    /// <summary>The positions of a region's boundary cells in the interface's world.</summary>
    public List<PolygonPartInitialInfo> GetPatternPositions(List<Cell> cells)
    {
        var walk = new CellPolygonCreator(board!, Vector2Int.Up);
        walk.SetRegion(cells);
        return ModifyPositions(walk.SearchPolygonCells().Select(cell => new PolygonPartInitialInfo(new(cell.X, cell.Y), cell.Transform.Position)));
    }

    public static List<PolygonPartInitialInfo> ModifyPositions(IEnumerable<PolygonPartInitialInfo> parts) =>
        [.. parts.Select(part => part with { position = BoardSpace.ToInterface(part.position) })];

    protected override void OnEnabled()
    {
        Match3Manager.Instance.OnM3SceneLoaded += BeginLevel;
        Match3Manager.Instance.OnM3SceneUnloaded += EndLevel;
        Match3TutorialManager.TutorialRunRequested += ForceRemoveFade;
        GameManager.Instance.PreLevelEnded += GameManager_PreLevelEnded;
        GameManager.Instance.PostLevelEnded += GameManager_PostLevelEnded;
    }

    protected override void OnDisabled()
    {
        Match3Manager.InstanceIfExist?.OnM3SceneLoaded -= BeginLevel;
        Match3Manager.InstanceIfExist?.OnM3SceneUnloaded -= EndLevel;
        Match3TutorialManager.TutorialRunRequested -= ForceRemoveFade;
        GameManager.InstanceIfExist?.PreLevelEnded -= GameManager_PreLevelEnded;
        GameManager.InstanceIfExist?.PostLevelEnded -= GameManager_PostLevelEnded;
    }

    static void Disarm() => Stock.TrySelectInLvlBooster(InLevelBoosterType.None);

    static void ApplyColors()
    {
        FadeManager.UpdateFadeColorSettings(Colors);
        Background?.UpdateFadeColorSettings(Colors);
    }

    void CutHoles(Board cellsOf)
    {
        var definer = new RegionDefiner(cellsOf);
        definer.DefineRegions(isLevelPart: true, checkDiagonals: false);
        definer.SortRegions();
        foreach (var outline in definer.Regions.Select(GetPatternPositions))
        {
            FadeManager.CutHoleByPerimetr(outline, cellsOf.HalfCellSize());
            Background?.CutHole(outline, cellsOf.HalfCellSize());
        }
    }

    /// <summary>Disables the button for a time. The fade's callback would not do: it is lost when a tutorial clears the spotlight.</summary>
    void Suspend(Button? button, float seconds)
    {
        if (!button.IsAlive())
            return;

        button.IsInteractable = false;
        Scheduler.Instance.CallMethodWithDelay(this, () => button.IsInteractable = true, seconds, false);
    }

    void BeginLevel(Match3SceneManager scene)
    {
        IsFadeEnable = true;
        board = Match3Manager.Instance.Board!;
        board.LevelScrolled += ForceRemoveFade;
        board.LevelScrollStarted += Board_LevelScrollStarted;
        Stock.InLevelBoosterStateChanged += Stock_InLevelBoosterStateChanged;
    }

    /// <summary>Disarms the tool, which would otherwise stay armed in the next level.</summary>
    void EndLevel()
    {
        board = null;
        fadeSender = null;
        BoostersSettingsManager.InstanceIfExist?.InLevelBoosterStateChanged -= Stock_InLevelBoosterStateChanged;
        BoostersSettingsManager.InstanceIfExist?.TrySelectInLvlBooster(InLevelBoosterType.None);
    }

    void Stock_InLevelBoosterStateChanged(InLevelBoosterType tool)
    {
        if (tool == InLevelBoosterType.None)
        {
            FadeOut(fadeSender);
            return;
        }

        fadeSender = Match3GameScreen?.GetBoosterButtonProcessor(tool)?.Button;
        FadeIn(fadeSender);
    }

    void Board_LevelScrollStarted(bool isStarted)
    {
        if (isStarted)
            FadeOut(fadeSender);
        IsFadeEnable = !isStarted;
    }

    void GameManager_PreLevelEnded(bool isWon)
    {
        if (IsFadeEnable)
            Disarm();
    }

    void GameManager_PostLevelEnded(bool isWon, bool isInGameReason)
    {
        if (!isInGameReason)
            ForceRemoveFade();
    }
}
