namespace Desktop.Gallery;

/// <summary>A small scene about one subject, and the picture that stands for it in the browser.</summary>
sealed record Subject(string Name, string Picture, Action Build);
