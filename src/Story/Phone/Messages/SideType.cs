namespace Modules.Story;

/// <summary>The side of the conversation on which a message stands.</summary>
public enum SideType
{
    Left = 0,
    Right = 1,
}
