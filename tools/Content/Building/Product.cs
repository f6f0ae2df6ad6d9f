namespace Content.Building;

/// <summary>One build target, such as an atlas or a language. It is rebuilt when its key changes.</summary>
public sealed record Product(string Name, SourceKey Key, Action<ProductOutput> Make);
