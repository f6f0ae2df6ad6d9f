namespace Modules.TextRendering;

/// <summary>A character by its wrapped line and its position in that line.</summary>
public readonly record struct TextLabelCharacterLocation(int lineIndex, int characterIndex)
{
    const int HashFactor = -1521134295;
    const int HashOffset = 482035665;

    public override int GetHashCode() => unchecked(lineIndex * HashFactor + characterIndex + HashOffset);
}
