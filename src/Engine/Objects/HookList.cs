namespace Engine;

/// <summary>The components that override one hook, in order of creation.</summary>
sealed class HookList(string hook, Action<Component, float> call)
{
    readonly List<Component> components = [];

    internal void Add(Component component) => components.Add(component);

    /// <summary>Calls the hook on all enabled, started components. Those created during the pass are first called in the next.</summary>
    internal void Run(float value)
    {
        var count = components.Count;
        var hasDead = false;
        for (var i = 0; i < count; i++)
        {
            var component = components[i];
            if (component.isDead)
                hasDead = true;
            else if (component.isOn && component.isStarted)
                Call(component, value);
        }

        if (hasDead)
            components.RemoveAll(static component => component.isDead);
    }

    void Call(Component component, float value)
    {
        try
        {
            call(component, value);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{hook} of {component}");
        }
    }
}
