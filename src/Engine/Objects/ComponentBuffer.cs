namespace Engine;

/// <summary>A pool of component lists, so that activating and deactivating objects allocates nothing.</summary>
static class ComponentBuffer
{
    static readonly Static<Stack<List<Component>>> free = new(() => new Stack<List<Component>>());

    internal static List<Component> Take() => free.Value.TryPop(out var list) ? list : [];

    internal static void Return(List<Component> list)
    {
        list.Clear();
        free.Value.Push(list);
    }
}
