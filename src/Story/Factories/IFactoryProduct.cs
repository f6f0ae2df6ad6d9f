namespace Modules.Story;

/// <summary>Something that can be given back to the factory that made it.</summary>
public interface IFactoryProduct
{
    void ReturnToFactory();
}
