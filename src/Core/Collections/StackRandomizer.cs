using Engine;

namespace Modules.Collections;

/// <summary>Picks random numbers, avoiding the most recently picked ones. Not used by the game.</summary>
public sealed class StackRandomizer(int startValue, int count, int stackSize)
{
    readonly int stackSize = Math.Min(stackSize, count - 1);
    readonly int[] objects = [.. Enumerable.Range(startValue, count)];
    readonly Queue<int> stack = [];

    public StackRandomizer(int count, int stackSize) : this(0, count, stackSize) { }

    public int GetRandomIndex()
    {
        var candidates = objects.Where(value => !stack.Contains(value)).ToArray();
        var pick = candidates[Chance.Range(0, candidates.Length)];
        stack.Enqueue(pick);
        if (stack.Count > stackSize)
            stack.Dequeue();
        return pick;
    }
}
