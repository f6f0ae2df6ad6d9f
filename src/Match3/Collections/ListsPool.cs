using Modules.Logging;

namespace Modules.Match3;

/// <summary>A pool of reusable lists; every <see cref="Pop"/> needs its <see cref="Push"/>. It doubles when it is empty.</summary>
public class ListsPool<T>
{
    readonly Stack<List<T>> pool = [];
    readonly int capacityPerList;
    readonly Action<List<T>>? resetCallback;
    int capacity;

    /// <summary>The callback runs on every list that is handed out.</summary>
    public ListsPool(int capacity, int capacityPerList, Action<List<T>>? resetCallback = null)
    {
        this.capacity = capacity;
        this.capacityPerList = capacityPerList;
        this.resetCallback = resetCallback;
        Fill();
    }

    public int Size => pool.Count;

    public List<T> Pop()
    {
        if (pool.Count == 0)
        {
            CustomDebug.LogWarning($"Lists pool is empty. Capacity will be doubled from {capacity} to {capacity * 2}.");
            Fill();
            capacity *= 2;
        }

        var list = pool.Pop();
        resetCallback?.Invoke(list);
        return list;
    }

    public void Push(List<T> list)
    {
        list.Clear();
        pool.Push(list);
    }

    void Fill()
    {
        for (var i = 0; i < capacity; i++)
            pool.Push(new List<T>(capacityPerList));
    }
}
