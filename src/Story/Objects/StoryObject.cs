using Engine;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Base of sprites, texts, particle effects and animated objects, which forward pose and motion to a controller.</summary>
public abstract class StoryObject<TSelf, TDeclaration, TRecord> : FactoryProduct<TSelf>, ISceneObject<TDeclaration, TRecord>
    where TSelf : StoryObject<TSelf, TDeclaration, TRecord>
    where TDeclaration : SceneObjectData, new()
    where TRecord : StateObjectData, new()
{
    public TDeclaration SceneData { get; set; } = new();

    public TRecord Data { get; set; } = new();

    public string? Name => SceneData.Name;

    public float MotionTime => Driver.CalculateTweenTime(Data);

    public bool IsLeftOriented
    {
        get => Driver.IsLeftOriented;
        set => Driver.IsLeftOriented = value;
    }

    /// <summary>The controller of the current declaration.</summary>
    protected abstract StoryObjectController<TRecord> Driver { get; }

    /// <summary>Binds the object to a declaration and creates a new controller.</summary>
    public virtual void Initialize(TDeclaration sceneData) => SceneData = sceneData;

    public void SetPose(TRecord data) => Driver.SetPose(data);

    public void Move(TRecord data) => Driver.Move(data, null);

    public virtual void StopAnimations() { }

    public override void ReturnToFactory()
    {
        Tween.KillByTarget(Transform);
        base.ReturnToFactory();
    }

    protected static TSelf Create(string template, Transform parent, TDeclaration sceneData)
    {
        var product = Factory<TSelf>.Create(template)!;
        product.Transform.SetParent(parent);
        product.Initialize(sceneData);
        return product;
    }
}
