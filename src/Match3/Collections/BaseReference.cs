namespace Modules.Match3;

/// <summary>One reference that several closures and routines share and any of them may replace. Not used by the game.</summary>
public class BaseReference<T>(T obj)
{
    public T BaseObject { get; set; } = obj;
}
