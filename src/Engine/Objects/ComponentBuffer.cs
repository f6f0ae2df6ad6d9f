namespace Engine;

/// <summary>Lends lists for walks over components, so that switching objects leaves nothing to collect.</summary>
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
