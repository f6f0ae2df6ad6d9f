namespace Engine;

/// <summary>Ends what was destroyed during the frame.</summary>
static class DestroyQueue
{
    static readonly Static<List<EngineObject>> marked = new(() => []);

    internal static void Add(EngineObject thing) => marked.Value.Add(thing);

    /// <summary>Ends everything marked, also what its last hooks mark.</summary>
    internal static void Flush()
    {
        var things = marked.Value;
        for (var i = 0; i < things.Count; i++)
            End(things[i]);
        things.Clear();
    }

    static void End(EngineObject thing)
    {
        if (thing.isDead)
            return;

        if (thing is SceneObject sceneObject)
            sceneObject.End();
        else if (thing is Component component)
            component.Owner.End(component);
        else
            thing.isDead = true;
    }
}
