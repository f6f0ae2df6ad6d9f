using System.Collections.Concurrent;
using System.Text;
using Content.Building;
using Content.Clips;
using Content.Data;
using Content.Fonts;
using Content.Levels;
using Content.People;
using Content.Pictures;
using Content.Skeletons;
using Content.Sound;
using Content.Splash;
using Content.Stories;
using Content.Texts;
using Engine.Formats;
using Newtonsoft.Json;

namespace Content;

/// <summary>Packs the game's resources: plans all products, makes those whose sources changed, and writes the index of them all.</summary>
public sealed class ContentBuild(string root, string output, string buildNumber = "")
{
    /// <summary>Left to itself, the runtime lets decoded pictures pile up to gigabytes on a machine that has them.</summary>
    const long MemoryToCollect = 128 << 20;

    /// <summary>The packers, one per kind of source.</summary>
    internal IReadOnlyList<IPacker> Packers { get; init; } =
    [
        new PicturePacker(), new SkeletonPacker(), new ClipPacker(), new FontPacker(), new SoundPacker(), new TextsPacker(),
        new LevelsPacker(), new DataPacker(), new PeoplePacker(), new SplashPacker(), new BuildDescriptionPacker(buildNumber),
    ];

    readonly SharedProducts? shared = SharedProducts.Open();
    readonly ConcurrentBag<ContentException> mistakes = [];
    readonly ConcurrentBag<string> made = [];

    public IReadOnlyCollection<ContentException> Mistakes => mistakes;

    /// <summary>The names of the products that this run rebuilt.</summary>
    public IReadOnlyCollection<string> Made => made;

    /// <summary>Returns whether everything was packed. If not, <see cref="Mistakes"/> says why, and the index is unchanged.</summary>
    public bool Run()
    {
        Directory.CreateDirectory(output);
        using var buildLock = BuildLock.Take(output);

        var cache = new BuildCache(output);
        var sources = new SourceTree(root);
        var products = Plan(sources);
        MakeChanged(products, cache);

        if (mistakes.IsEmpty)
        {
            var stories = StoriesPacker.Plan(sources, output, IndexOf(products.Select(product => cache[product.Name])), products).ToList();
            MakeChanged(stories, cache);
            products.AddRange(stories);
        }

        if (mistakes.IsEmpty)
            Try(() => WriteIndex(products.Select(product => cache[product.Name]).ToList()));
        if (mistakes.IsEmpty)
            cache.ForgetAllBut(products);
        cache.Save();
        return mistakes.IsEmpty;
    }

    List<Product> Plan(SourceTree sources)
    {
        var products = new List<Product>();
        foreach (var packer in Packers)
            Try(() => products.AddRange(packer.Plan(sources)));
        return products;
    }

    void MakeChanged(List<Product> products, BuildCache cache) =>
        Parallel.ForEach(products.Where(product => !cache.IsUpToDate(product)), product => Make(product, cache));

    void Make(Product product, BuildCache cache) => Try(() =>
    {
        var parts = new ProductOutput(output);
        if (shared is null)
            product.Make(parts);
        else
            shared.TakeOrMake(product, parts, output);
        cache.Keep(product, parts);
        made.Add(product.Name);
        if (GC.GetTotalMemory(forceFullCollection: false) > MemoryToCollect)
            GC.Collect();
    });

    /// <summary>Collects errors instead of throwing, so that one doesn't hide those of other products.</summary>
    void Try(Action action)
    {
        try
        {
            action();
        }
        catch (ContentException mistake)
        {
            mistakes.Add(mistake);
        }
        catch (AggregateException several) when (several.Flatten().InnerExceptions.All(inner => inner is ContentException))
        {
            foreach (var mistake in several.Flatten().InnerExceptions)
                mistakes.Add((ContentException)mistake);
        }
    }

    static ContentIndex IndexOf(IEnumerable<CachedProduct> products)
    {
        var index = new ContentIndex();
        foreach (var entries in products.Select(product => product.entries))
        {
            index.atlases.AddRange(entries.atlases);
            index.skeletons.AddRange(entries.skeletons);
            index.clips.AddRange(entries.clips);
            index.fonts.AddRange(entries.fonts);
            index.texts.AddRange(entries.texts);
            index.sounds.AddRange(entries.sounds);
            index.data.AddRange(entries.data);
        }

        return index;
    }

    void WriteIndex(List<CachedProduct> products)
    {
        var table = AssetTable.Of(root, products.SelectMany(product => product.assets));
        WriteJson(ContentIndex.FileName, IndexOf(products));
        WriteJson(AssetTable.FileName, table);
    }

    void WriteJson(string file, object value) =>
        PackedFile.Write(Path.Combine(output, file), Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(value, Formatting.Indented)));
}
