using System.Numerics;

namespace Modules.Match3;

/// <summary>Pushes the objects around a blast away for a moment, and shakes the camera.</summary>
static class BlastWave
{
    /// <param name="direction">The way that a rocket flies, which parts the objects beside its line; none for a round blast.</param>
    public static void Send(Board board, BlastWaveSettings wave, Cell center, Direction direction)
    {
        var origin = center.Transform.Position;
        foreach (var cell in board.Cells(isLevelPart: true))
        {
            if (!IsLoose(cell) || cell.Content?.VisualAffectComponent is not { } pushed)
                continue;

            var distance = Vector3.Distance(cell.Transform.Position, origin);
            if (distance <= wave.radius && PushOf(cell.X - center.X, cell.Y - center.Y, direction) is { } push)
                pushed.Do(wave, distance, push);
        }

        if (wave.shakeSettings is { } shake)
            Match3LevelsManager.Host.ShakeCamera(shake);
    }

    static bool IsLoose(Cell cell) => cell.IsActiveAndNotSpawner && !(cell.DenyContentToBeMoved && cell.DenyContentToBeFalling);

    /// <summary>The push for a cell at an offset from the centre; null for one that the wave passes by.</summary>
    static Vector3? PushOf(int dx, int dy, Direction direction) => direction switch
    {
        Direction.Left => dx <= 0 && dy != 0 ? Vector3.UnitY * Math.Sign(dy) : null,
        Direction.Right => dx >= 0 && dy != 0 ? Vector3.UnitY * Math.Sign(dy) : null,
        Direction.Up => dy >= 0 && dx != 0 ? Vector3.UnitX * Math.Sign(dx) : null,
        Direction.Down => dy <= 0 && dx != 0 ? Vector3.UnitX * Math.Sign(dx) : null,
        _ => dx == 0 && dy == 0 ? Vector3.Zero : Vector3.Normalize(new Vector3(dx, dy, 0)),
    };
}
