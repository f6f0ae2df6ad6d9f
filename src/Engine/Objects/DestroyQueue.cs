namespace Engine;

/// <summary>Carries out the destructions requested during the frame.</summary>
static class DestroyQueue
{
    static readonly Static<List<EngineObject>> marked = new(() => []);

    internal static void Add(EngineObject target) => marked.Value.Add(target);

    /// <summary>Destroys all marked objects, including those that their hooks mark meanwhile.</summary>
    internal static void Flush()
    {
        var targets = marked.Value;
        for (var i = 0; i < targets.Count; i++)
            End(targets[i]);
        targets.Clear();
    }

    static void End(EngineObject target)
    {
        if (target.isDead)
            return;

        if (target is SceneObject sceneObject)
            sceneObject.End();
        else if (target is Component component)
            component.Owner.End(component);
        else
            target.isDead = true;
    }
}
