namespace Modules.Story;

/// <summary>Makes places and props.</summary>
public class SpriteObjectFactory : Factory<SpriteObject>;
