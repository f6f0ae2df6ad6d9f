using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;
using Modules.SceneObjects;

namespace Quenlith.Match3;

/// <summary>The homing rocket as it lies on the board, and the template of its flight.</summary>
static class HomingRocketLook
{
    const string SkeletonPath = "Skeletons/homingRocket";
    const float CargoScale = 0.8f;

    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.RocketBooster, OnBoard);
        Resources.Register(BoosterObject.PathOf(ObjectType.RocketBooster), InFlight);
    }

    static VisualSettings OnBoard()
    {
        var sprites = Looks.ByColor(color => "Boosters/rocketHoming" + (color == ObjectColor.DarkBlue ? "Navy" : color.ToString()));
        sprites[ObjectColor.None] = sprites[ObjectColor.Blue];
        return AnimatedBoosterLook.Of(SkeletonPath, sprites);
    }

    static SceneObject InFlight()
    {
        var root = new SceneObject("HomingRocket");
        var rocket = root.Add<TargetRocketObject>();
        rocket.skeletonAnimation = root.AddChild("Skeleton").Add<SkeletonAnimator>();
        rocket.skeletonAnimation.Data = Resources.Load<SkeletonData>(SkeletonPath);

        // All kinds share one skeleton; the cargo sprite tells them apart.
        rocket.targetBoosterObjectAnimationList =
            [.. Enum.GetValues<TargetObjectType>().Select(kind => new ObjectTypeSkeletonDataAssetPair(kind, rocket.skeletonAnimation.Data))];
        rocket.flyAnimationName = "fly";
        rocket.cargo = root.AddChild("Cargo").Add<SpriteRenderer>();
        rocket.cargo.Transform.LocalScale = new Vector3(CargoScale);
        rocket.cargo.Transform.LocalPosition = new Vector3(0, -80, 0);
        root.SetSortingLayerRecursively(SortingLayers.IdOf(TarvoSortingLayerNames.BoardMaskUpper), ScreenOrder.FlyingRocket);
        rocket.cargo.SortingOrder = ScreenOrder.RocketCargo;

        rocket.minRadius = 130;
        rocket.maxRadius = 190;
        rocket.zoneInfos =
        [
            new() { zoneType = ZoneType.BackLeft, isLeftTurnSide = true, startMoveDistance = 50 },
            new() { zoneType = ZoneType.BackRight, startMoveDistance = 50 },
            new() { zoneType = ZoneType.CloseLeft, isLeftTurnSide = true, startMoveDistance = 120 },
            new() { zoneType = ZoneType.CloseRight, startMoveDistance = 120 },
            new() { zoneType = ZoneType.FarLeft, canRandomTurnSide = true, startMoveDistance = 30 },
            new() { zoneType = ZoneType.FarRight, canRandomTurnSide = true, startMoveDistance = 30 },
        ];
        return root;
    }
}
