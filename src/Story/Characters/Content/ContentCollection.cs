namespace Modules.Story;

/// <summary>Named templates with their icons.</summary>
public class ContentCollection : BaseContentCollection<ContentDescriptor>;
