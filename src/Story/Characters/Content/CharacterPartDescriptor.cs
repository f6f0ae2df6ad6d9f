using Engine.Drawing;

namespace Modules.Story;

/// <summary>A named part of a look with its icon.</summary>
public class CharacterPartDescriptor
{
    public Sprite? icon;
    public CharacterBodyPart category;
    public string? name;
}
