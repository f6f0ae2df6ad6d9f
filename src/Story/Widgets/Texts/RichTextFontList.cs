using Engine;
using Engine.Text;

namespace Modules.Story;

/// <summary>A list of fonts for authoring tools to offer. Not used by the game.</summary>
public class RichTextFontList : Asset
{
    [Stored] List<Font> fonts = [];

    public List<Font> Fonts => fonts;
}
