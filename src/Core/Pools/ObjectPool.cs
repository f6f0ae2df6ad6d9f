using System.Numerics;
using Engine;

namespace Modules.Pools;

/// <summary>Keeps deactivated copies of a template for reuse.</summary>
public class ObjectPool : Component
{
    static readonly Vector3 GO_POOL_POSITION = new(0, 0, -1000);

    public SceneObject? template;

    /// <summary>Copies that are made when the pool starts.</summary>
    public int preInstantiateCount;

    /// <summary>Whether an empty pool makes new copies.</summary>
    public bool autoExtend;

    readonly Stack<SceneObject> stack = [];

    /// <summary>The parent of the pooled copies; null until the pool has started.</summary>
    public Transform? Parent { get; private set; }

    /// <summary>Takes a copy; null if the pool is empty and doesn't extend. The action runs before the pool callbacks.</summary>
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

    /// <summary>Returns a copy to the pool. Only <see cref="PoolableObjectInfo.ReturnToPool"/> guards against returning it twice.</summary>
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

    /// <summary>The number of pooled copies.</summary>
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

    /// <summary>The most recently returned copy, skipping destroyed ones.</summary>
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
