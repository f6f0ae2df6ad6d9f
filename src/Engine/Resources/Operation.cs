namespace Engine;

/// <summary>Something asked for now and done in a later frame.</summary>
public abstract class Operation
{
    internal int requestedIn;

    public bool IsDone { get; private set; }

    /// <summary>Called once when it is done, or at once if it is already.</summary>
    public event Action WhenDone
    {
        add
        {
            if (IsDone)
                value();
            else
                whenDone += value;
        }
        remove => whenDone -= value;
    }

    Action? whenDone;

    /// <summary>Opens a scene, of which there is at most one a frame.</summary>
    internal virtual bool OpensScene => false;

    /// <summary>Its work in the background is over.</summary>
    internal virtual bool IsReady => true;

    /// <summary>Waits for the work in the background.</summary>
    internal virtual void Wait() { }

    internal void Finish()
    {
        Carry();
        IsDone = true;
        Listeners.Call(whenDone, this, static listener => listener());
    }

    /// <summary>Does the part that belongs to the main thread.</summary>
    private protected abstract void Carry();
}
