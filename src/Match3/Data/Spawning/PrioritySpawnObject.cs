namespace Modules.Match3.Data;

/// <summary>A request that spawners serve before any weighted pick; the callback gets the spawned object.</summary>
public sealed record PrioritySpawnObject(BoardObjectData Data, Action<BoardObject>? SpawnCallback);
