namespace Modules.Story;

/// <summary>Named templates with their icons. Not used by the game.</summary>
public class ContentCollection : BaseContentCollection<ContentDescriptor>;
