namespace Modules.Story;

/// <summary>Hair colours to choose from.</summary>
public class HairColorDataCollection : BaseDataCollection<HairColorData>;
