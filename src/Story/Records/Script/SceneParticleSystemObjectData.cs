namespace Modules.Story;

/// <summary>Declares a particle effect of a scene.</summary>
public class SceneParticleSystemObjectData : SceneObjectData
{
    /// <summary>The name of its template.</summary>
    public string type = "Sample";

    public SceneParticleSystemObjectData() { }

    public SceneParticleSystemObjectData(SceneParticleSystemObjectData other) : base(other)
    {
        type = other.type;
        name = other.type;
    }

    public override bool Equals(SceneObjectData? other) =>
        other is SceneParticleSystemObjectData effect && effect.type == type && base.Equals(other);
}
