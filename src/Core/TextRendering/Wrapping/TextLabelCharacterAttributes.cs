using Engine;

namespace Modules.TextRendering;

/// <summary>What tags say about a character. Only the colour has an effect.</summary>
public readonly record struct TextLabelCharacterAttributes(bool isBold, bool isItalic, Color color);
