using Engine.Drawing;

namespace Desktop.Painting;

/// <summary>A texture that has just been copied to the graphics card.</summary>
/// <param name="IsLate">A frame needed it before any preload had brought it.</param>
readonly record struct TextureUpload(Texture Texture, long CardBytes, bool IsLate);
