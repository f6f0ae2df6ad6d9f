namespace Engine;

/// <summary>The queue of asynchronous operations, which finish in the order of their requests.</summary>
static class Operations
{
    static readonly Static<Queue<Operation>> queue = new(() => new Queue<Operation>());

    internal static T Add<T>(T operation) where T : Operation
    {
        operation.requestedIn = Time.Frame;
        queue.Value.Enqueue(operation);
        return operation;
    }

    /// <summary>Finishes the operations of earlier frames, stopping at one that isn't ready or would activate a second scene.</summary>
    internal static void Finish(bool waits)
    {
        var hasOpened = false;
        while (queue.Value.TryPeek(out var next) && next.requestedIn < Time.Frame && !(next.OpensScene && hasOpened))
        {
            next.Prepare();
            if (!next.IsReady && !waits)
                return;

            next.Wait();
            queue.Value.Dequeue();
            hasOpened |= next.OpensScene;
            next.Finish();
        }
    }
}
