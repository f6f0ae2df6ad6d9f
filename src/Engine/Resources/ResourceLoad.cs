namespace Engine;

/// <summary>An asynchronous resource load.</summary>
public sealed class ResourceLoad<T>(string path) : Operation where T : class
{
    readonly Task preparation = Task.Run(() => Resources.Prepare(path));

    /// <summary>The asset, once loaded; null if there is none of that name and type.</summary>
    public T? Asset { get; private set; }

    internal override bool IsReady => preparation.IsCompleted;

    internal override void Wait() => ((IAsyncResult)preparation).AsyncWaitHandle.WaitOne();

    private protected override void Complete() => Asset = Resources.Load<T>(path);

    public override string ToString() => $"Loading resource '{path}'";
}
