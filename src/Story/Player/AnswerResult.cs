namespace Modules.Story;

/// <summary>Reports what the reader has decided.</summary>
/// <param name="index">The answer's place in its list, or <see cref="GameplayController.NoAnswer"/> where she only went on.</param>
public delegate void AnswerResult(int price, int index, string? link);
