using System.Numerics;

namespace Engine.Tests.Orchard;

/// <summary>Drops apples, faster and faster.</summary>
sealed class Tree : Component
{
    Apple apple = null!;

    protected override void OnCreated() => apple = Resources.Load<Apple>("Apple")!;

    protected override void OnStarted() => StartRoutine(Drop());

    IEnumerator<Wait> Drop()
    {
        for (var pause = 0.8f; ; pause *= 0.95f)
        {
            apple.Instantiate(position: Transform.Position + new Vector3(Chance.Range(-400f, 400f), 0, 0));
            yield return Wait.For(pause);
        }
    }
}
