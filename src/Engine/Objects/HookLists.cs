using Engine.Animation;
using Engine.Drawing;

namespace Engine;

/// <summary>The components of the running game, listed by the hooks that they override.</summary>
sealed class HookLists
{
    static readonly Static<HookLists> current = new(() => new HookLists());

    internal static HookLists Current => current.Value;

    internal readonly HookList frame = new("OnFrame", static (component, delta) => component.CallFrame(delta));
    internal readonly HookList fixedStep = new("OnFixedStep", static (component, delta) => component.CallFixedStep(delta));
    internal readonly HookList afterFrame = new("OnAfterFrame", static (component, delta) => component.CallAfterFrame(delta));
    internal readonly HookList debugPanel = new("OnDebugPanel", static (component, _) => component.CallDebugPanel());

    /// <summary>The components that the engine animates after all hooks, by stage.</summary>
    internal readonly HookList[] animated =
    [
        .. Enum.GetValues<AnimationStage>()
            .Select(_ => new HookList("Animation", static (component, delta) => ((IAnimated)component).Animate(delta))),
    ];

    readonly List<Component> waiting = [];

    /// <summary>Registers a component just before its created hook runs.</summary>
    internal void Add(Component component)
    {
        var hooks = component.hooks;
        if ((hooks & Hook.Frame) != 0)
            frame.Add(component);
        if ((hooks & Hook.FixedStep) != 0)
            fixedStep.Add(component);
        if ((hooks & Hook.AfterFrame) != 0)
            afterFrame.Add(component);
        if ((hooks & Hook.Visibility) != 0)
            Visibility.Add(component);
        if ((hooks & Hook.DebugPanel) != 0)
            debugPanel.Add(component);
        if (component is IAnimated moved)
            animated[(int)moved.Stage].Add(component);
    }

    /// <summary>
    /// Calls all enabled components that override the hook, in hierarchy order, whether started or not: window events can arrive
    /// before the first frame.
    /// </summary>
    internal static void Notify(Hook hook, Action<Component> call)
    {
        foreach (var component in Scenes.FindAll<Component>())
            if (component.isOn && component.hooks.HasFlag(hook))
                call(component);
    }

    /// <summary>Queues the component's started hook for the next frame.</summary>
    internal void QueueStart(Component component) => waiting.Add(component);

    /// <summary>Runs the queued started hooks, including those queued meanwhile.</summary>
    internal void Start()
    {
        for (var i = 0; i < waiting.Count; i++)
            waiting[i].Start();
        waiting.Clear();
    }
}
