namespace Engine;

/// <summary>
/// A static value that <see cref="StaticState.Reset"/> restores to its initial value. All static game state lives in these, so that
/// one process can start the game twice. The initializer must not read another static.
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
