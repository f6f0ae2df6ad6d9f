namespace Content.Building;

/// <summary>One thing that the build makes, such as an atlas or a language. It is made again when its key changes.</summary>
public sealed record Product(string Name, SourceKey Key, Action<ProductOutput> Make);
