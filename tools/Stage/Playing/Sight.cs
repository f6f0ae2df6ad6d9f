using Engine;
using Engine.Drawing;
using Engine.Text;

namespace Stage;

/// <summary>What a player has before the eyes: the texts and pictures of the interface that aren't switched off.</summary>
static class Sight
{
    /// <summary>A picture is known by its file, a text by any part of it.</summary>
    internal static bool Has(string name) =>
        Scenes.FindAll<Canvas>().Where(canvas => canvas.Root.Enabled && canvas.Enabled)
            .SelectMany(canvas => canvas.Graphics).Any(graphic => graphic switch
            {
                Label label => label.Text.Contains(name, StringComparison.Ordinal),
                Image { Sprite.Name: var path } => path[(path.LastIndexOf('/') + 1)..] == name,
                _ => false,
            });
}
