using Engine;

namespace Modules.Story;

/// <summary>A settings asset that lists content by name.</summary>
public class BaseContentCollection<T> : Asset where T : ContentDescriptor
{
    [Stored] T[] content = [];

    public T[] Content
    {
        get => content;
        init => content = value;
    }

    /// <summary>The first entry of that name, or null.</summary>
    public T? GetContentDescriptor(string? name) => Array.Find(content, entry => entry.name == name);
}
