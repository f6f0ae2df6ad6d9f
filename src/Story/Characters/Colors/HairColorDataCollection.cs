namespace Modules.Story;

/// <summary>Hair colours to choose from. Not used by the game.</summary>
public class HairColorDataCollection : BaseDataCollection<HairColorData>;
