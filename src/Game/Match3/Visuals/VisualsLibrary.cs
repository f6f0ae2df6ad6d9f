using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Builds the visuals library from all methods that are marked as its content.</summary>
static class VisualsLibrary
{
    [ResourceBuilder(Visuals.AssetName)]
    internal static Visuals Build()
    {
        var library = new Visuals { Name = Visuals.AssetName, sortingLayersSettings = SortingLayersSettings.OfEngine() };
        foreach (var addTo in Resources.LoadAll<Action<Visuals>>(LibraryContentAttribute.Folder))
            addTo(library);
        return library;
    }
}
