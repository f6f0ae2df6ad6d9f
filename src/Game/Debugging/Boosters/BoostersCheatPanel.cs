using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;
using Modules.Match3;
using Modules.Match3.Blueprints;
using Modules.SceneObjects;
using Modules.Singletons;

namespace Quenlith;

/// <summary>A developer's brush: while it is shown, the finger paints the chosen booster or piece onto the running board.</summary>
public sealed class BoostersCheatPanel : SingletonComponent<BoostersCheatPanel>
{
    public const string TemplatePath = "UI/BoostersCheatPanel";

    const float Depth = -50;

    /// <summary>What the icons show, in their order.</summary>
    internal static readonly ObjectType[] iconTypes =
    [
        ObjectType.Object, ObjectType.RocketBooster, ObjectType.HorizontalCracker, ObjectType.VerticalCracker, ObjectType.Bomb, ObjectType.ColorBall,
    ];

    public ToggleGroup colorsGroup = null!;
    public ToggleGroup boostersGroup = null!;
    public List<Image> boostersIcons = [];

    ObjectType? selectedObjectType;
    ObjectColor? selectedObjectColor;

    /// <summary>Creates the panel under a canvas.</summary>
    public static BoostersCheatPanel Load(Transform parent)
    {
        var panel = Resources.Load<BoostersCheatPanel>(TemplatePath)!.Instantiate(parent);
        panel.Transform.SetLocalPositionZ(Depth);
        return panel;
    }

    public void Show() => Owner.SetActive(true);

    public void Hide() => Owner.SetActive(false);

    public void ColorChanged(Toggle toggle)
    {
        var color = toggle.Get<CheatPanelToggleColor>().ObjectColor;
        selectedObjectColor = color;
        foreach (var (icon, type) in boostersIcons.Zip(iconTypes))
            icon.Sprite = Library.Blueprints?[type]?.Visual.GetSprite(color, 1) ?? Library.TargetIconFor(type, color);
    }

    public void BoosterChanged(Toggle toggle) => selectedObjectType = toggle.Get<CheatPanelToggleBooster>().ObjectType;

    protected override void OnStarted()
    {
        ListenAndChooseFirst(colorsGroup, ColorChanged);
        ListenAndChooseFirst(boostersGroup, BoosterChanged);
        Owner.FindInChildren<Button>(withInactive: true)?.Clicked += Hide;
    }

    protected override void OnFrame(float deltaTime)
    {
        if (!Finger.IsDown || selectedObjectType is not { } type || selectedObjectColor is null && type != ObjectType.ColorBall)
            return;

        if (Match3Manager.InstanceIfExist?.Board is { Width: > 0 } board && CellUnderFinger(board) is { IsActive: true } cell)
            Paint(board, cell, type);
    }

    static void ListenAndChooseFirst(ToggleGroup group, Action<Toggle> chosen)
    {
        group.SwitchAllOff();
        var toggles = group.Owner.FindAllInChildren<Toggle>();
        foreach (var toggle in toggles)
            toggle.Changed += isOn =>
            {
                if (isOn)
                    chosen(toggle);
            };
        toggles.FirstOrDefault()?.IsOn = true;
    }

    static Cell? CellUnderFinger(Board board)
    {
        var coords = board.LocalPositionToCoords(Match3Camera.ScreenToLocalPosition(new Vector3(Finger.Point, 0), board.Transform));
        return board.IsCellInLevelPart(coords.x, coords.y) ? board.GetCell(coords.x, coords.y) : null;
    }

    void Paint(Board board, Cell cell, ObjectType type)
    {
        if (cell.Content is null)
            board.ObjectsPool.SpawnOn(cell, type, selectedObjectColor, hp: 0, appearAnimation: true);
        else if (!cell.Content.IsBigObject)
            BoostersManager.ForcedReplaceWithBooster(cell, type, type == ObjectType.ColorBall ? ObjectColor.Yellow : selectedObjectColor);
    }
}
