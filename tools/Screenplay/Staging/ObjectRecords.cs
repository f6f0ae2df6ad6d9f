using Modules.Story;

namespace Screenplay;

/// <summary>Sorts declarations and state records into the lists of their kinds.</summary>
static class ObjectRecords
{
    internal static void Declare(this SceneData scene, SceneObjectData declaration)
    {
        if (scene.SceneObjectData.Contains(declaration))
            return;

        AddIfOfKind(scene.Characters, declaration);
        AddIfOfKind(scene.SpriteObjects, declaration);
        AddIfOfKind(scene.ParticleSystemObjects, declaration);
        AddIfOfKind(scene.TextObjects, declaration);
        AddIfOfKind(scene.AnimatedObjects, declaration);
    }

    internal static void Add(this StateData state, StateObjectData record)
    {
        AddIfOfKind(state.Characters, record);
        AddIfOfKind(state.SpriteObjects, record);
        AddIfOfKind(state.ParticleSystemObjects, record);
        AddIfOfKind(state.TextObjects, record);
        AddIfOfKind(state.AnimatedObjects, record);
    }

    /// <summary>
    /// Marks as removed, in each state, the scene's objects that it doesn't show, since the previous state may have shown them.
    /// </summary>
    internal static void HideAbsentObjects(SceneData scene)
    {
        foreach (var state in scene.GetAllStates())
            foreach (var declaration in scene.SceneObjectData.Where(declared => state.StateObjects.All(record => record.guid != declared.guid)))
            {
                var record = EmptyRecordFor(declaration);
                record.guid = declaration.guid;
                record.removed = true;
                state.Add(record);
            }
    }

    /// <summary>A state that holds only this record, which can be stored whatever its kind.</summary>
    internal static StateData InState(this StateObjectData record)
    {
        var state = new StateData();
        state.Add(record);
        return state;
    }

    static StateObjectData EmptyRecordFor(SceneObjectData declaration) => declaration switch
    {
        SceneCharacterData => new StateCharacterData(),
        SceneSpriteObjectData => new StateSpriteObjectData(),
        SceneTextObjectData => new StateTextObjectData(),
        SceneAnimatedObjectData => new StateAnimatedObjectData(),
        _ => new StateParticleSystemObjectData(),
    };

    static void AddIfOfKind<T>(List<T> list, object item)
    {
        if (item.GetType() == typeof(T))
            list.Add((T)item);
    }
}
