namespace Modules.Collections;

/// <summary>Fills arrays, grids and collections with a value, a factory's results, or a function of the index. Not used by the game.</summary>
public static class FillExtension
{
    public static T[] FillWith<T>(this T[] array, T with) => array.FillWith(_ => with);

    public static T[] FillWith<T>(this T[] array, Func<T> with) => array.FillWith(_ => with());

    public static T[] FillWith<T>(this T[] array, Func<int, T> with)
    {
        for (var i = 0; i < array.Length; i++)
            array[i] = with(i);
        return array;
    }

    public static T[,] FillWith<T>(this T[,] grid, T with) => grid.FillWith((_, _) => with);

    public static T[,] FillWith<T>(this T[,] grid, Func<T> with) => grid.FillWith((_, _) => with());

    /// <summary>Fills column by column: the first index runs faster.</summary>
    public static T[,] FillWith<T>(this T[,] grid, Func<int, int, T> with)
    {
        for (var second = 0; second < grid.GetLength(1); second++)
            for (var first = 0; first < grid.GetLength(0); first++)
                grid[first, second] = with(first, second);
        return grid;
    }

    public static ICollection<T> InitWith<T>(this ICollection<T> list, T with, int count) => list.InitWith(_ => with, count);

    public static ICollection<T> InitWith<T>(this ICollection<T> list, Func<T> with, int count) => list.InitWith(_ => with(), count);

    /// <summary>Clears the collection, then adds the elements.</summary>
    public static ICollection<T> InitWith<T>(this ICollection<T> list, Func<int, T> with, int count)
    {
        list.Clear();
        for (var i = 0; i < count; i++)
            list.Add(with(i));
        return list;
    }
}
