using System.Numerics;
using Engine;
using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>A line rocket: two projectiles that leave a cell in opposite directions and deal one damage. It holds their locks.</summary>
/// <param name="kind">The kind of object whose projectiles fly.</param>
/// <param name="first">The way of the projectile that is launched first.</param>
public abstract class RocketBooster(ObjectType kind, Direction first) : BoardObjectLogic, IEntityLocker
{
    BoosterObject? crackerObjectTemplate;

    public IEntityLocker CellLocker => this;

    /// <summary>Whether the row or column through (x, y) has an active cell in the current level part.</summary>
    public static bool IsLineAvailable(Board board, Direction direction, int x, int y) => board.Cells(isLevelPart: true).Any(cell =>
        cell.IsActive && (direction == Direction.Vertical && cell.X == x || direction == Direction.Horizontal && cell.Y == y));

    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        var content = board[x, y].Content;
        crackerObjectTemplate = Library.Blueprints?[kind]?[content?.Health ?? 0].ExternalBoosterObject;
        base.Execute(board, x, y, damageInfo, isCarpetNeeded);

        var source = ReusableDamage(damageInfo)?.Clone() ?? DamageInfo.From(content);
        source.direction = first | first.Opposite();
        source.isCrackerExecutable = true;
        if (!IsLineAvailable(board, source.direction, x, y))
            return;

        foreach (var direction in (ReadOnlySpan<Direction>)[first, first.Opposite()])
            new BaseRocket(direction).DestroyLinePart(board, source, x, y, isCarpetNeeded, DestroyObstacle, CreateCrackerPart, CellLocker);
    }

    void DestroyObstacle(Board board, Cell cell, float delayToDestroy, DamageInfo damageSource, bool isCarpetNeeded, Action? destroyCallback) =>
        DestroyBoardObject(board, cell, delayToDestroy, damageSource, isCarpetNeeded);

    /// <summary>Without a template the projectile is invisible, and the whole line is done in one frame.</summary>
    BoosterObject CreateCrackerPart(Cell cell, ObjectColor color, Direction direction, Vector3 localScale)
    {
        var part = crackerObjectTemplate?.Instantiate(null, cell.Transform.Position) ?? new SceneObject("LinearBooster").Add<BoosterObject>();
        part.Init(cell, direction, color, localScale);
        return part;
    }
}
