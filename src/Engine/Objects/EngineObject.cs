namespace Engine;

/// <summary>What has a life of its own: scene objects, components and assets. See <see cref="Life"/> for its tests.</summary>
public abstract class EngineObject
{
    static int lastId;

    /// <summary>Unique while the process runs, and growing in the order of making.</summary>
    public int Id { get; private set; } = Interlocked.Increment(ref lastId);

    /// <summary>To be destroyed at the end of the frame.</summary>
    internal bool isMarked;
    internal bool isDead;

    /// <summary>Its copy while a hierarchy is being copied.</summary>
    internal EngineObject? copy;

    public override int GetHashCode() => Id;

    /// <summary>Another object with the same values in all fields.</summary>
    internal EngineObject CloneWithNewId()
    {
        var twin = (EngineObject)MemberwiseClone();
        twin.Id = Interlocked.Increment(ref lastId);
        return twin;
    }
}
