using Engine;
using Modules.Match3;

namespace Stage.Bot;

/// <summary>A hasty player who provokes faults: any possible move, swaps that lead nowhere, and moves while the board is busy.</summary>
sealed class RandomSkill(int seed) : Skill(seed)
{
    const float BlindSwapChance = 0.25f;
    const float TapsChance = 0.2f;
    const float HasteChance = 0.6f;
    const float LongestHaste = 0.8f;

    static readonly Vector2Int[] steps = [Vector2Int.Left, Vector2Int.Up, Vector2Int.Right, Vector2Int.Down];

    internal override BotMove ChooseMove(Board board)
    {
        var moves = FindPossibleMoves(board);
        if (moves.Count == 0 || random.NextSingle() < BlindSwapChance)
            return ChooseBlindSwap(board);

        // An earlier tap may have left a cell selected, which turns two taps into another swap than was meant.
        var move = BotMove.Of(moves[random.Next(moves.Count)]);
        return random.NextSingle() < TapsChance ? move with { IsByTaps = true, IsMatch = false } : move;
    }

    internal override float? ChooseHaste() => random.NextSingle() < HasteChance ? random.NextSingle() * LongestHaste : null;

    BotMove ChooseBlindSwap(Board board)
    {
        var cell = board.PartStartCellCoordinates + new Vector2Int(random.Next(board.PartWidth), random.Next(board.PartHeight));
        return new BotMove(cell, cell + steps[random.Next(steps.Length)]);
    }
}
