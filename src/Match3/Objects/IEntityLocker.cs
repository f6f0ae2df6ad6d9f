namespace Modules.Match3;

/// <summary>Marks what may hold an <see cref="EntityLock"/>.</summary>
public interface IEntityLocker;
