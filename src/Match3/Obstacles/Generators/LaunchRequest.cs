using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>The items that a generator has been granted and has not placed yet. The last one drawn comes out first.</summary>
public sealed class LaunchRequest(IEnumerable<BoardObjectData> items) : IEntityLocker
{
    readonly Stack<BoardObjectData> stack = new(items);

    public int Count => stack.Count;

    public bool IsAvailable => stack.Count > 0;

    public BoardObjectData PopTop() => stack.Pop();

    public void Withdraw() => stack.Clear();
}
