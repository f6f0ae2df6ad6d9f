namespace Modules.TextRendering;

/// <summary>What a <see cref="TextLabel"/> must redo at its next update.</summary>
[Flags]
public enum DirtyFlags
{
    None = 0,
    Mesh = 1,
    Material = 2,
    All = Mesh | Material,
}
