using Engine;

namespace Modules.Async;

/// <summary>Hosts the waits of <see cref="AsyncOperationExtension"/>.</summary>
public sealed class AsyncOperationBehaviour : Component;
