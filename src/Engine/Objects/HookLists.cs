using Engine.Animation;
using Engine.Drawing;

namespace Engine;

/// <summary>Who is called when, in the present game.</summary>
sealed class HookLists
{
    static readonly Static<HookLists> current = new(() => new HookLists());

    internal static HookLists Current => current.Value;

    internal readonly HookList frame = new("OnFrame", static (component, delta) => component.CallFrame(delta));
    internal readonly HookList fixedStep = new("OnFixedStep", static (component, delta) => component.CallFixedStep(delta));
    internal readonly HookList afterFrame = new("OnAfterFrame", static (component, delta) => component.CallAfterFrame(delta));
    internal readonly HookList debugPanel = new("OnDebugPanel", static (component, _) => component.CallDebugPanel());

    /// <summary>What the engine itself moves after all hooks, by stage.</summary>
    internal readonly HookList[] animated =
    [
        .. Enum.GetValues<AnimationStage>()
            .Select(_ => new HookList("Animation", static (component, delta) => ((IAnimated)component).Animate(delta))),
    ];

    readonly List<Component> waiting = [];

    /// <summary>Takes a component in when its created hook runs.</summary>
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
    /// Calls all that are on and override the hook, in the order of the hierarchy, started or not: news of the window can
    /// come before the first frame.
    /// </summary>
    internal static void Notify(Hook hook, Action<Component> call)
    {
        foreach (var component in Scenes.FindAll<Component>())
            if (component.isOn && component.hooks.HasFlag(hook))
                call(component);
    }

    /// <summary>Has the component started in the next frame.</summary>
    internal void Await(Component component) => waiting.Add(component);

    /// <summary>Starts what waits, also what the started hooks themselves bring up.</summary>
    internal void Start()
    {
        for (var i = 0; i < waiting.Count; i++)
            waiting[i].Start();
        waiting.Clear();
    }
}
