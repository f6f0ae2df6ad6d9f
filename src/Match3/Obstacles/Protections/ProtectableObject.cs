using System.Numerics;
using Engine;

namespace Modules.Match3;

/// <summary>What layers can lie on: a cell or a board object. The top layer takes the hits that are aimed at it.</summary>
public abstract class ProtectableObject : Component
{
    /// <summary>The depth of the first layer with a priority above 0; each further one lies a unit nearer.</summary>
    public const float ProtectionsAboveStartPositionZ = -0.05f;

    /// <summary>The depth of the first layer with a priority of 0 or less; each further one lies a unit deeper.</summary>
    public const float ProtectionsUnderStartPositionZ = -0.075f;

    public const float ProtectionsBackPositionZOffset = 0.001f;

    static readonly Static<Action<ProtectableObject, Cell?, Protection, IEntityLocker?>?> protectionRemoved = new(() => null);

    /// <summary>
    /// A layer has been destroyed and has left its owner's list: the owner, its cell if it has one, the layer, and the holder whose
    /// bonus lock further hits may ignore.
    /// </summary>
    public static event Action<ProtectableObject, Cell?, Protection, IEntityLocker?> ProtectionRemoved
    {
        add => protectionRemoved.Value += value;
        remove => protectionRemoved.Value -= value;
    }

    /// <summary>The layers by ascending priority; equal ones in the order of adding.</summary>
    public List<Protection> Protections { get; } = [];

    /// <summary>The cell itself, or the one in which the object stands.</summary>
    public abstract Cell? GetCell { get; }

    /// <summary>Recomputes what the layers vote on.</summary>
    public virtual void UpdateProperties() { }

    /// <summary>Attaches a layer; its vote counts from the next <see cref="UpdateProperties"/>.</summary>
    public virtual void AddProtection(Protection protection)
    {
        Protections.Insert(Protections.FindLastIndex(layer => layer.Priority <= protection.Priority) + 1, protection);
        protection.Destroyed += Protection_Destroyed;
        protection.Updated += Protection_Updated;
        protection.Transform.SetParent(Transform);
        protection.Transform.LocalScale = Vector3.One;
        PlaceProtections();
    }

    /// <summary>Removes a layer without raising events, so that it counts for no goal.</summary>
    public void DestroyProtection(Protection protection)
    {
        Detach(protection);
        protection.Owner.Destroy();
    }

    /// <summary>Destroys all layers, lowest first, raising <see cref="ProtectionRemoved"/> for each.</summary>
    public void RemoveAndDestroyAllProtections(Action<Protection>? preDestroyAction = null)
    {
        while (Protections is [var layer, ..])
        {
            layer.SetHealth(0, null);
            preDestroyAction?.Invoke(layer);
            DestroyProtection(layer);
        }
    }

    /// <summary>Offers a hit to the top layer alone. <paramref name="boardObject"/> is the covered object, null for a cell.</summary>
    public ApplyingDamageResultType TryApplyDamageToProtection(DamageInfo damageInfo, IEntityLocker? bonusLockIgnore, BoardObject? boardObject)
    {
        if (GetHighestPriorityProtection() is not { } top)
            return ApplyingDamageResultType.NotApplied;

        return top.TryApplyDamage(damageInfo, bonusLockIgnore, boardObject) ? ApplyingDamageResultType.Applied : ApplyingDamageResultType.Absorbed;
    }

    /// <summary>The top layer; of equal ones the oldest.</summary>
    public Protection? GetHighestPriorityProtection()
    {
        Protection? top = null;
        foreach (var layer in Protections)
            if (top is null || layer.Priority > top.Priority)
                top = layer;
        return top;
    }

    public Protection? GetProtection(ProtectionType type)
    {
        foreach (var layer in Protections)
            if (layer.ProtectionType == type)
                return layer;
        return null;
    }

    public bool HasProtection(ProtectionType type) => GetProtection(type) is not null;

    public bool HasAboveContentProtection() => Protections.Exists(static layer => layer.IsAboveContent);

    /// <summary>Whether a layer is still showing a hit.</summary>
    public bool HasDestroyingProtections() => Protections.Exists(static layer => layer.DestroyingType != DestroyingType.None);

    protected virtual void Protection_Destroyed(Protection protection, IEntityLocker? bonusLockIgnore)
    {
        Detach(protection);
        protectionRemoved.Value?.Invoke(this, GetCell, protection, bonusLockIgnore);
        protection.Owner.Destroy();
        PlaceProtections();
    }

    protected virtual void Protection_Updated() => UpdateProperties();

    void Detach(Protection protection)
    {
        protection.Destroyed -= Protection_Destroyed;
        protection.Updated -= Protection_Updated;
        Protections.Remove(protection);
    }

    void PlaceProtections()
    {
        var under = 0;
        var above = 0;
        foreach (var layer in Protections)
        {
            if (layer.Priority <= 0)
            {
                layer.Transform.LocalPosition = new Vector3(0, 0, ProtectionsUnderStartPositionZ + under++);
                continue;
            }

            var depth = ProtectionsAboveStartPositionZ - above++;
            layer.Transform.LocalPosition = new Vector3(0, 0, depth);
            layer.VisualComponent.BackSprite?.Transform.LocalPosition = new Vector3(0, 0, ProtectionsBackPositionZOffset * above - depth);
        }
    }
}
