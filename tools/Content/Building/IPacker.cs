namespace Content.Building;

/// <summary>Handles one kind of source: lists the products to build from it, without building them.</summary>
public interface IPacker
{
    IEnumerable<Product> Plan(SourceTree sources);
}
