using Desktop;
using Engine.Drawing;

namespace Stage.Reading;

/// <summary>Collects one picture of each state of a story on numbered contact sheets, with a text file that names them.</summary>
sealed class StateSheets(OffscreenRenderer renderer, string folder, string story)
{
    const int Columns = 8;
    const int Rows = 3;
    const int Reduction = 4;

    readonly List<Picture> pictures = [];
    readonly List<string> index = [];
    readonly HashSet<string> captured = [];
    int sheetNumber = 1;

    internal bool Lacks(string state) => !captured.Contains(state);

    internal void Capture(string state)
    {
        captured.Add(state);
        index.Add($"sheet {sheetNumber} row {pictures.Count / Columns + 1} column {pictures.Count % Columns + 1}: {state}");
        pictures.Add(renderer.CaptureWindow(Screen.Width / Reduction, Screen.Height / Reduction));
        if (pictures.Count == Columns * Rows)
            Flush();
    }

    /// <summary>Saves the current, partly filled sheet.</summary>
    internal void Flush()
    {
        if (pictures.Count == 0)
            return;

        Directory.CreateDirectory(folder);
        ContactSheet.Of(pictures, Columns, reduction: 1).Save(Path.Combine(folder, $"{story}-{sheetNumber++:00}.png"));
        File.WriteAllLines(Path.Combine(folder, $"{story}.txt"), index);
        pictures.Clear();
    }
}
