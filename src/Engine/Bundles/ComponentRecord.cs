using Engine.Storage;

namespace Engine.Bundles;

/// <summary>A component of a template. A bundle can name these kinds and no others.</summary>
[StoredKinds(nameof(Engine), typeof(SpriteComponentRecord), typeof(SoundComponentRecord))]
public abstract class ComponentRecord;
