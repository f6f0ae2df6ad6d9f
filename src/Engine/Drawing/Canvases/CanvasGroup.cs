namespace Engine.Drawing;

/// <summary>Sets the alpha, touch blocking and interactability of everything below it in a canvas.</summary>
[Single]
public sealed class CanvasGroup : Component
{
    /// <summary>The enclosing group.</summary>
    internal CanvasGroup? outer;

    /// <summary>Multiplies the alpha of all graphics on and below the object.</summary>
    [field: Stored]
    public float Alpha { get; set; } = 1;

    /// <summary>Whether graphics on and below the object catch touches.</summary>
    [field: Stored]
    public bool BlocksTouches { get; set; } = true;

    /// <summary>Whether controls on and below the object react to touches.</summary>
    [field: Stored]
    public bool IsInteractable { get; set; } = true;

    /// <summary>The product of its alpha and that of all enclosing groups.</summary>
    internal float EffectiveAlpha => (Enabled ? Alpha : 1) * (outer?.EffectiveAlpha ?? 1);

    internal bool EffectiveBlocksTouches => (BlocksTouches || !Enabled) && (outer?.EffectiveBlocksTouches ?? true);

    private protected override void OnSwitched() => Canvases.Change();
}
