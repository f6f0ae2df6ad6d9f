using Engine;

namespace Modules.Story;

/// <summary>A pooled object that a <see cref="Factory{T}"/> makes from a template.</summary>
public class FactoryProduct<T> : Component, IFactoryProduct where T : class
{
    public const int defaultLayer = 0;
    public const int backgroundLayer = 9;

    public event Action<FactoryProduct<T>>? ProductDestroyed;

    public event Action<FactoryProduct<T>>? ProductReturned;

    /// <summary>The name of its template, and so its key in the factory.</summary>
    public string Type => Owner.Name;

    /// <summary>Drawn by the background camera, which blurs it.</summary>
    public virtual bool IsBackgroundObject
    {
        get => Owner.Layer == backgroundLayer;
        set
        {
            if (value != IsBackgroundObject)
                Owner.SetLayerWithChildren(value ? backgroundLayer : defaultLayer);
        }
    }

    /// <summary>Handed out and not yet returned. An inactive product may still be in use: stories hide objects between states.</summary>
    public bool IsInUse { get; internal set; }

    public virtual void ReturnToFactory() => ProductReturned?.Invoke(this);

    protected override void OnDestroyed() => ProductDestroyed?.Invoke(this);
}
