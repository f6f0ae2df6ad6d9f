/*
 * Writes pool calls with the owner's name into one static list, which shows their order across
 * objects and must be cleared between tests.
 */
using Engine;
using Modules.Pools;

namespace Core.Tests.Pools;

/// <summary>Notes what it hears from its pool.</summary>
public class PooledWitness : Component, IPoolCallback
{
    public static readonly List<string> notes = [];

    void Note(string call) => notes.Add($"{Owner.Name}.{call}");

    public void OnCreateFromPool() => Note("create");
    public void OnReturnToPool() => Note("return");
    public void OnPop() => Note("pop");
    public void OnPush() => Note("push");
}
