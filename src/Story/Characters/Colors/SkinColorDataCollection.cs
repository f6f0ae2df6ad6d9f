namespace Modules.Story;

/// <summary>Skin tones to choose from.</summary>
public class SkinColorDataCollection : BaseDataCollection<SkinColorData>;
