using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>The look of the messages of one side of a conversation.</summary>
public class PhoneMessageSettings : Asset
{
    public SideType SideType { get; init; }

    public Sprite? MessageSprite { get; init; }

    public Color MessageTextColor { get; init; }
}
