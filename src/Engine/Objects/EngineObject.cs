namespace Engine;

/// <summary>Base of everything that can be destroyed: scene objects, components and assets. <see cref="Life"/> has the tests for that.</summary>
public abstract class EngineObject
{
    static int lastId;

    /// <summary>Unique in the process, and increasing in order of creation.</summary>
    public int Id { get; private set; } = Interlocked.Increment(ref lastId);

    /// <summary>To be destroyed at the end of the frame.</summary>
    internal bool isMarked;
    internal bool isDead;

    /// <summary>Its copy while a hierarchy is being copied.</summary>
    internal EngineObject? copy;

    public override int GetHashCode() => Id;

    /// <summary>A shallow clone with a new id.</summary>
    internal EngineObject CloneWithNewId()
    {
        var twin = (EngineObject)MemberwiseClone();
        twin.Id = Interlocked.Increment(ref lastId);
        return twin;
    }
}
