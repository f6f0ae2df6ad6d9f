using Engine.Storage;

namespace Modules.Match3.Data;

/// <summary>Extra data that one kind of board object carries.</summary>
[StoredKinds(LevelData.Module, typeof(GeneratorData), typeof(GiftData), typeof(ToyRocketData))]
public abstract class ExternalBoardObjectData
{
    public abstract ExternalBoardObjectData Clone();
}
