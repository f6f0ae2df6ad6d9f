namespace Modules.TextRendering;

/// <summary>A run of text, which is then the only parameter, or a tag with what follows its "=".</summary>
public readonly record struct TextTagToken(TokenType Type, List<string> Parameters);
