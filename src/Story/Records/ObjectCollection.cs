using System.Collections;

namespace Modules.Story;

/// <summary>A live, read-only view of several lists as one sequence.</summary>
public sealed class ObjectCollection<T>(params IReadOnlyList<T>[] objectDataListArray) : IEnumerable<T>
{
    public IEnumerator<T> GetEnumerator() => objectDataListArray.SelectMany(static list => list).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>The first element that matches, or the default of its type.</summary>
    public T? Find(Func<T, bool> predicate) => this.FirstOrDefault(predicate);
}
