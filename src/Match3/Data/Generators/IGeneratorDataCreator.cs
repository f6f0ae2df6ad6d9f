namespace Modules.Match3.Data;

/// <summary>Supplies a generator kind's default contents, for levels that don't specify them.</summary>
public interface IGeneratorDataCreator
{
    GeneratorData CreateDefault();
}
