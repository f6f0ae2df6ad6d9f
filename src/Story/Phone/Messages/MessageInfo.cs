namespace Modules.Story;

/// <summary>One message: a string for a text, a texture for a photo.</summary>
public readonly record struct MessageInfo(string CharacterName, PhoneMessageType MessageType, object MessageObject);
