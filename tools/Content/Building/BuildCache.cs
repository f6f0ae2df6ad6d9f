using System.Collections.Concurrent;
using System.Text;
using Newtonsoft.Json;

namespace Content.Building;

/// <summary>Records each product's source hash and output files in the packed folder, for incremental builds.</summary>
public sealed class BuildCache
{
    const string FileName = ".made.json";

    readonly string folder;
    readonly ConcurrentDictionary<string, CachedProduct> products;
    readonly List<string> earlierFiles;

    public BuildCache(string folder)
    {
        this.folder = folder;
        products = Read(Path.Combine(folder, FileName));
        earlierFiles = products.Values.SelectMany(product => product.files).ToList();
    }

    public CachedProduct this[string product] => products[product];

    public bool IsUpToDate(Product product) =>
        products.TryGetValue(product.Name, out var made)
        && made.key == product.Key.ToString()
        && made.files.All(file => File.Exists(Path.Combine(folder, file)));

    public void Keep(Product product, ProductOutput output) => products[product.Name] = new CachedProduct
    {
        key = product.Key.ToString(),
        files = output.Files,
        assets = output.Assets,
        entries = output.Entries,
    };

    /// <summary>Deletes the files of earlier builds that the current products no longer write.</summary>
    public void ForgetAllBut(IEnumerable<Product> current)
    {
        var names = current.Select(product => product.Name).ToHashSet();
        foreach (var gone in products.Keys.Where(name => !names.Contains(name)))
            products.TryRemove(gone, out _);

        foreach (var file in earlierFiles.Except(products.Values.SelectMany(product => product.files)))
            File.Delete(Path.Combine(folder, file));
    }

    public void Save()
    {
        var sorted = new SortedDictionary<string, CachedProduct>(products, StringComparer.Ordinal);
        PackedFile.Write(Path.Combine(folder, FileName), Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(sorted)));
    }

    /// <summary>An unreadable cache counts as empty, so everything is rebuilt.</summary>
    static ConcurrentDictionary<string, CachedProduct> Read(string path)
    {
        try
        {
            return JsonConvert.DeserializeObject<ConcurrentDictionary<string, CachedProduct>>(File.ReadAllText(path)) ?? [];
        }
        catch (Exception e) when (e is IOException or JsonException)
        {
            return [];
        }
    }
}
