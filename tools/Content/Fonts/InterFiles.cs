using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Content.Fonts;

/// <summary>
/// The font files of Inter, read out of the package that carries them. They lie in one resource of its assembly:
/// index length, version and count as 32-bit numbers, then for each file its path, offset and size, then the files.
/// </summary>
static class InterFiles
{
    const string ResourceName = "!AvaloniaResources";

    /// <summary>A file by its weight: "Bold".</summary>
    public static byte[] Read(string weight)
    {
        using var assembly = new PEReader(typeof(InterFiles).Assembly.GetManifestResourceStream("Inter")!);
        using var resource = new BinaryReader(new MemoryStream(ReadResource(assembly)));

        var start = resource.ReadInt32() + sizeof(int);
        resource.ReadInt32();
        for (var count = resource.ReadInt32(); count > 0; count--)
        {
            var path = resource.ReadString();
            var offset = resource.ReadInt32();
            var size = resource.ReadInt32();
            if (!path.EndsWith($"/Inter-{weight}.ttf", StringComparison.Ordinal))
                continue;

            resource.BaseStream.Position = start + offset;
            return resource.ReadBytes(size);
        }
        throw new InvalidDataException($"the font package has no weight '{weight}'");
    }

    static byte[] ReadResource(PEReader assembly)
    {
        var metadata = assembly.GetMetadataReader();
        var resource = metadata.ManifestResources.Select(metadata.GetManifestResource)
            .Single(found => metadata.GetString(found.Name) == ResourceName);
        var resources = assembly.GetSectionData(assembly.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress).GetReader();
        resources.Offset = (int)resource.Offset;
        return resources.ReadBytes(resources.ReadInt32());
    }
}
