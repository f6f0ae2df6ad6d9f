namespace Quenlith;

/// <summary>One thing that a pack or a store item grants: gems, moves, lives, boosters.</summary>
public abstract class ProductEntity(int count) : Engine.Asset
{
    public int Count => count;

    /// <summary>The gems that it would grant now.</summary>
    public virtual int Gems => 0;

    /// <summary>Whether there is anything to grant now.</summary>
    public virtual bool IsAvailable => true;

    /// <summary>Seconds that the grant takes to be seen.</summary>
    public virtual float ApplyDuration => 0;

    /// <summary>False for a grant that changes the board, and so has to wait until the board is idle.</summary>
    public virtual bool IsBeforeTurnEndActionsAppliable => true;

    public abstract void Apply();

    /// <summary>Describes the grant in analytics events.</summary>
    public abstract string GetName();
}
