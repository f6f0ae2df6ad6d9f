namespace Engine.Tests;

/// <summary>Reports each of its hooks with the name of its object.</summary>
public class Witness : Component
{
    public static Action<string>? Note;

    /// <summary>Done inside the hook of that name, after the report.</summary>
    public Dictionary<string, Action<Witness>> actions = [];

    public string label = "";

    protected override void OnCreated() => Report("created");

    protected override void OnEnabled() => Report("enabled");

    protected override void OnStarted() => Report("started");

    protected override void OnFrame(float deltaTime) => Report("frame");

    protected override void OnDisabled() => Report("disabled");

    protected override void OnDestroyed() => Report("destroyed");

    void Report(string hook)
    {
        Note?.Invoke($"{(label.Length > 0 ? label : Owner.Name)}.{hook}");
        if (actions.TryGetValue(hook, out var action))
            action(this);
    }
}
