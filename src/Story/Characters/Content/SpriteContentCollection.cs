using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>The pictures of a story's sprite objects.</summary>
public class SpriteContentCollection : BaseLoadableContentCollection
{
    public const string Folder = "SpriteObjects/";

    public override EngineObject? GetObjectByName(string name) => Resources.Find<Sprite>(Folder + name);
}
