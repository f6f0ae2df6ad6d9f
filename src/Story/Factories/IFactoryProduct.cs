namespace Modules.Story;

/// <summary>A pooled object that can be returned to its factory.</summary>
public interface IFactoryProduct
{
    void ReturnToFactory();
}
