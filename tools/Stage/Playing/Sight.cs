using Engine;
using Engine.Drawing;
using Engine.Text;

namespace Stage;

/// <summary>Queries the texts and pictures that the interface currently shows.</summary>
static class Sight
{
    /// <summary>Matches a picture by its file name, and a text by any substring.</summary>
    internal static bool Has(string name) =>
        Scenes.FindAll<Canvas>().Where(canvas => canvas.Root.Enabled && canvas.Enabled)
            .SelectMany(canvas => canvas.Graphics).Any(graphic => graphic switch
            {
                Label label => label.Text.Contains(name, StringComparison.Ordinal),
                Image { Sprite.Name: var path } => path[(path.LastIndexOf('/') + 1)..] == name,
                _ => false,
            });
}
