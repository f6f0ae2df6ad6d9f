namespace Modules.Match3.Data;

/// <summary>A polaroid holds one photo.</summary>
public class PolaroidGeneratorDataCreator : IGeneratorDataCreator
{
    public GeneratorData CreateDefault() =>
        new(1, [new(new BoardObjectData(ObjectType.PolaroidPhoto), chance: 1, minCount: 1, maxCount: 1)]);
}
