namespace Content.Building;

/// <summary>Knows one kind of source and plans what to make of it, without making it yet.</summary>
public interface IPacker
{
    IEnumerable<Product> Plan(SourceTree sources);
}
