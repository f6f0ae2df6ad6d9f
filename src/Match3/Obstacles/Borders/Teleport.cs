using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;
using Modules.TextRendering;

namespace Modules.Match3;

/// <summary>
/// One end of a pair that joins two distant cells: objects sink into the entry and come out of the exit. It stands in the middle of
/// its cell with its up axis towards its edge.
/// </summary>
public sealed class Teleport : BorderObject
{
    public const float TeleportSpriteMainY = 62;
    public const float TeleportSpriteMainZ = -20;

    /// <summary>Draws the portal over the layers of what passes through it.</summary>
    public const int SortingOrder = 100;

    const float PassPointZ = 2;

    /// <summary>The clip rectangle on this side of the edge, with a margin for art that overhangs a cell.</summary>
    static readonly Rect nearSide = new(new Vector2(-2 * Cell.Size), new Vector2(2 * Cell.Size, Cell.Size / 2));

    public SpriteRenderer teleportSprite = null!;
    public Transform teleportPointTransform = null!;

    SceneObject? idleEffect;

    /// <summary>The other end; null until the board has paired them.</summary>
    public Teleport? PairTeleport { get; set; }

    public TeleportType TeleportType { get; set; }

    /// <summary>The number that both ends of a pair have in the level.</summary>
    public new int Id { get; set; }

    /// <summary>A label that a template may attach, such as the pair's number. The teleport itself never writes to it.</summary>
    [field: Stored]
    public TextLabel? Text { get; set; }

    /// <summary>The copies that are sinking into this entry.</summary>
    public List<BoardObject> TeleportableObjects { get; } = [];

    /// <summary>Where a passing object is heading. What is parented to it is cut off at the teleport's edge.</summary>
    public Transform TeleportPointTransform => teleportPointTransform;

    public static Teleport? Create(Cell cell, Transform parent, TeleportObjectData data) =>
        Create(cell, data.Direction, parent, data.TeleportType, data.ID);

    public static Teleport? Create(Cell cell, Direction direction, Transform parent, TeleportType type, int id)
    {
        if (EdgeFor<Teleport>(cell, direction) is not { } edge)
            return null;

        var rotation = Rotations.About(AngleTowards(direction));
        var teleport = edge.CreateBorderObject<Teleport>(TemplateKind.Teleport, parent, cell.Transform.Position, rotation);
        teleport.DependentCell = cell;
        teleport.TeleportType = type;
        teleport.Direction = direction;
        teleport.Id = id;
        teleport.PlaceParts();
        teleport.Init();
        return teleport;
    }

    /// <summary>Shows the picture and the idle effect of its kind of end.</summary>
    public void Init()
    {
        teleportSprite.Sprite = Library.Blueprints?[TeleportType]?.Visual.GetFirstSprite();
        idleEffect.Destroy();
        idleEffect = CreateEffect(TeleportType == TeleportType.In ? FxType.PortalInShineIdle : FxType.PortalOutShineIdle);
        if (Direction is Direction.Left or Direction.Right)
            idleEffect?.Find<ParticleRotator>()?.Rotation = -AngleTowards(Direction);
    }

    public void PlayPortalShineEffect() => CreateEffect(FxType.PortalShineTransfer);

    protected override void OnDisabled()
    {
        idleEffect.Destroy();
        idleEffect = null;
    }

    void PlaceParts()
    {
        teleportSprite.Transform.LocalAngle = 180;
        teleportSprite.Transform.LocalPosition = new Vector3(0, TeleportSpriteMainY, TeleportSpriteMainZ);
        teleportPointTransform.LocalPosition = new Vector3(0, TeleportType == TeleportType.In ? Cell.Size : 0, PassPointZ);

        var clip = teleportPointTransform.Owner.GetOrAdd<ClipRectangle>();
        clip.frame = Transform;
        clip.area = nearSide;
    }

    SceneObject? CreateEffect(FxType kind) => Visuals.Library[kind, teleportSprite.Transform, teleportSprite.Transform.Position];
}
