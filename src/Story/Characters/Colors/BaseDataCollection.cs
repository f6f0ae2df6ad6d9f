using Engine;

namespace Modules.Story;

/// <summary>A list of colour presets.</summary>
public class BaseDataCollection<T>
{
    [Stored] List<T> colors = [];

    public List<T> Colors => colors;
}
