namespace Modules.Story;

/// <summary>Skin tones to choose from. Not used by the game.</summary>
public class SkinColorDataCollection : BaseDataCollection<SkinColorData>;
