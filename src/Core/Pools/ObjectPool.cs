using System.Numerics;
using Engine;

namespace Modules.Pools;

/// <summary>Keeps copies of a template that are out of use, asleep and out of sight, to be used again.</summary>
public class ObjectPool : Component
{
    static readonly Vector3 GO_POOL_POSITION = new(0, 0, -1000);

    public SceneObject? template;

    /// <summary>Copies that are made when the pool starts.</summary>
    public int preInstantiateCount;

    /// <summary>Whether an empty pool makes new copies.</summary>
    public bool autoExtend;

    readonly Stack<SceneObject> stack = [];

    /// <summary>Where the copies wait, once the pool has started.</summary>
    public Transform? Parent { get; private set; }

    /// <summary>
    /// Takes a copy, or none from an empty pool that doesn't extend. The action sees it before its own components do.
    /// </summary>
    public virtual SceneObject? Pop(Action<SceneObject>? preAction = null)
    {
        var copy = PopObject() ?? (autoExtend ? CreateNewObject() : null);
        if (copy is null)
            return null;

        copy.SetActive(true);
        copy.Get<PoolableObjectInfo>().inPool = false;
        preAction?.Invoke(copy);
        copy.FindAllInChildren<IPoolCallback>().ForEach(callback => callback.OnCreateFromPool());
        copy.FindAll<IPoolCallback>().ForEach(callback => callback.OnPop());
        return copy;
    }

    /// <summary>Takes a copy back. <see cref="PoolableObjectInfo.ReturnToPool"/> sees to it that this happens once.</summary>
    public virtual void Push(SceneObject copy)
    {
        copy.Get<PoolableObjectInfo>().inPool = true;
        PushObject(copy);
        copy.FindAllInChildren<IPoolCallback>().ForEach(callback => callback.OnReturnToPool());
        copy.FindAll<IPoolCallback>().ForEach(callback => callback.OnPush());

        copy.Transform.Position = GO_POOL_POSITION;
        copy.Transform.SetParent(Parent ?? PoolManager.Instance.PoolObjectsRoot);
        copy.SetActive(false);
    }

    /// <summary>The copies that wait.</summary>
    public virtual int GetObjectsCount() => stack.Count;

    public int GetStackLenght() => stack.Count;

    public SceneObject? PopObjectForUnload() => PopObject();

    protected override void OnStarted()
    {
        Parent = Transform;
        for (var i = 0; i < preInstantiateCount; i++)
            Push(CreateNewObject());
    }

    protected virtual void PushObject(SceneObject copy) => stack.Push(copy);

    /// <summary>The copy that came back last, passing over those that were destroyed meanwhile.</summary>
    protected virtual SceneObject? PopObject()
    {
        while (stack.TryPop(out var copy))
            if (!copy.IsMarked())
                return copy;

        return null;
    }

    /// <summary>A new active copy, which belongs to the pool but isn't in it.</summary>
    protected virtual SceneObject CreateNewObject()
    {
        if (!template.IsAlive())
            throw new InvalidOperationException($"Missing template in pool : {Owner.Name}");

        var copy = template.Instantiate();
        copy.GetOrAdd<PoolableObjectInfo>().poolReference = this;
        return copy;
    }
}
