namespace Modules.Story;

/// <summary>Makes the texts in a scene.</summary>
public class TextObjectFactory : Factory<TextObject>;
