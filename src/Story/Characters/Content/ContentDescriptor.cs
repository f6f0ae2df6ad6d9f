using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>A named template with its icon.</summary>
public class ContentDescriptor
{
    public Sprite? icon;
    public string? name;
    public SceneObject? objectTemplate;
}
