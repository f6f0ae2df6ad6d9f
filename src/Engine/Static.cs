namespace Engine;

/// <summary>
/// A static value that <see cref="StaticState.Reset"/> sets back to what it was at first. All static state of a game
/// lives in these, so that one process can start the game twice. The initial value must not read another static.
/// </summary>
public sealed class Static<T>
{
    public T Value;

    public Static(Func<T> initial)
    {
        Value = initial();
        StaticState.Add(() => Value = initial());
    }
}
