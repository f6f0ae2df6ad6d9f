namespace Modules.Match3.Data;

/// <summary>Gives a kind of generator object what it makes when its level does not say.</summary>
public interface IGeneratorDataCreator
{
    GeneratorData CreateDefault();
}
