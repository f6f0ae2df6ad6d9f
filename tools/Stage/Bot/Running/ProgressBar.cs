namespace Stage.Bot;

/// <summary>One line on the terminal that shows how many plays are done.</summary>
sealed class ProgressBar(int total, bool isShown)
{
    const int Width = 40;
    const string EraseLine = "\r\e[K";

    internal void Show(int done)
    {
        if (isShown)
            Console.Error.Write($"[{new string('#', Width * done / total),-Width}] {done}/{total}");
    }

    /// <summary>Erases the line before other output is printed.</summary>
    internal void Clear()
    {
        if (isShown)
            Console.Error.Write(EraseLine);
    }
}
