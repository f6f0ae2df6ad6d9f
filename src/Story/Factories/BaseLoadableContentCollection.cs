using Engine;

namespace Modules.Story;

/// <summary>Content that is looked up by name, such as the pictures of sprite objects.</summary>
public abstract class BaseLoadableContentCollection : Asset
{
    [Stored] List<string> elements = [];

    public virtual List<string> Elements => elements;

    public abstract EngineObject? GetObjectByName(string name);

    public T? GetElementByName<T>(string name) where T : class => GetObjectByName(name) as T;
}
