namespace Modules.Story;

/// <summary>A live object that is made from one kind of declaration and driven by one kind of state record.</summary>
public interface ISceneObject<TDeclaration, TRecord> : ISceneObject, IFactoryProduct
    where TDeclaration : SceneObjectData
    where TRecord : StateObjectData
{
    TRecord Data { get; set; }

    TDeclaration SceneData { get; set; }

    /// <summary>Takes the record's pose at once.</summary>
    void SetPose(TRecord data);

    /// <summary>Starts the record's motion.</summary>
    void Move(TRecord data);

    void StopAnimations();

    SceneObjectData ISceneObject.GetSceneData() => SceneData;

    StateObjectData ISceneObject.GetStateData() => Data;
}
