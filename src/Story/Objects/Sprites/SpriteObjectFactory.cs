namespace Modules.Story;

/// <summary>Creates backdrops and props.</summary>
public class SpriteObjectFactory : Factory<SpriteObject>;
