namespace Modules.Story;

/// <summary>The kinds of messages, named as their templates are.</summary>
public enum PhoneMessageType
{
    None = 0,
    TextMessageItem = 1,
    PhotoMessageItem = 2,
}
