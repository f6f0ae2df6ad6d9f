using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>A rocket in flight along a row or column: a sprite that points up in its picture, and a trail behind it.</summary>
public class BaseRocketObject : BoosterObject
{
    /// <summary>How far the sprite is ahead of the object.</summary>
    public const float TowardsShift = 50;

    /// <summary>How far the sprite is beside the line of flight.</summary>
    public const float AthwartShift = 2;

    const float TrailDepth = -10;

    /// <summary>Whether the sprite turns into the direction of the flight.</summary>
    public bool isRotatable = true;

    FxHandler? particleController;

    public SceneObject? BoosterSpriteObject { get; private set; }

    /// <param name="settings">The start cell, the direction, the colour and the board's scale.</param>
    public override BoosterObject Init(params object?[] settings)
    {
        if (settings is not [Cell cell, Direction direction, ObjectColor color, Vector3 scale])
            throw new ArgumentException("A rocket needs its cell, direction, colour and scale.");

        var trail = Visuals.Library[FxType.RocketTrail, Transform, cell.Transform.Position + TrailDepth * Vector3.UnitZ] ?? Owner.AddChild("Trail");
        trail.Transform.LocalScale = scale;
        particleController = trail.Find<FxHandler>();
        BoosterSpriteObject = AddSprite(trail, direction, color);
        return this;
    }

    /// <param name="callback">Runs on arrival.</param>
    /// <param name="settings">The world position to fly to, and the seconds for it.</param>
    public override void Run(Action? callback, params object?[] settings)
    {
        if (settings is not [Vector3 end, float seconds])
            throw new ArgumentException("A rocket's move needs its end and its duration.");

        var move = Transform.MoveTo(end, seconds);
        Match3TweenManager.AddTween(callback is null ? move : move.WhenDone(callback), Owner.Scene);
    }

    /// <param name="settings">True removes the trail at once; otherwise it is left behind to fade.</param>
    public override void Destroy(params object?[] settings)
    {
        BoosterSpriteObject.Destroy();
        Tween.KillByTarget(Transform);
        if (settings is not [true] && particleController.IsAlive())
        {
            particleController.Transform.SetParent(null, keepWorldPlacement: true);
            particleController.StopFx(isCleanup: false);
        }
        base.Destroy();
    }

    protected virtual Sprite? GetRocketPartSprite(Direction direction, ObjectColor objectColor) => null;

    static (Vector2 Position, float Angle) PlacementOf(Direction direction) => direction switch
    {
        Direction.Left => (new Vector2(-TowardsShift, AthwartShift), 90),
        Direction.Up => (new Vector2(-AthwartShift, TowardsShift), 0),
        Direction.Right => (new Vector2(TowardsShift, AthwartShift), 270),
        Direction.Down => (new Vector2(-AthwartShift, -TowardsShift), 180),
        _ => (Vector2.Zero, 0),
    };

    SceneObject AddSprite(SceneObject trail, Direction direction, ObjectColor color)
    {
        var (position, angle) = PlacementOf(direction);
        var sprite = trail.AddChild("SpriteParent").Add<SpriteRenderer>();
        sprite.Sprite = GetRocketPartSprite(direction, color);
        sprite.Transform.LocalPosition = new Vector3(position, 0);
        sprite.Transform.LocalAngle = isRotatable ? angle : 0;
        new TarvoRocketPartsVisualCorrector().EditSpriteSortingSettings(sprite);
        return sprite.Owner;
    }

    /// <summary>The half that flies left or down, and the one that flies right or up.</summary>
    public readonly record struct RocketPartSprites(Sprite? backSprite, Sprite? frontSprite);
}
