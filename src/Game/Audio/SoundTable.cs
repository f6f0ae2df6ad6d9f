using Engine;
using Modules.Assets;

namespace Quenlith;

/// <summary>Names every packed sound after its file: "Sounds/StarFly" is "StarFly".</summary>
static class SoundTable
{
    const string Folder = "Sounds/";

    internal static Dictionary<string, AssetLinkWrapper> Build() => Resources.PathsIn(Folder)
        .ToDictionary(path => path[Folder.Length..], path => new AssetLinkWrapper { link = AssetLink.ToResource(path) });
}
