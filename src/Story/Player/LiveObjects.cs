using Engine;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>The live objects of one kind in the scene that is being played.</summary>
sealed class LiveObjects<TObject, TDeclaration, TRecord>(Func<Transform, TDeclaration, TObject> create)
    where TObject : class, ISceneObject<TDeclaration, TRecord>
    where TDeclaration : SceneObjectData
    where TRecord : StateObjectData
{
    /// <summary>A moving animation of this name sets the pose at once.</summary>
    const string PlaceAtOnce = "Place";

    internal Dictionary<string, TDeclaration> Declarations { get; } = [];

    internal List<TObject> Objects { get; } = [];

    /// <summary>
    /// Keeps the objects whose declaration is equal in the new scene, returns the others to the pool and creates what is missing.
    /// </summary>
    /// <exception cref="ArgumentException">Two declarations have the same guid.</exception>
    internal void SetObjects(List<TDeclaration> declarations, Transform parent)
    {
        Declarations.Clear();
        for (var i = Objects.Count - 1; i >= 0; i--)
        {
            var live = Objects[i];
            live.Owner.SetActive(true);
            if (declarations.Exists(live.SceneData.Equals))
                continue;

            live.ReturnToFactory();
            Objects.RemoveAt(i);
        }

        foreach (var declaration in declarations)
        {
            if (!Objects.Exists(live => live.SceneData.Equals(declaration)))
                Objects.Add(create(parent, declaration));
            Declarations.Add(declaration.guid, declaration);
        }
    }

    internal void PlaceObjects(List<TRecord> records)
    {
        foreach (var (live, record) in Match(records))
        {
            Tween.KillByTarget(live.Owner.Transform);
            live.Owner.SetActive(!record.removed);
            live.Data = record;
            live.SetPose(record);
            live.StopAnimations();
            live.IsBackgroundObject = record.backgroundObject;
        }
    }

    /// <summary>Starts the motions and raises the time to the longest of them.</summary>
    internal void MoveObjects(List<TRecord> records, ref float time, Action<TObject, TRecord>? whenShown = null)
    {
        foreach (var (live, record) in Match(records))
        {
            live.Data = record;
            live.Owner.SetActive(!record.removed);
            if (record.removed)
            {
                Tween.KillByTarget(live.Owner.Transform);
                continue;
            }

            time = Math.Max(time, Start(live, record));
            live.IsBackgroundObject = record.backgroundObject;
            whenShown?.Invoke(live, record);
        }
    }

    /// <summary>The records that have a live object, paired with it.</summary>
    internal IEnumerable<(TObject Live, TRecord Record)> Match(List<TRecord> records)
    {
        foreach (var record in records)
            if (Objects.Find(live => live.SceneData.guid == record.guid) is { } live)
                yield return (live, record);
    }

    static float Start(TObject live, TRecord record)
    {
        var tweens = record.TweenSequenceInfo;
        var hasTweens = tweens.TweenList.Count > 0;
        var walks = !string.IsNullOrEmpty(record.movingAnimation) && record.movingAnimation != PlaceAtOnce && record.time != 0;
        if (hasTweens ? !tweens.ContainsMotionTweens : !walks)
            live.SetPose(record);
        if (!hasTweens && !walks)
            return 0;

        live.Move(record);
        return live.MotionTime;
    }
}
