using System.Numerics;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Match3;
using Modules.Match3.Blueprints;

namespace Quenlith.Match3;

/// <summary>Runs the sweeps of light over the board, one at a time, by writing the global values that its materials read.</summary>
public class ShineManager : BoardManager
{
    const string Location = "_ShineLocation";
    const string ShineRect = "_ShineRect";
    const string IsBoardShine = "_IsBoardShine";
    const string ShineWidth = "_ShineWidth";
    const string ShinePower = "_ShinePower";
    const string ShineIncline = "_ShineIncline";

    /// <summary>Without it, the rectangle of an object sweep would also light the same region of every other atlas.</summary>
    const string ShinePictureId = "_ShinePictureId";

    /// <summary>From the centres of the outer cells to the edge of a board sweep.</summary>
    const float BoardMargin = 64;

    readonly List<Info> shines = [];
    Tween? shineSequence;

    enum ShineState
    {
        InProgress = 0,
        Delay = 1,
    }

    /// <summary>The band's progress from 0 to 1; at 0 there is no band.</summary>
    public static float ShineLocation
    {
        get => Material.Globals.GetFloat(Location);
        private set => Material.Globals.Set(Location, value);
    }

    protected override void OnEnabled()
    {
        ShineLocation = 0;
        shines.Clear();
        foreach (var settings in ShineVisualSettings.Instance.GetShinesSettings())
            shines.Add(new Info(settings));
    }

    protected override void OnFrame(float deltaTime)
    {
        Info? longestDue = null;
        foreach (var shine in shines)
        {
            if (shine.state == ShineState.Delay)
                shine.delayTimer -= deltaTime;
            if (shine.delayTimer < (longestDue?.delayTimer ?? 0))
                longestDue = shine;
        }

        if (shineSequence is null && longestDue is not null && board.Width > 0)
            Sweep(longestDue);
    }

    protected override void OnDestroyed()
    {
        shineSequence?.Kill();
        shineSequence = null;
        ShineLocation = 0;
        base.OnDestroyed();
    }

    void Sweep(Info shine)
    {
        shine.state = ShineState.InProgress;
        shine.delayTimer = shine.settings.delayTime;
        ShapeBand(shine.settings);
        shineSequence = Tween.Run(shine.settings.time, static location => ShineLocation = location).WhenDone(() =>
        {
            shineSequence = null;
            ShineLocation = 0;
            shine.state = ShineState.Delay;
        });
        Match3TweenManager.AddTween(shineSequence, Owner.Scene);
    }

    void ShapeBand(ShineSettings settings)
    {
        var isOnBoard = settings.shineType == ShineType.Board;
        var sprite = Library.Blueprints?[settings.objectType]?.Visual.GetSprite(ObjectColor.None, 1);
        var globals = Material.Globals;
        globals.Set(IsBoardShine, isOnBoard ? 1 : 0);
        globals.Set(ShineRect, isOnBoard ? BoardOnScreen() : RectangleOf(sprite));
        globals.Set(ShinePictureId, sprite?.Texture.Id ?? 0);
        globals.Set(ShineWidth, settings.width);
        globals.Set(ShinePower, settings.strength);
        globals.Set(ShineIncline, settings.incline);
    }

    Vector4 BoardOnScreen()
    {
        var edges = board.GetBoardEdges(isInactiveCellIncluding: true);
        var min = Match3Camera.WorldToScreenPoint(new Vector3(edges.minX, edges.minY, 0));
        var max = Match3Camera.WorldToScreenPoint(new Vector3(edges.maxX, edges.maxY, 0));
        return new Vector4(min.X - BoardMargin, min.Y - BoardMargin, max.X + BoardMargin, max.Y + BoardMargin);
    }

    static Vector4 RectangleOf(Sprite? sprite) =>
        sprite is { Texels: var texels } ? new Vector4(texels.Min, texels.Max.X, texels.Max.Y) : new Vector4(0, 0, 1, 1);

    /// <summary>Where one sweep stands in its cycle.</summary>
    sealed class Info(ShineSettings settings)
    {
        internal readonly ShineSettings settings = settings;
        internal ShineState state = ShineState.Delay;
        internal float delayTimer = settings.delayTime;
    }
}
